/** An emulator reaches this machine's ports after `adb reverse`. */
export const sandboxAddress = process.env.EXPO_PUBLIC_SANDBOX ?? 'http://localhost:4400';
