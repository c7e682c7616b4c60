import { getPolicyDetails } from '@/services/requests/policies';
import { signedInUuid } from '@/state/session';

let early: ReturnType<typeof getPolicyDetails> | undefined;

/** The home host requests the policies while the home tab's code still loads. Returns what forgets the response. */
export function requestPoliciesEarly() {
  early = signedInUuid().then(getPolicyDetails);
  early.catch(() => {}); // the home tab handles it
  return () => {
    early = undefined;
  };
}

/** The early response once, after that a new one. */
export function takePolicies(uuid: string) {
  const request = early ?? getPolicyDetails(uuid);
  early = undefined;
  return request;
}
