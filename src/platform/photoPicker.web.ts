import { launchImageLibraryAsync } from 'expo-image-picker';
import { simulated } from './phone';
import type { PhotoAnswer, PhotoSettings, PhotoSource } from './photoPickerTypes';

/** The simulated camera always sees the same person. */
const portrait = `data:image/svg+xml,${encodeURIComponent(`
  <svg xmlns="http://www.w3.org/2000/svg" width="600" height="600" viewBox="0 0 60 60">
    <path fill="#a4ce4e" d="M0 0h60v60H0z"/><path fill="#0061a0" d="M8 60c0-13 10-18 22-18s22 5 22 18z"/>
    <path fill="#8d5a3b" d="M25 36h10v9H25z"/><circle cx="30" cy="26" r="13" fill="#b97a56"/>
    <path fill="#2b1d14" d="M16 25c0-12 8-16 15-16 9 0 14 6 13 16-4-1-8-3-11-7-3 4-9 7-17 7z"/>
    <circle cx="25" cy="27" r="1.5"/><circle cx="35" cy="27" r="1.5"/>
    <path fill="none" stroke="#2b1d14" stroke-width="1.4" stroke-linecap="round" d="M25 32c3 3 7 3 10 0"/>
  </svg>`)}`;

/** The URL of the chosen image. */
async function choose(source: PhotoSource) {
  const answer = source === 'camera' ? simulated.camera : simulated.library;
  if (answer === 'refuse') return 'refused';
  if (answer === 'cancel') return 'cancelled';
  if (answer === 'take') return { uri: portrait };
  return (await launchImageLibraryAsync({ mediaTypes: 'images' })).assets?.[0] ?? 'cancelled';
}

/** A browser has no crop screen, so the centre of the image is used. */
export async function pickPhoto(source: PhotoSource, settings: PhotoSettings): Promise<PhotoAnswer> {
  const chosen = await choose(source);
  if (typeof chosen === 'string') return chosen;
  const image = new Image();
  image.src = chosen.uri;
  await image.decode();
  const { width, height } = settings.cropping ? settings : image;
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const scale = Math.max(width / image.width, height / image.height);
  const [w, h] = [image.width * scale, image.height * scale];
  canvas.getContext('2d')?.drawImage(image, (width - w) / 2, (height - h) / 2, w, h);
  const mime = 'image/jpeg';
  const address = canvas.toDataURL(mime, 0.8);
  const file = await (await fetch(address)).blob();
  return { path: URL.createObjectURL(file), mime, size: file.size, data: address.slice(address.indexOf(',') + 1) };
}
