import { Platform } from 'react-native';

/** For the `useNativeDriver` of animated transforms and opacities; a browser has none. */
export const nativeDriver = Platform.OS !== 'web';
