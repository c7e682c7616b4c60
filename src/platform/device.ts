import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { brand, modelName, osVersion } from 'expo-device';
import { Platform } from 'react-native';
import type { Device } from './deviceTypes';

const android = Platform.OS === 'android';

export const device: Device = {
  os: android ? 'android' : 'ios',
  /** The API level on Android, the version text on iOS. */
  osVersion: Platform.Version,
  release: android ? (osVersion ?? undefined) : undefined,
  version: nativeApplicationVersion ?? '',
  buildNumber: nativeBuildVersion ?? '',
  brand: android ? (brand ?? undefined) : undefined,
  model: android ? (modelName ?? undefined) : undefined,
};
