import type { UserProfile } from '@/base/profile';
import { open } from '@/state/navigation';

/** A user who signed up with only a phone number and a name loses their data along with the phone. */
export const lacksAccount = (profile: UserProfile | null | undefined, issuer: string | undefined) =>
  issuer === 'VITALIS' && profile?.policyHolderFlag === 'NON_POLICY';

/** `prevRoute` is the screen that starts the registration. */
export const openCreateAccount = (uuid: string | undefined, prevRoute = 'dashboard') =>
  open('registrationEnterUsername', {
    uuid,
    loggedIn: false,
    prevRoute,
    showRegistration: true,
    crossBtn: false,
  });
