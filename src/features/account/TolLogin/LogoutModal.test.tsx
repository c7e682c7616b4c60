/*
 * Renders the logout sheet once per stored issuer and checks which buttons appear and that the
 * last of them, if there is one, logs out. The issuer must be stored before rendering, since the
 * sheet picks its buttons from it.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { secureStore } from '@/platform/secureStore';
import { renderScreen } from '@/testing/renderScreen';
import { LogoutModal } from './LogoutModal';

test.each([
  ['ping', ['Proceed']],
  ['VITALIS', ['Create Account', 'Log Out']],
  ['', []],
])('for issuer %p the logout sheet offers %j', async (issuer, buttons) => {
  await secureStore.set('@Issuer', issuer);
  const onPressLogout = jest.fn();
  renderScreen(<LogoutModal isVisible onPressLogout={onPressLogout} />);
  expect(await screen.findByText('Are you sure to log out?')).toBeTruthy();
  for (const name of buttons) expect(await screen.findByRole('button', { name })).toBeTruthy();
  // An exact count also catches a surplus button: 2 for ping, 3 for VITALIS, 1 for an empty
  // issuer.
  expect(screen.getAllByRole('button')).toHaveLength(buttons.length + 1); // plus the close button

  const logout = buttons.at(-1);
  if (logout) fireEvent.press(screen.getByRole('button', { name: logout }));
  expect(onPressLogout).toHaveBeenCalledTimes(logout ? 1 : 0);
});
