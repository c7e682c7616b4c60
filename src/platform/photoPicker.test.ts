import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { PermissionsAndroid } from 'react-native';
import { device } from './device';
import { pickPhoto } from './photoPicker';

jest.mock('./device', () => ({ device: {} }));
jest.mock('expo-image-manipulator', () => ({
  manipulateAsync: async () => ({ uri: 'file:///converted.jpg', base64: 'SlBFRw==' }),
}));
jest.mock('expo-image-picker', () => ({
  ...jest.requireActual('expo-image-picker'),
  launchCameraAsync: jest.fn(),
  launchImageLibraryAsync: jest.fn(async () => ({ canceled: true, assets: null })),
  requestCameraPermissionsAsync: jest.fn(async () => ({ granted: false })),
}));

const settings = { width: 300, height: 300, cropping: true };

test.each([
  ['android', 33, 'denied', [], 'cancelled'],
  ['android', 32, 'granted', ['android.permission.READ_EXTERNAL_STORAGE'], 'cancelled'],
  ['android', 29, 'never_ask_again', ['android.permission.READ_EXTERNAL_STORAGE'], 'refused'],
  ['ios', '18.1', 'denied', [], 'cancelled'],
] as const)(
  'on %s %s (permission %s) the picker requests %j before the library opens',
  async (os, osVersion, answer, asked, outcome) => {
    Object.assign(device, { os, osVersion });
    const request = jest.spyOn(PermissionsAndroid, 'request').mockReset().mockResolvedValue(answer);
    expect(await pickPhoto('gallery', settings)).toBe(outcome);
    expect(request.mock.calls.flat()).toEqual(asked);
    expect(launchImageLibraryAsync).toHaveBeenCalledTimes(outcome === 'refused' ? 0 : 1);
    jest.mocked(launchImageLibraryAsync).mockClear();
  },
);

test('the camera does not open when its permission is denied', async () => {
  expect(await pickPhoto('camera', settings)).toBe('refused');
  expect(requestCameraPermissionsAsync).toHaveBeenCalled();
  expect(launchCameraAsync).not.toHaveBeenCalled();
});

test.each([
  ['image/png', { path: 'file:///photo', mime: 'image/png', size: 3, data: 'UE5H' }],
  ['image/heic', { path: 'file:///converted.jpg', mime: 'image/jpeg', size: 4, data: 'SlBFRw==' }],
])('an uncropped photo of type %s comes in a format that the servers accept', async (mimeType, expected) => {
  Object.assign(device, { os: 'ios' });
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({
    canceled: false,
    assets: [{ uri: 'file:///photo', mimeType, fileSize: 3, base64: 'UE5H', width: 1, height: 1 }],
  });
  expect(await pickPhoto('gallery', { ...settings, cropping: false })).toEqual(expected);
});
