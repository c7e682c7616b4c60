import { useIsFocused } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { useTnpsPopup } from '@/state/TnpsPopupProvider';
import { useRatingPrompts } from './useRatingPrompts';

jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn() }));
jest.mock('@/state/TnpsPopupProvider', () => ({ useTnpsPopup: jest.fn() }));

const CERTIFICATE = 'another page';

/** Visits each tab or screen after the given seconds, then runs the remaining timers. */
function asksFor(...walk: [seconds: number, place: number | typeof CERTIFICATE][]) {
  const setTnpsPopup = jest.fn();
  jest.mocked(useTnpsPopup).mockReturnValue({ setTnpsPopup, showTnpsPopup: jest.fn() } as never);
  jest.mocked(useIsFocused).mockReturnValue(true);
  const { rerender, unmount } = renderHook(({ tab }: { tab: number }) => useRatingPrompts(tab), {
    initialProps: { tab: 0 },
  });
  let tab = 0;
  for (const [seconds, place] of walk) {
    act(() => jest.advanceTimersByTime(seconds * 1000));
    jest.mocked(useIsFocused).mockReturnValue(place !== CERTIFICATE);
    if (place !== CERTIFICATE) tab = place;
    rerender({ tab });
  }
  act(() => jest.advanceTimersByTime(30_000));
  unmount();
  return setTnpsPopup.mock.calls.flat();
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the rating prompt appears ten seconds after the last rated tab was shown', () => {
  expect(asksFor()).toEqual(['BASIC_INFO']);
  expect(asksFor([9, 1])).toEqual(['PAYMENT_INFO']);
  expect(asksFor([9, 2])).toEqual(['BASIC_INFO']);
  expect(asksFor([11, 1])).toEqual(['BASIC_INFO', 'PAYMENT_INFO']);
});

test('leaving the screen cancels the rating timer, and returning restarts it', () => {
  expect(asksFor([9, CERTIFICATE])).toEqual([]);
  expect(asksFor([9, CERTIFICATE], [60, 0])).toEqual(['BASIC_INFO']);
});
