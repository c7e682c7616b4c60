/** The sandbox serves the built app itself; a development server sets another URL. */
export const sandboxAddress = process.env.EXPO_PUBLIC_SANDBOX ?? location.origin;
