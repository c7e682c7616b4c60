import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { COLLAPSE_DISTANCE, type ScrollDrivenProps } from './scrollDrivenTypes';

/** A browser has no native driver: `Animated` would re-render on every frame, so this styles the element directly. */
export function ScrollDriven({
  scroll,
  until = COLLAPSE_DISTANCE,
  x = 0,
  y = 0,
  scale = 1,
  opacity = 1,
  ...rest
}: ScrollDrivenProps) {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    const { style } = view.current as unknown as HTMLElement;
    const move = (offset: number) => {
      const share = Math.min(1, Math.max(0, offset / until));
      style.transform = `translate(${x * share}px, ${y * share}px) scale(${1 + (scale - 1) * share})`;
      style.opacity = `${1 + (opacity - 1) * share}`;
    };
    scroll.stopAnimation(move); // calls back with the current offset
    const listener = scroll.addListener(({ value }) => move(value));
    return () => scroll.removeListener(listener);
  }, [scroll, until, x, y, scale, opacity]);
  return <View ref={view} {...rest} />;
}
