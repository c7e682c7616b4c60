const PDF = 'application/pdf';
const DOC = 'application/msword';
const DOCX = 'application/vnd.openxmlformats-officedocument.wordprocessingml.document';

const accepted = {
  document: { types: [PDF, DOCX, DOC], refusal: 'upload_file_error' },
  photo: { types: ['image/png', 'image/jpeg'], refusal: 'upload_image_error' },
} as const;

type File = { type: string; size?: number };

/**
 * The reason why a file cannot be sent; undefined if it can. The size is rounded to two decimals and limited to 10 MB.
 */
export function refusalOf(kind: keyof typeof accepted, { type, size = 0 }: File) {
  const { types, refusal } = accepted[kind];
  if (!(types as readonly string[]).includes(type)) return refusal;
  return Math.round(size / 10_000) > 1000 ? 'upload_toast_error' : undefined;
}

const types: Record<string, string> = {
  doc: DOC,
  docx: DOCX,
  ppt: 'application/vnd.ms-powerpoint',
  pptx: 'application/vnd.openxmlformats-officedocument.presentationml.presentation',
  pdf: PDF,
};

export const getMimeType = (extension = '') => types[extension.toLowerCase()] ?? '*/*';

/** The name and type under which a file from this URL is saved; undefined if it is not a URL. */
export function fileAt(address: string) {
  const path = address.replace(/[?#].*$/, '').replace(/\/$/, '');
  if (!path.includes('/')) return undefined;
  const fileName = path.slice(path.lastIndexOf('/') + 1);
  return { url: address, fileName, type: getMimeType(/\.([^.]+)$/.exec(fileName)?.[1]) };
}
