import { type Action, manipulateAsync } from 'expo-image-manipulator';
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { PermissionsAndroid } from 'react-native';
import { device } from './device';
import type { PhotoAnswer, PhotoSettings, PhotoSource } from './photoPickerTypes';

/** What the servers accept. */
const USUAL_FORMATS = ['image/jpeg', 'image/png'];

/** The system's picker needs no permission on an iPhone, nor from Android 13 on. */
async function mayReadPhotos() {
  if (device.os === 'ios' || Number(device.osVersion) >= 33) return true;
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.READ_EXTERNAL_STORAGE);
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}

const sources = {
  camera: { isAllowed: async () => (await requestCameraPermissionsAsync()).granted, launch: launchCameraAsync },
  gallery: { isAllowed: mayReadPhotos, launch: launchImageLibraryAsync },
};

export async function pickPhoto(source: PhotoSource, settings: PhotoSettings): Promise<PhotoAnswer> {
  const { isAllowed, launch } = sources[source];
  if (!(await isAllowed())) return 'refused';
  const { assets } = await launch({
    mediaTypes: 'images',
    base64: true,
    quality: 0.7,
    allowsEditing: settings.cropping,
    aspect: [settings.width, settings.height],
    shape: 'oval',
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible, // JPEG for HEIC
  });
  const photo = assets?.[0];
  if (!photo) return 'cancelled';
  if (settings.cropping) return asJpeg(photo.uri, [{ resize: { width: settings.width, height: settings.height } }]);
  const mime = photo.mimeType ?? 'image/jpeg';
  // The compatible format is only a preference, and Android's picker has none.
  if (!USUAL_FORMATS.includes(mime)) return asJpeg(photo.uri, []);
  return { path: photo.uri, mime, size: photo.fileSize, data: photo.base64 ?? undefined };
}

async function asJpeg(uri: string, actions: Action[]): Promise<PhotoAnswer> {
  const { uri: path, base64 } = await manipulateAsync(uri, actions, { base64: true, compress: 0.7 });
  const size = base64 ? Math.floor((base64.replace(/=+$/, '').length * 3) / 4) : undefined;
  return { path, mime: 'image/jpeg', size, data: base64 };
}
