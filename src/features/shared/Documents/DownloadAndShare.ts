import { log, logs } from '@/base/log';
import { device } from '@/platform/device';
import { createChannel, show } from '@/platform/localNotifications';
import { openPdf, savePdf } from '@/platform/pdfFiles';
import type { PdfSource } from '@/platform/pdfFileTypes';

const DEFAULT_NAME = 'pdf-file';
const channelId = 'downloads';

/** Shows Android's notification for a finished download. Tapping it opens the document again. */
async function announce(title: string, address: string, type?: string) {
  await createChannel(channelId, 'Downloads');
  const at = Date.now();
  await show({
    id: `download ${at}`,
    title,
    body: 'Download complete',
    channelId,
    pressId: 'openDownload',
    data: { address, ...(type && { type }) },
    at,
  });
}

type Saving = { notice: string; type?: string; opens?: boolean; onFail?: () => void };

async function saveAndOpen(name: string, source: PdfSource, { notice, type, opens = true, onFail }: Saving) {
  const address = await savePdf(name, source, type).catch(() => undefined); // the error is not logged: it may contain the document
  if (!address) {
    log('Error downloading file');
    onFail?.();
    return false;
  }
  if (device.os === 'android') announce(notice, address, type).catch(logs('A download was not announced.'));
  if (opens) openPdf(address, type).catch(logs('No app on this phone opens the document.'));
  return true;
}

/** A "/" would be read as a path separator. */
const fileNameOf = (name: string) => name.replaceAll('/', '-');

type Document = {
  fileName?: string;
  /** Called when the file could not be downloaded or written; see `useNotDownloaded`. */
  onFail: () => void;
};
type Delivered = Document & {
  data: string;
  /** Whether the notification shows a number before the file name. */
  isNumbered?: boolean;
  /** Pass false to save without opening. */
  opens?: boolean;
};

/** Saves a base64 document and opens it. The work continues after this returns. */
export async function DownloadAndShare({ data, fileName = DEFAULT_NAME, isNumbered = true, ...saving }: Delivered) {
  const name = fileNameOf(fileName).replaceAll(' ', '_');
  const number = isNumbered ? `${1000 + Math.floor(Math.random() * 9000)}/` : '';
  void saveAndOpen(`${name}.pdf`, { base64: data }, { ...saving, notice: `${number}${name}` });
}

/** Downloads a document from a URL and opens it. The request carries no user data. */
export async function DownloadAndShareUrlPdf({ url, fileName = DEFAULT_NAME, onFail }: Document & { url: string }) {
  const name = fileNameOf(fileName);
  void saveAndOpen(`${name}.pdf`, { url }, { notice: name, onFail });
}

type Download = { url: string; fileName: string; type: string };

/** Saves a file of any type under its own name, without opening it. Resolves to whether it was saved. */
export const downloadFile = ({ url, fileName, type }: Download) =>
  saveAndOpen(fileNameOf(fileName), { url }, { notice: fileName, type, opens: false });
