import { log, logs } from '@/base/log';
import { forSameUser } from '@/base/userChange';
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

type Saving = { notice: string; type?: string; opens?: boolean; onFail: () => void };

/** An iPhone saves into the app's private folder: only the share sheet hands the file to the user. */
export const mustOpenToSave = () => device.os === 'ios';

async function saveAndOpen(name: string, source: PdfSource, { notice, type, opens = true, onFail }: Saving) {
  const address = await forSameUser(savePdf(name, source, type)).catch(() => undefined); // the error is not logged: it may contain the document
  if (!address) {
    log('Error downloading file');
    return onFail();
  }
  if (device.os === 'android') announce(notice, address, type).catch(logs('A download was not announced.'));
  if (!opens) return;
  await openPdf(address, type).catch(() => {
    log('No app on this phone opens the document.');
    if (mustOpenToSave()) onFail();
  });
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

type Download = Required<Document> & { url: string; type: string };

/** Saves a file of any type under its own name. */
export const downloadFile = ({ url, fileName, ...saving }: Download) =>
  saveAndOpen(fileNameOf(fileName), { url }, { ...saving, notice: fileName, opens: mustOpenToSave() });
