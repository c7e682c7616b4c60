/*
 * Checks what the sheets have in common, through the components that callers use: which handler a
 * press reaches, what happens while a sheet slides out, when the keyboard is dismissed and which
 * popup shows a toast. The handlers push their names to `called`, so one array tells which ran and
 * in what order. The hardware back hook is mocked to keep the latest listener, which the table
 * test calls by hand. Time is faked, so animations and toasts advance only when a test moves the
 * clock.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Keyboard, View } from 'react-native';
import { renderScreen } from '@/testing/renderScreen';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { FontedText } from '@/ui/text/FontedText';
import { EmptyModal } from '../EmptyModal/EmptyModal';
import { ExitAlert } from '../ExitAlert';
import { Modal } from '../Modal';
import { ValidationModal } from '../ValidationModal';

/**
 * The name must begin with "mock": Jest moves `jest.mock` above the imports and lets its factory
 * use only such outer variables.
 */
let mockBack: () => boolean = () => false;
jest.mock('@/platform/app', () => ({
  onHardwareBack: (listener: () => boolean) => {
    mockBack = listener;
    return () => {};
  },
}));

const called: string[] = [];
const call = (name: string) => () => void called.push(name);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const pressBackdrop = (id = 'customModal-backdrop-btn') => fireEvent.press(screen.getByTestId(id));

beforeEach(() => {
  // Emptied in place, because the handlers in the table below were created once and push to this
  // same array.
  called.length = 0;
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

// Each row holds a name, a sheet, the presses to make and the calls to expect. The hardware back
// press comes after those presses, so it accounts for the last entry, if the sheet has a handler
// for it: for `Modal` the second 'outside'.
test.each<[string, ReactElement, () => void, string[]]>([
  [
    'Modal',
    <Modal
      key="1"
      isVisible
      showBackButton
      onPressBack={call('arrow')}
      onPressClose={call('cross')}
      onPressBackdrop={call('outside')}
    />,
    () => {
      press('Back');
      press('Close');
      pressBackdrop();
    },
    ['arrow', 'cross', 'outside', 'outside'],
  ],
  ['a Modal without handlers', <Modal key="2" isVisible />, pressBackdrop, []],
  [
    'EmptyModal',
    <EmptyModal key="3" isVisible testID="card" onPressBackdrop={call('outside')} />,
    () => pressBackdrop('card'),
    ['outside', 'outside'],
  ],
  [
    'ValidationModal',
    <ValidationModal
      key="4"
      showModal
      primaryButtonText="Continue"
      secondaryButtonText="Exit"
      onPrimaryButtonPress={call('primary')}
      onSecondaryButtonPress={call('secondary')}
      clickHandler={call('close')}
    />,
    () => {
      press('Continue');
      press('Exit');
      press('Close');
      pressBackdrop();
    },
    ['primary', 'secondary', 'close', 'close', 'close'],
  ],
  [
    'ExitAlert',
    <ExitAlert
      key="5"
      isVisible
      onPressPrimaryButton={call('primary')}
      onPressSecondaryButton={call('secondary')}
      onPressClose={call('cross')}
      onPressBackdrop={call('outside')}
    />,
    () => {
      press('Exit');
      press('Continue');
      press('Close');
      pressBackdrop();
    },
    ['primary', 'secondary', 'cross', 'outside', 'outside'],
  ],
])('%s calls its handlers, if any, and consumes the hardware back button', (_name, sheet, pressAll, expected) => {
  renderScreen(sheet);
  pressAll();
  // Makes the back press as well as checking its result, so it has to come before the check of
  // `called`.
  expect(mockBack()).toBe(true); // the page below never gets the back press
  expect(called).toEqual(expected);
});

test('a closing sheet keeps its content, ignores presses and then unmounts', () => {
  const sheet = (isVisible: boolean, text: string) => (
    <Modal isVisible={isVisible} onPressClose={call('cross')}>
      <FontedText text={text} />
    </Modal>
  );
  const { rerender } = renderScreen(sheet(true, 'Amina'));
  // Hides the sheet and clears its text in one step, as callers do; the old text must survive
  // until the sheet is gone.
  rerender(sheet(false, ''));
  expect(screen.getByText('Amina')).toBeTruthy();
  // The cross is still rendered, but the body takes no pointer events while it slides out.
  press('Close');
  expect(called).toEqual([]);
  act(() => jest.advanceTimersByTime(300));
  expect(screen.queryByText('Amina')).toBeNull();
});

test('the keyboard is dismissed when a sheet opens, and not while the user types in it', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();
  const { rerender } = renderScreen(<Modal isVisible={false} />);
  // The dismissal belongs to the layer, which is not mounted for a hidden sheet.
  expect(dismiss).not.toHaveBeenCalled();
  rerender(<Modal isVisible />);
  rerender(
    <Modal isVisible>
      <FontedText text="typed" />
    </Modal>,
  );
  // New children update the open sheet without mounting its layer again, so the count stays at
  // one.
  expect(dismiss).toHaveBeenCalledTimes(1);
});

test('a toast shows once, in the sheet while one is open, else on the page', () => {
  const page = (isVisible: boolean) => (
    <>
      <Modal isVisible={isVisible} />
      <ToastPopup />
    </>
  );
  const { rerender } = renderScreen(page(false));
  rerender(page(true));
  act(() => OrvantaToast.show({ text1: 'Saved' }));
  // Both popups are mounted at this point, so a length of 1 proves that only one of them shows the
  // toast.
  expect(screen.getAllByText('Saved')).toHaveLength(1);
  rerender(page(false));
  // A toast without a type lasts 3000 ms, so after these 300 ms it is still due, and with the
  // sheet gone it has to be on the page.
  act(() => jest.advanceTimersByTime(300));
  expect(screen.getAllByText('Saved')).toHaveLength(1);
});

test('a page that opens below an open sheet does not take its toasts behind the backdrop', () => {
  const app = (page: string) => (
    <>
      <View key={page} testID="page">
        <ToastPopup />
      </View>
      <Modal isVisible />
    </>
  );
  const { rerender } = renderScreen(app('Home'));
  // The new key remounts the page, so its popup mounts later than the one in the sheet and must
  // still not take over.
  rerender(app('Login'));
  act(() => OrvantaToast.show({ text1: 'Saved' }));
  expect(screen.getByText('Saved')).toBeTruthy();
  // Hidden elements are included because the page lies under a sheet; a plain query could miss a
  // toast there and pass wrongly.
  expect(
    within(screen.getByTestId('page', { includeHiddenElements: true })).queryByText('Saved', {
      includeHiddenElements: true,
    }),
  ).toBeNull();
});

// A given time wins over the type's default, except 0, which counts as not given: the error stays
// 8000 ms.
test.each([
  [{ type: 'success' }, 5000],
  [{ type: 'error', visibilityTime: 0 }, 8000],
  [{ type: 'info' }, 3000],
  [{ type: 'info', visibilityTime: 5000 }, 5000],
  [{}, 3000],
] as const)('a toast of %j stays %i ms', (message, ms) => {
  renderScreen(<ToastPopup />);
  act(() => OrvantaToast.show({ text1: 'An older one' }));
  // The older toast has 1000 ms left when the next one replaces it. Were its timer still running,
  // it would hide the new one too early.
  act(() => jest.advanceTimersByTime(2000));
  act(() => OrvantaToast.show({ text1: 'Hello', ...message }));
  act(() => jest.advanceTimersByTime(ms - 1));
  expect(screen.getByText('Hello')).toBeTruthy();
  // Ends the toast's time exactly; the 300 ms that follow let it animate out before it is looked
  // for.
  act(() => jest.advanceTimersByTime(1));
  act(() => jest.advanceTimersByTime(300));
  expect(screen.queryByText('Hello')).toBeNull();
});
