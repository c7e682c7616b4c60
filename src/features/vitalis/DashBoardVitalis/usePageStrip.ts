import { useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView } from 'react-native';
import { nativeDriver } from '@/base/theme/motion';
import { useSwipe } from '@/state/hooks/useSwipe';

const LAST = 4;

/** The heading strip's state and current page. The five pages wrap around. */
export function usePageStrip(first: number, pageWidth: number) {
  const strip = useRef<ScrollView>(null);
  const [index, setIndex] = useState(first);
  const [offset] = useState(() => new Animated.Value(first * pageWidth));

  function go(page: number, animated = false) {
    setIndex(page);
    strip.current?.scrollTo({ x: page * pageWidth, animated });
  }
  const next = () => (index < LAST ? go(index + 1, true) : go(0));
  const back = () => (index > 0 ? go(index - 1, true) : go(LAST));
  const { onTouchStart, onTouchEnd } = useSwipe(
    back,
    next,
    () => go(0),
    () => go(LAST),
  );
  // Browsers fire no drag events, so there the page updates when the offset reaches a page boundary.
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const page = nativeEvent.contentOffset.x / pageWidth;
    if (Number.isInteger(page)) setIndex(page);
  };

  return {
    index,
    offset,
    go,
    next,
    back,
    strip: {
      ref: strip,
      onLayout: () => go(index),
      onScrollBeginDrag: onTouchStart,
      onScrollEndDrag: onTouchEnd,
      onScroll: Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
        useNativeDriver: nativeDriver,
        listener: nativeDriver ? undefined : follow,
      }),
    },
  };
}
