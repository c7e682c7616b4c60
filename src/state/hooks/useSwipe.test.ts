/*
 * Passes a start and an end offset through the hook's two handlers and checks that exactly one
 * callback runs.
 */
import { renderHook } from '@testing-library/react-native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useSwipe } from './useSwipe';

const at = (x: number) => ({ nativeEvent: { contentOffset: { x } } }) as NativeSyntheticEvent<NativeScrollEvent>;

// Equal offsets are told apart by sign: 80 is the end, -5 the beginning, and 0 falls through to
// "left".
test.each([
  [0, 50, 'right'],
  [50, 0, 'left'],
  [0, 0, 'left'],
  [80, 80, 'end'],
  [-5, -5, 'begin'],
])('a drag from %p to %p calls the "%s" callback', (from, to, expected) => {
  const went: string[] = [];
  const go = (way: string) => () => void went.push(way);
  const { result } = renderHook(() => useSwipe(go('left'), go('right'), go('end'), go('begin')));
  result.current.onTouchStart(at(from));
  result.current.onTouchEnd(at(to));
  expect(went).toEqual([expected]);
});
