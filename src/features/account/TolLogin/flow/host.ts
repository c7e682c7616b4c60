import type { UserProfile } from '@/base/profile';
import type { useBiometrics } from '@/state/BiometricsProvider';
import type { useLocalization } from '@/state/LocalizationProvider';
import type { PingFlowState, PingTokens } from './pingFlow';

type Biometrics = ReturnType<typeof useBiometrics>;

/** The app state and callbacks that a flow uses, captured when it is called. */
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
  /** The holder type from the registration that led to this session, if any. */
  policyHolderType: string;
  setProfile: (profile: null) => void;
  setLoading: (on: boolean) => void;
  /** Whether the user is still on the page that called the flow. */
  isInFront: () => boolean;
  setIsLoggedIn: (on: boolean) => void;
  setIsError: (on: boolean) => void;
  /** Passes the provider's error, in JSON, to the screens. */
  publishError: (refusal: string) => void;
  setPingEmail: (userName: string) => void;
  /** State of the single steps: the cookie, the device id and the code challenge. */
  single: { cookie: string; idwUUID: string; codeChallenge: string };
  FLOWID: string;
  clientId: string;
  setFLOWID: (id: string) => void;
  setMobileNumber: (target: string) => void;
  setTokens: (tokens: Partial<PingTokens>) => void;
  translate: ReturnType<typeof useLocalization>['translate'];
};
