import { getPolicyDetails } from '@/services/requests/policies';
import { signedInUuid } from '@/state/session';

let early: ReturnType<typeof getPolicyDetails> | undefined;

/** The dashboard requests the policies while the home tab's code still loads. Returns a cleanup that discards the response. */
export function requestPoliciesEarly() {
  early = signedInUuid().then(getPolicyDetails);
  early.catch(() => {}); // the home tab handles it
  return () => {
    early = undefined;
  };
}

/** Returns the early request the first time, and sends a new one after that. */
export function takePolicies(uuid: string) {
  const request = early ?? getPolicyDetails(uuid);
  early = undefined;
  return request;
}
