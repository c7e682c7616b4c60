import type { UserProfile } from '../../../base/profile';
import { open } from '../../../state/navigation';

/** Someone who gave no more than a number and a name can still lose everything with the phone. */
export const lacksAccount = (profile: UserProfile | null | undefined, issuer: string | undefined) =>
  issuer === 'VITALIS' && profile?.policyHolderFlag === 'NON_POLICY';

export const openCreateAccount = (uuid: string | undefined) =>
  open('registrationEnterUsername', {
    uuid,
    loggedIn: false,
    prevRoute: 'dashboard',
    showRegistration: true,
    crossBtn: false,
  });
