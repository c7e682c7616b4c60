/*
 * Turns one scroll offset into a shift, scale and opacity for the view around its children,
 * without rendering again as the page scrolls.
 */
import { Animated } from 'react-native';
import { COLLAPSE_DISTANCE, type ScrollDrivenProps } from './scrollDrivenTypes';

/** Moves with the page's scroll offset, on the UI thread. */
export function ScrollDriven({
  scroll,
  until = COLLAPSE_DISTANCE,
  x = 0,
  y = 0,
  scale = 1,
  opacity = 1,
  ...rest
}: ScrollDrivenProps) {
  // Clamping holds the end values outside the range: with y = -60 and until = 100, offset 50 gives
  // -30 and offset 250 still -60.
  const between = (start: number, end: number) =>
    scroll.interpolate({ inputRange: [0, until], outputRange: [start, end], extrapolate: 'clamp' });
  // Scale comes last so that the shifts are not scaled with it.
  const transform = [{ translateX: between(0, x) }, { translateY: between(0, y) }, { scale: between(1, scale) }];
  return <Animated.View {...rest} style={[rest.style, { transform, opacity: between(1, opacity) }]} />;
}
