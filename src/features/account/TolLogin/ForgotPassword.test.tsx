/*
 * Walks through the policy owner's recovery in the ForgotPassword wizard, from the first question
 * to the new password page, with a live sandbox behind it. A single render serves the whole test,
 * so each step depends on the page the previous one left.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { liveSandbox } from '@/testing/liveSandbox';
import { renderScreen } from '@/testing/renderScreen';
import { tap } from '@/testing/tap';

// The pages only need the hook to exist: no login flow is started on this path.
jest.mock('./LoginProvider', () => ({ useLogin: () => ({}) }));
jest.mock('@/state/hooks/useBackKey', () => ({ useBackKey: jest.fn() }));
// Pages ignore touches while they slide; without the native driver they arrive at once.
jest.mock('@/base/theme/motion', () => ({ nativeDriver: false }));
jest.mock('@/ui/pages/Appear/appearTypes', () => ({ IN_MS: 0, OUT_MS: 0 }));

let sandbox: Awaited<ReturnType<typeof liveSandbox>>;
beforeAll(async () => {
  sandbox = await liveSandbox();
  // Imported after the sandbox has started, not at the top, so the screen is first loaded with the
  // sandbox in place.
  const { default: ForgotPassword } = await import('./ForgotPassword');
  renderScreen(<ForgotPassword isVisible />);
});
afterAll(() => sandbox.close());

const press = (name: string) => tap('button', name);

test('password recovery verifies the policy owner', async () => {
  await press('No');
  expect(screen.getByText('Enter your username')).toBeTruthy();
  // Back returns to the question, so the other answer can be tried in the same render.
  await press('Back');
  await press('Yes');
  fireEvent.changeText(screen.getByLabelText('Policy Number'), '99999999');
  await press('Request Verification Code');
  expect(await screen.findByText('The mobile number you entered is invalid. Please try again.')).toBeTruthy();
  fireEvent.changeText(screen.getByLabelText('Policy Number'), '10000003');
  await press('Request Verification Code');

  const code = await screen.findByLabelText('Verification code');
  expect(screen.getByText(/ending 0002$/)).toBeTruthy();
  // After the wrong code the same field accepts the right one, without a new code being requested.
  fireEvent.changeText(code, '000000');
  expect(await screen.findByText('Invalid verification code')).toBeTruthy();
  fireEvent.changeText(code, '123456');
  expect(await screen.findByText('Reset your password')).toBeTruthy();
});
