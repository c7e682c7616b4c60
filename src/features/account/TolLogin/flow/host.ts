import type { UserProfile } from '@/base/profile';
import type { useBiometrics } from '@/state/BiometricsProvider';
import type { useLocalization } from '@/state/LocalizationProvider';
import type { PingFlowState, PingTokens } from './pingFlow';

type Biometrics = ReturnType<typeof useBiometrics>;

/** What the flows use of the app around them, as it is when a flow is called. */
export type LoginHost = Pick<
  Biometrics,
  | 'isBiometricsEnabled'
  | 'getBiometricsCredentials'
  | 'getCredentials'
  | 'saveCredentials'
  | 'removeCredentials'
  | 'disableBiometrics'
> & {
  memory: PingFlowState;
  profile: UserProfile | null | undefined;
  /** Of the registration that led to this session, if any. */
  policyHolderType: string;
  setProfile: (profile: null) => void;
  setLoading: (on: boolean) => void;
  /** Whether the user is still on the page that called the flow. */
  isInFront: () => boolean;
  setIsLoggedIn: (on: boolean) => void;
  setIsError: (on: boolean) => void;
  /** Brings the provider's refusal, in JSON, to the pages. */
  publishError: (refusal: string) => void;
  setPingEmail: (userName: string) => void;
  /** Of the single steps: the flow, its cookie, the phone and the secret. */
  single: { cookie: string; idwUUID: string; codeChallenge: string };
  FLOWID: string;
  clientId: string;
  setFLOWID: (id: string) => void;
  setMobileNumber: (target: string) => void;
  setTokens: (tokens: Partial<PingTokens>) => void;
  translate: ReturnType<typeof useLocalization>['translate'];
};
