import { Directory, File } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';
import { PermissionsAndroid } from 'react-native';
import { device } from './device';
import { openPdf, savePdf } from './pdfFiles';

jest.mock('./device', () => ({ device: {} }));
jest.mock('expo-intent-launcher', () => ({ startActivityAsync: jest.fn() }));
jest.mock('expo-sharing', () => ({ shareAsync: jest.fn() }));

const base64 = btoa('%PDF-1.4');
const downloads = 'file:///storage/emulated/0/Download';

test('Android saves a document to the public folder, replaces an older one, and shares it with the viewer', async () => {
  Object.assign(device, { os: 'android', osVersion: 35 });
  const ask = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('granted');
  new Directory(downloads).create({ intermediates: true });
  await savePdf('Receipt 1.pdf', { base64: btoa('an older and longer one') });
  await openPdf(await savePdf('Receipt 1.pdf', { base64 }));
  expect(await new File(downloads, 'Receipt 1.pdf').text()).toBe('%PDF-1.4');
  expect(startActivityAsync).toHaveBeenCalledWith(
    'android.intent.action.VIEW',
    expect.objectContaining({ type: 'application/pdf', flags: 1 }),
  );
  expect(ask).not.toHaveBeenCalled();

  Object.assign(device, { osVersion: 28 });
  await savePdf('Receipt 2.pdf', { base64 });
  expect(ask).toHaveBeenCalledWith('android.permission.WRITE_EXTERNAL_STORAGE');
});

test('iOS saves a document in the documents folder of the app', async () => {
  Object.assign(device, { os: 'ios', osVersion: '18.1' });
  const address = await savePdf('Receipt.pdf', { base64 });
  expect(await new File(address).text()).toBe('%PDF-1.4');
  await openPdf(address);
  expect(shareAsync).toHaveBeenCalledWith(address, expect.objectContaining({ UTI: 'com.adobe.pdf' }));
});

test.each([
  ['application/pdf', '<!DOCTYPE html><title>Sign in to the Wi-Fi</title>'],
  ['application/pdf', '{}'],
  ['image/png', '\n<html><body>Sign in</body></html>'],
  ['image/png', ''],
])('a download of %s that brings %j fails and keeps the earlier file', async (type, body) => {
  Object.assign(device, { os: 'ios' });
  const serve = (content: string) =>
    jest.spyOn(File, 'downloadFileAsync').mockImplementationOnce(async (_url, file) => {
      (file as File).write(content);
      return file as never;
    });
  const source = { url: 'https://example.test/form' };
  serve('%PDF-1.4');
  const address = await savePdf('Form', source, type);
  serve(body);
  await expect(savePdf('Form', source, type)).rejects.toThrow('Not the requested file');
  expect(await new File(address).text()).toBe('%PDF-1.4');
});
