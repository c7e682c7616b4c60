import { checkDownload, PDF } from './checkDownload';
import type { PdfSource } from './pdfFileTypes';
import { asked } from './phone';

const names = new Map<string, string>();
/** Files that the browser has downloaded at their saving, and that have not been opened since. */
const justSaved = new Set<string>();

const download = (href: string, name: string) =>
  Object.assign(document.createElement('a'), { href, download: name }).click();

async function bytesOf(source: PdfSource, type: string) {
  const response = await fetch('url' in source ? source.url : `data:${PDF};base64,${source.base64}`);
  if (!response.ok) throw new Error(`The download was refused with ${response.status}`);
  const bytes = new Uint8Array(await response.arrayBuffer());
  if ('url' in source) checkDownload(bytes, type);
  return bytes;
}

export async function savePdf(name: string, source: PdfSource, type = PDF): Promise<string> {
  const file = new Blob([await bytesOf(source, type)], { type });
  const address = URL.createObjectURL(file);
  names.set(address, name);
  asked.push({ what: 'save', path: `Download/${name}`, size: file.size });
  download(address, name);
  justSaved.add(address);
  return address;
}

/** The browser's own download shows the document. */
export async function openPdf(address: string, _type = PDF): Promise<unknown> {
  const name = names.get(address) ?? 'document.pdf';
  asked.push({ what: 'open', path: `Download/${name}`, address });
  return justSaved.delete(address) || download(address, name);
}
