/*
 * Checks what happens after a file is saved: which platform opens it, when a failure is reported,
 * and what a change of user prevents. The platform modules are mocked, so nothing is written or
 * shown. Every test starts as a successful save on iOS and changes only what it needs.
 */
import { announceUserChange } from '@/base/userChange';
import { device } from '@/platform/device';
import { openPdf, savePdf } from '@/platform/pdfFiles';
import { downloadFile } from './DownloadAndShare';

// An empty object, so that each test can assign its own `os`.
jest.mock('@/platform/device', () => ({ device: {} }));
jest.mock('@/platform/pdfFiles', () => ({ savePdf: jest.fn(), openPdf: jest.fn() }));
jest.mock('@/platform/localNotifications', () => ({ createChannel: jest.fn(), show: jest.fn() }));

const onFail = jest.fn();
const prescription = { url: 'https://example.test/rx.pdf', fileName: 'rx.pdf', type: 'application/pdf', onFail };

beforeEach(() => {
  // The reset also removes mock implementations, so the successful results must be set again after
  // it.
  jest.resetAllMocks();
  jest.mocked(savePdf).mockResolvedValue('file:///rx.pdf');
  jest.mocked(openPdf).mockResolvedValue(undefined);
  Object.assign(device, { os: 'ios' });
});

test.each([
  ['android', []],
  ['ios', [['file:///rx.pdf', 'application/pdf']]],
])('a file downloaded on %s is handed on with %j', async (os, opened) => {
  Object.assign(device, { os });
  await downloadFile(prescription);
  expect(jest.mocked(openPdf).mock.calls).toEqual(opened);
  expect(onFail).not.toHaveBeenCalled();
});

test('on an iPhone, a share sheet that does not open is a failed download', async () => {
  jest.mocked(openPdf).mockRejectedValue(new Error('No sheet'));
  await downloadFile(prescription);
  expect(onFail).toHaveBeenCalled();
});

test('a file that arrives after a logout is not shown to the next user', async () => {
  // Not awaited, so that the user changes while the save is still pending.
  void downloadFile(prescription);
  announceUserChange();
  await new Promise(setImmediate);
  expect(openPdf).not.toHaveBeenCalled();
});
