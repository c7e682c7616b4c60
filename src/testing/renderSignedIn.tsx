import { act } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import type { UserProfile } from '@/base/profile';
import { signedInStore } from '../../sandbox/sessions';
import { people } from '../../sandbox/state';
import { renderScreen } from './renderScreen';

/** Renders a screen for one of the sandbox's users. Call it after `liveSandbox`, whose URL the app reads on load. */
export async function renderSignedIn(screen: ReactElement, email: string, changes: UserProfile = {}) {
  const { secureStore } = await import('@/platform/secureStore');
  const { useAuth } = await import('@/state/AuthProvider');
  await secureStore.set('@Token', signedInStore(email)['secure:@Token']);
  await secureStore.set('@Issuer', 'PING');
  const profile = { ...people.now.find((person) => person.profile.email === email)?.profile, ...changes };

  let auth: ReturnType<typeof useAuth>;
  function SignedIn({ children }: { children?: ReactElement }) {
    auth = useAuth();
    return auth.profile ? children : null;
  }
  const view = renderScreen(<SignedIn>{screen}</SignedIn>);
  await act(async () => auth.setProfile(profile));
  return {
    auth: () => auth,
    /** Unmounts the screen; the providers stay mounted. */
    leave: () => view.rerender(<SignedIn />),
  };
}
