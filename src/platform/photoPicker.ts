import { manipulateAsync } from 'expo-image-manipulator';
import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { PermissionsAndroid } from 'react-native';
import { device } from './device';
import type { PhotoAnswer, PhotoSettings, PhotoSource } from './photoPickerTypes';

/** An iPhone's library asks by itself. */
async function mayReadPhotos() {
  if (device.os === 'ios') return true;
  const { READ_EXTERNAL_STORAGE, READ_MEDIA_IMAGES } = PermissionsAndroid.PERMISSIONS;
  const answer = await PermissionsAndroid.request(
    Number(device.osVersion) >= 33 ? READ_MEDIA_IMAGES : READ_EXTERNAL_STORAGE,
  );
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
  });
  const photo = assets?.[0];
  if (!photo) return 'cancelled';
  if (settings.cropping) return resized(photo.uri, settings);
  return {
    path: photo.uri,
    mime: photo.mimeType ?? 'image/jpeg',
    size: photo.fileSize,
    data: photo.base64 ?? undefined,
  };
}

async function resized(uri: string, { width, height }: PhotoSettings): Promise<PhotoAnswer> {
  const { uri: path, base64 } = await manipulateAsync(uri, [{ resize: { width, height } }], {
    base64: true,
    compress: 0.7,
  });
  return { path, mime: 'image/jpeg', data: base64 };
}
