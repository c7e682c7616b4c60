/*
 * Runs `useOneAtATime` under the real `LoaderProvider`: `Page` starts its work on mount, and
 * `Loader` shows a text while the shared loading state is on.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useEffect, useEffectEvent } from 'react';
import { Text } from 'react-native';
import { LoaderProvider, useLoader } from '../LoaderProvider';
import { useOneAtATime } from './useOneAtATime';

function Page({ work }: { work: (isStillOpen: () => boolean) => Promise<unknown> }) {
  const oneAtATime = useOneAtATime();
  const start = useEffectEvent(() => void oneAtATime(work));
  useEffect(() => start(), []);
  return null;
}
const Loader = () => useLoader().isLoading && <Text>loading</Text>;
const app = (page: React.ReactNode) => (
  <LoaderProvider>
    {page}
    <Loader />
  </LoaderProvider>
);

test("unmounting a screen hides its loader, and its late response leaves the next screen's loader on", async () => {
  let respond = () => {};
  const wasOpen: boolean[] = [];
  async function save(isStillOpen: () => boolean) {
    wasOpen.push(isStillOpen());
    // Stays pending until the test calls `respond`, so the page can be unmounted halfway through
    // `save`.
    await new Promise<void>((resolve) => {
      respond = resolve;
    });
    wasOpen.push(isStillOpen());
  }
  render(app(<Page work={save} />));
  expect(screen.getByText('loading')).toBeTruthy();

  screen.rerender(app(null));
  expect(screen.queryByText('loading')).toBeNull();

  // This page's work never settles, so its loader must still be on after the first page's late
  // response.
  screen.rerender(app(<Page work={() => new Promise(() => {})} />));
  await act(async () => respond());
  // `save` found its page open before the wait and closed after it.
  expect(wasOpen).toEqual([true, false]);
  expect(screen.getByText('loading')).toBeTruthy();
});
