import type { ScrollViewProps, ViewStyle } from 'react-native';

/** Scroll props that snap a carousel quickly to the next of these offsets. */
export const snapping = (offsets: number[]): ScrollViewProps => ({ snapToOffsets: offsets, decelerationRate: 0 });

export const snappingCard: ViewStyle = {};
