import type { UserProfile } from '@/base/profile';
import { open } from '@/state/navigation';

/** Someone who gave no more than a number and a name can still lose everything with the phone. */
export const lacksAccount = (profile: UserProfile | null | undefined, issuer: string | undefined) =>
  issuer === 'VITALIS' && profile?.policyHolderFlag === 'NON_POLICY';

/** `prevRoute` is the page that asks for it. */
export const openCreateAccount = (uuid: string | undefined, prevRoute = 'dashboard') =>
  open('registrationEnterUsername', {
    uuid,
    loggedIn: false,
    prevRoute,
    showRegistration: true,
    crossBtn: false,
  });
