import { forSameUser } from '@/base/userChange';
import { config } from '@/config';
import { clearAllCookies, flowFetch, setCookieOf } from '@/platform/flowCookies';
import type { FlowRequest } from '@/platform/flowCookieTypes';
import { form, formType, revokeForm } from '@/services/requests/revocation';
import { type ProviderBody, parsed } from './pingFlow';

const { PING_URL } = config;

export type PingAnswer = {
  ok: boolean;
  text: string;
  /** Absent when the text is no JSON. */
  record?: ProviderBody;
  setCookie: string;
  /** The cookie that the next step sends; it changes with every response, including errors. */
  pf?: string;
};

const send = (path: string, request?: FlowRequest) => forSameUser(flowFetch(PING_URL + path, request));

async function ask(path: string, request?: FlowRequest): Promise<PingAnswer> {
  await clearAllCookies();
  const answer = await send(path, request);
  const text = await answer.text();
  const setCookie = setCookieOf(answer);
  return { ok: answer.ok, text, record: parsed(text), setCookie, pf: /PF=([^;]*)/.exec(setCookie)?.[1] };
}

export const flowCookie = (idwUUID: string | undefined, pf: string) => `idwUUID=${idwUUID}; PF=${pf}`;

/** Opens a flow. The provider compares these values as text, so they go out as they are. */
export const authorize = (codeChallenge: string) =>
  ask(
    `/as/authorization.oauth2?response_type=code&client_id=${config.PING_CLIENT_ID}&redirect_uri=${PING_URL}/pf-ws/authn/explorer&scope=openid&response_mode=pi.flow&resource=${config.PING_RESOURCE}&code_challenge=${codeChallenge}`,
  );

export type FlowAction =
  | 'checkUsernamePassword'
  | 'continueAuthentication'
  | 'authenticate'
  | 'selectDevice'
  | 'checkOtp'
  | 'initiateAccountRecovery'
  | 'checkAccountRecoveryUsername'
  | 'checkPasswordReset';

export const act = (
  flowId: string | undefined,
  action: FlowAction,
  { cookie, body, headers }: { cookie?: string; body?: object; headers?: Record<string, string> } = {},
) =>
  ask(`/pf-ws/authn/flows/${encodeURIComponent(flowId ?? '')}?action=${action}`, {
    method: 'POST',
    headers: { 'X-XSRF-Header': 'test', 'Content-Type': 'application/json', ...headers },
    cookie,
    body: body && JSON.stringify(body),
  });

type Exchange = { code?: string; verifier?: string; cookie?: string; clientId?: string };

export const exchangeCode = ({ code = '', verifier, cookie, clientId = config.PING_CLIENT_ID }: Exchange) =>
  ask(`/as/token.oauth2?code_verifier=${verifier}`, {
    method: 'POST',
    headers: formType,
    cookie,
    body: form({ grant_type: 'authorization_code', code, client_id: clientId }),
  });

export const revokeAtProvider = (refreshToken: string) =>
  send(
    '/as/revoke_token.oauth2',
    revokeForm(refreshToken, {
      Authorization: `Basic ${btoa(`${config.PING_CLIENT_ID}:`)}`,
      'X-XSRF-Header': 'PingFederate',
    }),
  );
