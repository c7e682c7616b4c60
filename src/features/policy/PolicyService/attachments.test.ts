import { isTaken } from './attachments';

const MB = 1024 * 1024;

test.each([
  ['documents', { mime: 'application/pdf', size: 5 * MB }, true],
  ['documents', { mime: 'application/pdf', size: 5 * MB + 1 }, false],
  ['pictures', { mime: 'application/pdf', size: MB }, false],
  ['pictures', { mime: '', name: 'SCAN.JPG' }, true], // some phones report no MIME type
  ['documents', { mime: 'application/msword', name: 'letter.pdf' }, false],
] as const)('an upload of %s accepts %j: %s', (kind, file, expected) => {
  expect(isTaken(kind, { path: '', ...file })).toBe(expected);
});
