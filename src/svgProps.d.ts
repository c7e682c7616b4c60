import type { ColorValue, ViewProps } from 'react-native';

/** The SVG library omits this type from its web build, and the icons build on it. */
declare module 'react-native-svg' {
  interface SvgProps extends ViewProps {
    color?: ColorValue;
    fill?: ColorValue;
    strokeWidth?: string | number;
  }
}
