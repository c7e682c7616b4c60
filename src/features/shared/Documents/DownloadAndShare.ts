import { device } from '@/platform/device';
import { createChannel, show } from '@/platform/localNotifications';
import { openPdf, savePdf } from '@/platform/pdfFiles';
import type { PdfSource } from '@/platform/pdfFileTypes';

const DEFAULT_NAME = 'pdf-file';
const channelId = 'downloads';

/** Android tells of finished downloads. A press opens the document again. */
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
  const address = await savePdf(name, source, type).catch(() => undefined); // the failure may hold the document
  if (!address) {
    console.log('Error downloading file');
    onFail?.();
    return false;
  }
  if (device.os === 'android')
    announce(notice, address, type).catch(() => console.log('A download was not announced.'));
  if (opens) openPdf(address, type).catch(() => console.log('No app on this phone opens the document.'));
  return true;
}

/** A "/" would name a folder. */
const fileNameOf = (name: string) => name.replaceAll('/', '-');

type Document = {
  fileName?: string;
  /** The file could not be fetched or written; see `useNotDownloaded`. */
  onFail: () => void;
};
type Delivered = Document & {
  data: string;
  /** Whether the notice bears a number before the name. */
  isNumbered?: boolean;
  /** False only saves. */
  opens?: boolean;
};

/** Saves a document that came as base64, and opens it. The work goes on when this has returned. */
export async function DownloadAndShare({ data, fileName = DEFAULT_NAME, isNumbered = true, ...saving }: Delivered) {
  const name = fileNameOf(fileName).replaceAll(' ', '_');
  const number = isNumbered ? `${1000 + Math.floor(Math.random() * 9000)}/` : '';
  void saveAndOpen(`${name}.pdf`, { base64: data }, { ...saving, notice: `${number}${name}` });
}

/** The same for a document in the web. The server learns nothing of the user. */
export async function DownloadAndShareUrlPdf({ url, fileName = DEFAULT_NAME, onFail }: Document & { url: string }) {
  const name = fileNameOf(fileName);
  void saveAndOpen(`${name}.pdf`, { url }, { notice: name, onFail });
}

type Download = { url: string; fileName: string; type: string };

/** Only saves a file of any type, under its own name. Tells, once the phone has it, that it is there. */
export const downloadFile = ({ url, fileName, type }: Download) =>
  saveAndOpen(fileNameOf(fileName), { url }, { notice: fileName, type, opens: false });
