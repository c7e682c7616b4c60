/*
 * Exercises the sheets that a header can open: the exit confirmation, raised by the close button
 * or by a flag, and the connectivity sheet, controlled by the screen. The tests press buttons by
 * their accessible names and compare which handlers ran.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderScreen } from '@/testing/renderScreen';
import { CustomHeader } from './CustomHeader';
import { HeaderInnerPage } from './HeaderInnerPage';

const question = 'Are you sure you want to exit?';
/**
 * Waits instead of checking at once, since a sheet may still be mounted just after it was told to
 * hide.
 */
const isGone = (name: string) => waitFor(() => expect(screen.queryByRole('button', { name })).toBeNull());
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test.each([
  ['Continue', 'continued'],
  ['Exit', 'left'],
])('a header with an exit confirmation reports "%s" after the sheet has closed', (answer, expected) => {
  const calls: string[] = [];
  renderScreen(
    <CustomHeader
      defaultExit
      showCloseBtn
      closeHandler={() => calls.push('closed')}
      continueHandler={() => calls.push('continued')}
      exitHandler={() => calls.push('left')}
    />,
  );
  press('Close');
  expect(screen.getByText(question)).toBeTruthy();
  press(answer);
  // The close handler runs on the first press, before any answer, so "closed" precedes either
  // outcome.
  expect(calls).toEqual(['closed', expected]);
});

test('without an exit confirmation, the close button only calls its handler', () => {
  const close = jest.fn();
  renderScreen(<CustomHeader showCloseBtn backHandler={jest.fn()} closeHandler={close} />);
  press('Close');
  expect(close).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(question)).toBeNull();
  // Passing a back handler alone does not bring up a Back button.
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
});

test('the screen shows and hides the connectivity sheet', async () => {
  const retry = jest.fn();
  const { rerender } = renderScreen(<CustomHeader isNetworkIssue onRetryPress={retry} />);
  press('Retry');
  expect(retry).toHaveBeenCalled();
  expect(screen.getByText('No internet connection.')).toBeTruthy();
  // Leaving the flag out hides the sheet; pressing Retry only called the handler.
  rerender(<CustomHeader />);
  await isGone('Retry');
});

test('the inner page header shows the exit confirmation each time its flag is set again', async () => {
  const stay = jest.fn();
  const leave = jest.fn();
  const header = (open: boolean) => <HeaderInnerPage open={open} continueHandler={stay} exitHandler={leave} />;
  const { rerender } = renderScreen(header(true));
  press('Continue');
  await isGone('Exit');
  // The flag is still true after Continue has closed the sheet, so it must go to false and back to
  // true before the question appears again.
  rerender(header(false));
  rerender(header(true));
  press('Exit');
  expect([stay.mock.calls.length, leave.mock.calls.length]).toEqual([1, 1]);
});
