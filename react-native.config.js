// Firebase's native modules don't build without the insurer's two files, and a project that has the files needs them.
// Gradle and CocoaPods run this file without reading `.env`, so it looks at what `expo prebuild` generated.
const { existsSync, readdirSync } = require('node:fs');
const { join } = require('node:path');

const ios = join(__dirname, 'ios');
const hasAndroidFile = existsSync(join(__dirname, 'android/app/google-services.json'));
const hasIosFile =
  existsSync(ios) && readdirSync(ios).some((folder) => existsSync(join(ios, folder, 'GoogleService-Info.plist')));

/** `null` leaves the library out on that platform. */
const linking = { platforms: { ...(!hasAndroidFile && { android: null }), ...(!hasIosFile && { ios: null }) } };

module.exports = {
  dependencies: { '@react-native-firebase/app': linking, '@react-native-firebase/messaging': linking },
};
