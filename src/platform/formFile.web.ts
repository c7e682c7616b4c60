import { fileNameOf, type PickedImage } from './formFileTypes';

export async function withFile(form: FormData, part: string, image?: PickedImage | null) {
  if (!image) {
    form.append(part, '');
    return form;
  }
  const picture = await (await fetch(image.path)).blob();
  form.append(part, new File([picture], fileNameOf(image), { type: image.mime }));
  return form;
}
