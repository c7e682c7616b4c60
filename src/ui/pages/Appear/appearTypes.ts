import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type AppearProps = {
  isVisible: boolean;
  /** "rise" comes from below by its own height, "drop" falls a little into place. */
  by: 'rise' | 'drop' | 'fade';
  pointerEvents?: 'auto' | 'box-none' | 'none';
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export const IN_MS = 280;
export const OUT_MS = 200;
