import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type Callback = () => void;
type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Derives the swipe direction from a horizontal list's offset at the start and end of a drag. */
export function useSwipe(
  onSwipeLeft?: Callback,
  onSwipeRight?: Callback,
  /** A drag at the last page that moved nothing. */
  onSwipeRightEnd?: Callback,
  /** The same before the first page. */
  onSwipeLeftEnd?: Callback,
) {
  const start = useRef(0);
  const offsetOf = ({ nativeEvent }: ScrollEvent) => nativeEvent.contentOffset.x;

  function onTouchEnd(event: ScrollEvent) {
    const end = offsetOf(event);
    if (start.current < end) onSwipeRight?.();
    else if (start.current === end && end > 0) onSwipeRightEnd?.();
    else if (start.current === end && end < 0) onSwipeLeftEnd?.();
    else onSwipeLeft?.();
  }
  return {
    onTouchStart(event: ScrollEvent) {
      start.current = offsetOf(event);
    },
    onTouchEnd,
  };
}
