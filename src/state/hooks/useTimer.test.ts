/*
 * Drives the countdown with fake timers, which also move the clock that the hook reads.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useTimer } from './useTimer';

test('counts down to the initial expiry time and expires once', () => {
  jest.useFakeTimers();
  const onExpire = jest.fn();
  const inTwoMinutes = () => new Date(Date.now() + 120_000); // a new date on each render
  const { result } = renderHook(() => useTimer({ expiryTimestamp: inTwoMinutes(), onExpire }));
  expect(result.current).toEqual({ minutes: 2, seconds: 0 });
  // 61 of the 120 seconds have passed, which leaves 59.
  act(() => jest.advanceTimersByTime(61_000));
  expect(result.current).toEqual({ minutes: 0, seconds: 59 });
  // Goes well past the expiry: the time stays at zero and `onExpire` is not called again.
  act(() => jest.advanceTimersByTime(120_000));
  expect([result.current, onExpire.mock.calls.length]).toEqual([{ minutes: 0, seconds: 0 }, 1]);
  jest.useRealTimers();
});
