import type { ReactNode } from 'react';
import type { Animated, LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';

/** How far a page scrolls until its header has collapsed. */
export const COLLAPSE_DISTANCE = 100;

export type ScrollDrivenProps = {
  scroll: Animated.Value;
  /** The offset at which the end values are reached. */
  until?: number;
  /** The end values; the start is the view's own place, size and opacity. */
  x?: number;
  y?: number;
  scale?: number;
  opacity?: number;
  style?: StyleProp<ViewStyle>;
  onLayout?: (event: LayoutChangeEvent) => void;
  children: ReactNode;
};
