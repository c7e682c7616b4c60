/*
 * Pins down which attachments are refused and how a file's name and type are derived from its URL.
 */
import { fileAt, refusalOf } from './attachments';

// 10,005,000 bytes make 1000.5, which rounds to 1001 and exceeds 1000; one byte less rounds to
// 1000 and passes. The PNG of 99,000,000 bytes shows that the type is checked before the size.
test.each([
  ['document', 'application/pdf', 10_004_999, undefined],
  ['document', 'application/pdf', 10_005_000, 'upload_toast_error'],
  ['document', 'image/png', 99_000_000, 'upload_file_error'],
  ['photo', 'image/png', undefined, undefined],
  ['photo', 'image/heic', 1000, 'upload_image_error'],
] as const)('validating a %s of type %s with %s bytes gives %s', (kind, type, size, refusal) =>
  expect(refusalOf(kind, { type, size })).toBe(refusal),
);

// The second URL has a slash and a dot in its query, which must be cut off before the last slash
// is looked for.
test.each([
  ['https://partner.test/files/rx.final.PDF', 'rx.final.PDF', 'application/pdf'],
  ['https://partner.test/files/rx.docx?token=a/b.c', 'rx.docx', expect.stringMatching(/wordprocessingml/)],
  ['https://partner.test/files/4711/', '4711', '*/*'],
])('the file at %s is saved as %s', (url, fileName, type) => expect(fileAt(url)).toEqual({ url, fileName, type }));

test('a text that is not a URL gives no file', () => expect(fileAt('see your e-mail')).toBeUndefined());
