import { act, renderHook } from '@testing-library/react-native';
import { usePageStrip } from './usePageStrip';

const at = (x: number) => ({ nativeEvent: { contentOffset: { x } } }) as never;

test.each([
  ['forward by any distance', 1, 100, 101, 2],
  ['back', 2, 200, 190, 1],
  ['past the end', 4, 400, 400, 0],
  ['before the start', 0, 0, 0, 4],
])('a drag %s moves one page and wraps around at the end', (_way, first, from, to, page) => {
  const { result } = renderHook(() => usePageStrip(first, 100));
  act(() => {
    result.current.strip.onScrollBeginDrag(at(from));
    result.current.strip.onScrollEndDrag(at(to));
  });
  expect(result.current.index).toBe(page);
});
