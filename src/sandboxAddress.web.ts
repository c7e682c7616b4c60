/** The sandbox serves the built app itself; a development server names another address. */
export const sandboxAddress = process.env.EXPO_PUBLIC_SANDBOX ?? location.origin;
