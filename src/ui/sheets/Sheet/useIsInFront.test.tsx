/*
 * Runs `useIsInFront` in a real stack navigator, with a sheet that belongs to the Home screen.
 * Each step changes the sheet or the route through `after`, which reports whether the sheet's text
 * is still mounted once animations are over. The navigator gets the app's own `navigation` ref,
 * since both the hook and the helpers act through it.
 */
import { createStaticNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { goBack, navigation, openByName } from '@/state/navigation';
import { renderScreen } from '@/testing/renderScreen';
import { FontedText } from '@/ui/text/FontedText';
import { Modal } from '../Modal';

/**
 * Set when Home renders, so a test can open its sheet from outside, even while another screen
 * covers Home.
 */
let ask: (isAsking: boolean) => void;

function Home() {
  const [isAsking, setIsAsking] = useState(false);
  ask = setIsAsking;
  return (
    <Modal isVisible={isAsking}>
      <FontedText text="How was it?" />
    </Modal>
  );
}
const Other = () => null;
const Pages = createStaticNavigation(createNativeStackNavigator({ screens: { Home, Other, Message: Other } }));

const after = async (change: () => void) => {
  await act(async () => change());
  // Moves the clock past the slide-out; before that, a hiding sheet would still be found.
  await act(async () => jest.advanceTimersByTime(300));
  return !!screen.queryByText('How was it?', { includeHiddenElements: true }); // the page below counts as hidden
};

beforeEach(async () => {
  jest.useFakeTimers();
  renderScreen(<Pages ref={navigation as never} />);
  await act(async () => {});
});
afterEach(() => jest.useRealTimers());

test('a sheet hides while another screen covers its own, and reappears with it', async () => {
  expect(await after(() => ask(true))).toBe(true);
  expect(await after(() => openByName('Message'))).toBe(false);
  expect(await after(goBack)).toBe(true);
});

test('a sheet opened by a covered screen shows only over the screen that was on top then', async () => {
  await after(() => openByName('Other'));
  // The sheet now belongs to Other, the screen on top when it opened. Message has another key, so
  // the sheet hides; going back to Other matches again, and going back once more focuses Home
  // itself.
  expect(await after(() => ask(true))).toBe(true);
  expect(await after(() => openByName('Message'))).toBe(false);
  expect(await after(goBack)).toBe(true);
  expect(await after(goBack)).toBe(true);
});

test('a page may show a sheet while it opens another page', async () => {
  // With both changes in one callback, the sheet first counts as open when the other page is
  // already on top, and so it stays there.
  const both = () => {
    ask(true);
    openByName('Other');
  };
  expect(await after(both)).toBe(true);
});
