import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { onUserChange } from '@/base/userChange';
import { config } from '@/config';
import { secureStore } from '@/platform/secureStore';
import { useAuth } from '@/state/AuthProvider';
import { useBiometrics } from '@/state/BiometricsProvider';
import { useIsStillInFront } from '@/state/hooks/useIsStillInFront';
import { useUserState } from '@/state/hooks/useUserState';
import { useSetLoading } from '@/state/LoaderProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { useRegistration } from '@/state/RegistrationProvider';
import { mergeInto } from './flow/flowMemory';
import type { LoginHost } from './flow/host';
import type { FlowName, PingFlowContext, PingFlowState, PingTokens, Turn } from './flow/pingFlow';

export type LoginContextValue = { username: string; password: string; otp: string };
const emptyLogin: LoginContextValue = { username: '', password: '', otp: '' };

const emptyParams = {
  flowId: '',
  baseUrl: config.PING_URL,
  client_id: config.PING_CLIENT_ID,
  status: '',
  code_challenge: '',
  access_token: '',
  refresh_token: '',
  id_token: '',
  token_type: '',
};

type SingleSteps = typeof import('./flow/singleSteps');
/** A step as the pages call it. */
type Bound<Step> = Step extends (host: LoginHost, ...given: infer Given) => infer Result
  ? (...given: Given) => Result | Promise<undefined>
  : never;
type Steps = { [Name in keyof SingleSteps]: Bound<SingleSteps[Name]> };

const STEPS: (keyof SingleSteps)[] = [
  'getFlowID',
  'passUserNamePwd',
  'deviceProfile',
  'authRequired',
  'deviceSelection',
  'otpCheck',
  'multiFactorComplete',
  'exchangeAuthCode',
  'passwordReset',
  'initiateAccountRecovery',
  'checkAccountRecoveryUsername',
];
const steps = (run: (name: keyof SingleSteps, given: unknown[]) => Promise<unknown>) =>
  Object.fromEntries(STEPS.map((name) => [name, (...given: unknown[]) => run(name, given)])) as Steps;

const nothing = async () => undefined;
const emptyMemory = () => ({ memory: {}, single: { cookie: '', idwUUID: '', codeChallenge: '' } });

type Caller = Pick<LoginHost, 'setLoading' | 'isInFront'>;
/** Starts with a user name, or continues from a record and its context. Never rejects: see `usePingError`. */
type Flow = (record?: Turn['record'], context?: PingFlowContext, caller?: Caller) => Promise<void>;

const LoginContext = createContext({
  loginPingFlow: nothing as Flow,
  forgotPasswordPingFlow: nothing as Flow,
  delectPingFlow: nothing as Flow,
  biometricFlow: nothing as Flow,
  loginData: emptyLogin,
  setloginData: (_record: LoginContextValue) => {},
  /** True for one render after each error from the identity provider. */
  isError: false,
  setIsError: (_on: boolean) => {},
  /** Merges into the memory that all flows share. */
  setTrigger: (_patch?: PingFlowState) => {},
  /** The last error, a `PingError` in JSON. */
  errorMessage: '',
  mobileNumber: '',
  /** The user name of the last recovery. */
  pingEmail: '',
  FLOWID: '',
  isLoggedIn: false,
  token: undefined as string | undefined,
  refreshToken: undefined as string | undefined,
  getPingParams: (): string => '',
  setPingParams: (_params: typeof emptyParams) => {},
  ...steps(nothing),
  /** Does nothing: the HTTP client renews tokens. */
  exchangeRefreshToken: nothing,
  /** "logout" and "accountDeletion" each end on their own screen. With `always` the local session is removed first. */
  logout: nothing as (mode?: 'logout' | 'accountDeletion', options?: { always?: boolean }) => Promise<void>,
  customAuthLoginSet: () => {},
  /** Navigates to the onboarding questions or the home tab, passing the parameters on. */
  navigateToPostLoginPage: nothing as (params?: Partial<PingTokens>) => Promise<void>,
});

/** The flows are bound to the calling screen: leaving it stops them and hides its loader. */
export function useLogin() {
  const login = useContext(LoginContext);
  const setLoading = useSetLoading();
  const isInFront = useIsStillInFront();
  const bound =
    (flow: Flow): Flow =>
    (record, context) =>
      flow(record, context, { setLoading, isInFront });
  return {
    ...login,
    loginPingFlow: bound(login.loginPingFlow),
    forgotPasswordPingFlow: bound(login.forgotPasswordPingFlow),
    delectPingFlow: bound(login.delectPingFlow),
    biometricFlow: bound(login.biometricFlow),
  };
}

async function start(name: FlowName, host: LoginHost, record?: Turn['record'], context?: PingFlowContext) {
  host.setLoading(true);
  try {
    await (await import('./flow/runFlow')).runFlow(name, host, record, context);
  } catch {
    host.setLoading(false); // a browser without a connection cannot load the flows
  }
}

/** Everything that talks to the issuers loads with the first login. */
export function LoginProvider({ children }: { children: ReactNode }) {
  const setLoading = useSetLoading();
  const { profile, setProfile } = useAuth();
  const { translate } = useLocalization();
  const { policyHolderType } = useRegistration().regData;
  const biometrics = useBiometrics();
  const [loginData, setloginData] = useUserState(emptyLogin);
  const [params, setPingParams] = useUserState(emptyParams);
  const [isError, setIsError] = useState(false);
  const [errorMessage, setErrorMessage] = useUserState('');
  const [mobileNumber, setMobileNumber] = useUserState('');
  const [pingEmail, setPingEmail] = useUserState('');
  const [FLOWID, setFLOWID] = useUserState('');
  const [isLoggedIn, setIsLoggedIn] = useUserState(false);
  const [tokens, setTokens] = useUserState<Partial<PingTokens>>({});
  const [kept, setKept] = useState(emptyMemory);
  useEffect(() => onUserChange(() => setKept(emptyMemory)), []);

  useEffect(() => {
    Promise.all([secureStore.get('@Token'), secureStore.get('@RefreshToken')]).then(
      ([access_token, refresh_token]) => {
        if (!access_token) return;
        setTokens({ access_token, refresh_token: refresh_token ?? undefined });
        setIsLoggedIn(true);
      },
      () => {}, // a storage error leaves the user signed out
    );
  }, []);

  // Reset after the render: set and cleared in one batch, the flag would never reach the screens.
  useEffect(() => {
    if (isError) setIsError(false);
  }, [isError]);

  const host: LoginHost = {
    ...biometrics,
    ...kept,
    profile,
    setProfile,
    policyHolderType,
    translate,
    setLoading,
    isInFront: () => true,
    setIsLoggedIn,
    setTokens,
    setIsError,
    publishError(refusal) {
      setErrorMessage(refusal);
      setIsError(true);
    },
    setPingEmail,
    setMobileNumber,
    FLOWID,
    setFLOWID,
    clientId: params.client_id,
  };

  const flow =
    (name: FlowName): Flow =>
    (record, context, caller) =>
      start(name, { ...host, ...caller }, record, context);

  return (
    <LoginContext
      value={{
        loginPingFlow: flow('login'),
        forgotPasswordPingFlow: flow('recovery'),
        delectPingFlow: flow('deletion'),
        biometricFlow: flow('biometric'),
        loginData,
        setloginData,
        isError,
        setIsError,
        setTrigger: (patch) => mergeInto(kept.memory, patch),
        errorMessage,
        mobileNumber,
        pingEmail,
        FLOWID,
        isLoggedIn,
        token: tokens.access_token,
        refreshToken: tokens.refresh_token,
        getPingParams: () => JSON.stringify(params),
        setPingParams,
        ...steps(async (name, given) => {
          const step = (await import('./flow/singleSteps'))[name] as (host: LoginHost, ...given: unknown[]) => unknown;
          return step(host, ...given);
        }),
        exchangeRefreshToken: nothing,
        logout: async (mode, options) => (await import('./flow/logout')).logout(host, mode, options),
        customAuthLoginSet: () => setIsLoggedIn(true),
        navigateToPostLoginPage: async (extra) =>
          (await import('./flow/postLoginRouting')).navigateToPostLoginPage(host, extra),
      }}
    >
      {children}
    </LoginContext>
  );
}
