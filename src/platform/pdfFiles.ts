import { Directory, File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';
import { PermissionsAndroid } from 'react-native';
import { checkDownload, PDF } from './checkDownload';
import { device } from './device';
import type { PdfSource } from './pdfFileTypes';

const GRANT_READ_URI_PERMISSION = 1;
let downloads = 0;

/** Android's public folder. From Android 11 on, writing there needs no permission. */
async function putIntoDownloads(file: File, type: string) {
  if (Number(device.osVersion) < 30)
    await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE);
  const folder = new Directory('file:///storage/emulated/0/Download');
  const bytes = await file.bytes();
  const put = (name: string) => {
    const known = new File(folder, name);
    (known.exists ? known : folder.createFile(name, type)).write(bytes);
  };
  try {
    put(file.name);
  } catch {
    put(`${Date.now()}_${file.name}`); // an earlier installation of the app owns the file of this name
  }
}

/** Rejects unless the status is 2xx. Uses a temporary file, so that a bad download never replaces a good one. */
async function download(url: string, type: string) {
  const file = new File(Paths.cache, `download-${Date.now()}-${++downloads}`);
  try {
    await File.downloadFileAsync(url, file, { idempotent: true });
    const bytes = await file.bytes();
    checkDownload(bytes, type);
    return bytes;
  } finally {
    if (file.exists) file.delete();
  }
}

/**
 * Saves a document (PDF by default) where the user can find it, replacing one of the same name, and returns its URI for `openPdf`.
 * Other apps can read this app's files only when it shares them, so on Android a private copy is what opens.
 */
export async function savePdf(name: string, source: PdfSource, type = PDF): Promise<string> {
  const isAndroid = device.os === 'android';
  const file = new File(isAndroid ? Paths.cache : Paths.document, name);
  if ('url' in source) file.write(await download(source.url, type));
  else file.write(source.base64, { encoding: 'base64' });
  if (isAndroid) await putIntoDownloads(file, type);
  return isAndroid ? file.contentUri : file.uri;
}

/** In the user's viewer; an iPhone offers to show, keep, print or send it. */
export async function openPdf(address: string, type = PDF): Promise<unknown> {
  if (device.os === 'ios')
    return shareAsync(address, { mimeType: type, UTI: type === PDF ? 'com.adobe.pdf' : undefined });
  return startActivityAsync('android.intent.action.VIEW', {
    data: address,
    type,
    flags: GRANT_READ_URI_PERMISSION,
  });
}
