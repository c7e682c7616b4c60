import { fileNameOf, type PickedImage } from './formFileTypes';

/** Adds an image as a file part, or an empty part without one. */
export async function withFile(form: FormData, part: string, image?: PickedImage | null) {
  const file = image ? { uri: image.path, type: image.mime, name: fileNameOf(image) } : null;
  form.append(part, file as unknown as Blob); // React Native reads the file when it sends the form
  return form;
}
