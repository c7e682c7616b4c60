export const PDF = 'application/pdf';

/** Throws unless a download is the file that was asked for: a Wi-Fi portal responds to any URL with 200 and its own page. */
export function checkDownload(bytes: Uint8Array, type: string) {
  // PDF readers accept the signature anywhere in the first kilobyte.
  const start = String.fromCharCode(...bytes.subarray(0, 1024));
  const isWebPage = type !== 'text/html' && /<!doctype html|<html/i.test(start);
  if (!start || (type === PDF ? !start.includes('%PDF-') : isWebPage)) throw new Error('Not the requested file');
}
