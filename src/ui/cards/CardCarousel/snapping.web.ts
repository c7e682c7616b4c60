import type { ScrollViewProps, ViewStyle } from 'react-native';

/** A browser snaps to the cards themselves, and leaves as much of the one before in view. */
export const snapping = (_offsets: number[]): ScrollViewProps => ({
  style: { scrollSnapType: 'x mandatory', scrollPaddingLeft: 24 } as ViewStyle,
});

export const snappingCard = { scrollSnapAlign: 'start' } as ViewStyle;
