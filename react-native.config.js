// Firebase's native halves don't build without the insurer's two files: see app.config.ts.
const { GOOGLE_SERVICES_JSON, GOOGLE_SERVICE_INFO_PLIST } = process.env;
const leftOut = { platforms: { android: null, ios: null } };

module.exports =
  GOOGLE_SERVICES_JSON && GOOGLE_SERVICE_INFO_PLIST
    ? {}
    : { dependencies: { '@react-native-firebase/app': leftOut, '@react-native-firebase/messaging': leftOut } };
