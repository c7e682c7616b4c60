import type { ColorValue, ViewProps } from 'react-native';

/** The drawing library leaves this type out of its browser half, and the icons build on it. */
declare module 'react-native-svg' {
  interface SvgProps extends ViewProps {
    color?: ColorValue;
    fill?: ColorValue;
    strokeWidth?: string | number;
  }
}
