import type { AxiosRequestConfig } from 'axios';
import type { Dispatch } from 'react';
import { log } from '@/base/log';
import { responseOf } from '@/services/failure';
import { loginRequests } from '@/services/requests/olderAccount';
import { sessionStorage } from './tracker';
import { useReducerContext } from './useReducerContext';

export const STORE_NAME = 'Login';

type LoginState = { token?: string; profile?: object; isLoggingIn?: boolean; errorMsg?: string };
type Action = { type: string; params?: { token?: string; status?: unknown; profile?: object } };

export const createRequestAction = (base: string) => ({
  REQUEST: `${base}_request`,
  SUCCESS: `${base}_success`,
  FAIL: `${base}_fail`,
});

export const authAction = Object.freeze({
  GENERATETOKEN: createRequestAction('generateToken'),
  VALIDATETOKEN: createRequestAction('validateToken'),
  LOGIN: createRequestAction('login'),
  GENERATEOTP: createRequestAction('generateOTP'),
  LOAD_PROFILE: createRequestAction('loadProfile'),
});
const { GENERATETOKEN, VALIDATETOKEN, LOGIN, GENERATEOTP, LOAD_PROFILE } = authAction;

/** What an action changes beside the error message. */
const changes: Record<string, (params: Action['params']) => LoginState> = {
  [GENERATEOTP.REQUEST]: () => ({}),
  [GENERATEOTP.SUCCESS]: () => ({}),
  [GENERATEOTP.FAIL]: () => ({}),
  [LOAD_PROFILE.REQUEST]: () => ({}),
  [LOAD_PROFILE.SUCCESS]: (params) => ({ profile: params?.profile }),
  [LOAD_PROFILE.FAIL]: () => ({}),
};
for (const { REQUEST, SUCCESS, FAIL } of [GENERATETOKEN, LOGIN]) {
  changes[REQUEST] = () => ({ isLoggingIn: true });
  changes[SUCCESS] = (params) => ({ isLoggingIn: false, token: params?.token });
  changes[FAIL] = () => ({ isLoggingIn: false });
}

export function AuthReducer(state: LoginState, { type, params }: Action): LoginState {
  const change = Object.hasOwn(changes, type) ? changes[type] : undefined;
  return change ? { ...state, errorMsg: '', ...change(params) } : state;
}

type Step<Input> = {
  request: keyof typeof loginRequests;
  action: ReturnType<typeof createRequestAction>;
  body: (input: Input) => object;
  /** Reads the response body; without it a success changes nothing. */
  told?: (body: { token?: string; status?: unknown; data?: { Token?: string; user?: object } }) => Action['params'];
};

/** Never rejects: returns the server's error response, or undefined when there was none. */
const step =
  <Input>({ request, action, body, told }: Step<Input>) =>
  (dispatch: Dispatch<Action>) =>
  async (input: Input, options?: AxiosRequestConfig) => {
    dispatch({ type: action.REQUEST });
    try {
      const answer = await loginRequests[request](body(input), options);
      if (told) dispatch({ type: action.SUCCESS, params: told(answer.data.data ?? {}) });
      return answer;
    } catch (failure) {
      dispatch({ type: action.FAIL });
      const refusal = responseOf<unknown>(failure);
      if (!told) log('The token is not valid:', refusal?.status);
      return refusal;
    }
  };

type User = { userName: string };

/** The older login's requests and their results. */
// biome-ignore lint/correctness/useHookAtTopLevel: it builds a context, and is no hook
export const { Context, Provider } = useReducerContext({
  reducer: AuthReducer,
  initialState: { token: '', profile: {} } as LoginState,
  displayName: STORE_NAME,
  actions: {
    generateToken: step<{ username: string; password: string }>({
      request: 'generateToken',
      action: GENERATETOKEN,
      body: ({ username, password }) => ({ userName: username, password }),
      told: ({ token, status }) => ({ token, status }),
    }),
    validateToken: step<string>({
      request: 'validateToken',
      action: VALIDATETOKEN,
      body: (token) => ({ token }),
    }),
    login: step<User & { password: string }>({
      request: 'login',
      action: LOGIN,
      body: ({ userName, password }) => ({ userName, password }),
      told: ({ data, status }) => ({ token: data?.Token, status }),
    }),
    generateOtp: step<User>({
      request: 'generateOTP',
      action: GENERATEOTP,
      body: ({ userName }) => ({ userName }),
      told: ({ status }) => ({ status }),
    }),
    loadProfile: step<User>({
      request: 'loadProfile',
      action: LOAD_PROFILE,
      body: ({ userName }) => ({ mobileNumber: userName }),
      told: ({ data }) => ({ profile: data?.user }),
    }),
  },
});

/** What is stored under a key, as a record where it is one. */
export function getInitialState(key: string): unknown {
  const text = sessionStorage.getItem(key);
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
