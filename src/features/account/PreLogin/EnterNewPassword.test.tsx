import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openByName } from '@/state/navigation';
import { liveSandbox } from '@/testing/liveSandbox';
import { renderScreen } from '@/testing/renderScreen';

jest.mock('@/state/navigation', () => ({ open: jest.fn(), openByName: jest.fn(), goBack: jest.fn() }));
jest.mock('@/state/hooks/useBackKey', () => ({ useBackKey: jest.fn() }));
const mockLogout = jest.fn(async () => {});
jest.mock('@/state/AuthProvider', () => ({
  AuthProvider: ({ children }: { children: unknown }) => children,
  useAuth: () => ({ profile: { userName: '9800000001', mobileNumber: '9800000001' }, logout: mockLogout }),
}));

let sandbox: Awaited<ReturnType<typeof liveSandbox>>;
beforeAll(async () => {
  sandbox = await liveSandbox();
});
afterAll(() => sandbox.close());

test('a new password differs from the old one, and ends the session', async () => {
  const { default: EnterNewPassword } = await import('./EnterNewPassword');
  renderScreen(<EnterNewPassword route={{ params: { oldPassword: 'Everest24' } } as never} />);
  const update = (password: string) => {
    fireEvent.changeText(screen.getByLabelText('Password'), password);
    fireEvent.changeText(screen.getByLabelText('Confirm Password'), password);
    fireEvent.press(screen.getByRole('button', { name: 'Update' }));
  };
  update('Everest24');
  expect(await sandbox.sent()).toEqual([]);

  const path = '/security/change-password/save';
  const refuse = (status: number, errCode: number, desc: string | null = 'Too weak.') =>
    sandbox.stubResponse({ method: 'POST', path, status, body: { errors: [{ errCode, desc }] }, times: 1 });
  await refuse(400, 1002);
  update('everest24X');
  await screen.findByText(/Too weak\.$/);
  await refuse(400, 1001, null);
  update('everest24X');
  await screen.findByText('Please Try again later or call customer support.');
  await refuse(403, 1002);
  update('everest24X');
  await screen.findByText(/not been long enough/);
  expect(mockLogout).not.toHaveBeenCalled();

  update('everest24X');
  await waitFor(() => expect(openByName).toHaveBeenCalledWith('ChangePasswordSuccess'));
  expect(mockLogout).toHaveBeenCalledTimes(1);
});
