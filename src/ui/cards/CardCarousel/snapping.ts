import type { ScrollViewProps, ViewStyle } from 'react-native';

/** How a strip of cards comes to rest: at once, at the next of these offsets. */
export const snapping = (offsets: number[]): ScrollViewProps => ({ snapToOffsets: offsets, decelerationRate: 0 });

export const snappingCard: ViewStyle = {};
