// Firebase's native code needs the insurer's two files (see app.config.ts); a build without them leaves it out.
const { GOOGLE_SERVICES_JSON, GOOGLE_SERVICE_INFO_PLIST } = process.env;
const leftOut = { platforms: { android: null, ios: null } };

module.exports = {
  dependencies:
    GOOGLE_SERVICES_JSON && GOOGLE_SERVICE_INFO_PLIST
      ? {}
      : { '@react-native-firebase/app': leftOut, '@react-native-firebase/messaging': leftOut },
};
