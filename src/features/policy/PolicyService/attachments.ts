import type { PickedDocument } from '@/platform/documentPicker';
import type { PickedImage } from '@/platform/formFileTypes';

const MOST_BYTES = 5 * 1024 * 1024;

/** The file types that each kind of upload accepts, and its hint text. */
export const kinds = {
  documents: { types: /(jpe?g|png|pdf)$/i, hint: 'Only jpg, png, pdf files up to 5 MB are allowed.' },
  pictures: { types: /(jpe?g|png)$/i, hint: 'Only .jpg, .png files up to 5 MB are allowed.' },
};
export type Kind = keyof typeof kinds;

/** A photo has no meaningful file name, and its base64 copy is dropped. */
export const photoFile = ({ path, mime, size }: PickedImage): PickedImage => ({
  path,
  mime,
  size,
  name: `Photo.${mime.split('/')[1]}`,
});

export const documentFile = ({ uri, name, type, size }: PickedDocument): PickedImage => ({
  path: uri,
  mime: type,
  size,
  name,
});

export const isTaken = (kind: Kind, { mime, name = '', size = 0 }: PickedImage) =>
  kinds[kind].types.test(mime || name) && size <= MOST_BYTES;
