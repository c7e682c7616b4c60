/** `npm run android` and `npm run ios` set a URL that phones and emulators reach. */
export const sandboxAddress = process.env.EXPO_PUBLIC_SANDBOX ?? 'http://localhost:4400';
