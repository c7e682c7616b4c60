import { useAuth } from '@/state/AuthProvider';

/** The user record of the second market's service. */
type Member = { userName?: string; mobileNumber?: string; analyticsVisitorID?: string };

/** Empty when nobody is signed in. */
export const useMember = () => (useAuth().profile ?? {}) as Member;
