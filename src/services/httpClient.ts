import axios, { AxiosError, type AxiosRequestConfig, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { getCurrentRouteName } from '@/base/routeState';
import { forSameUser, watchUser } from '@/base/userChange';
import { config } from '@/config';
import { device } from '@/platform/device';
import { secureStore } from '@/platform/secureStore';
import type { SecureKey } from '@/platform/storageKeys';
import { optional, type Read, record, required, text } from './requests/readers';
import { sessionQueue } from './sessionQueue';

type Replayable = InternalAxiosRequestConfig & { isRetried?: boolean; isSameUser?: () => boolean };

/** The client of the gateway and the policy service: it adds the session headers and renews an expired session once. */
export const axiosPrivate = axios.create();

const stored = (key: SecureKey) => secureStore.get(key).catch(() => null);

const consumerInfo = () =>
  JSON.stringify({
    routes: getCurrentRouteName(),
    os: device.os,
    buildVersion: device.buildNumber,
    sdkVersion: device.osVersion,
    brand: device.brand,
    useModel: device.model,
    userVersion: device.osVersion,
  });

axiosPrivate.interceptors.request.use(async (request: Replayable) => {
  const isSameUser = request.isSameUser ?? watchUser();
  // Queued, because halfway through a login or logout the storage holds the wrong token, or none.
  const [token, issuer] = await sessionQueue(() => Promise.all([stored('@Token'), stored('@Issuer')]));
  await dropForEarlierUser({ ...request, isSameUser });
  if (token && issuer) {
    request.isSameUser = isSameUser;
    request.headers.set('Authorization', `Bearer ${token}`);
    request.headers.set('X-Bearer-Issuer', issuer);
  }
  request.headers.set('Consumer-Info', consumerInfo());
  return request;
});

/**
 * After a login or logout, a request of the previous user never settles: even a failure would show a toast to the next
 * user, or trigger a further request with their token.
 */
async function dropForEarlierUser(request: Replayable | undefined) {
  if (request?.isSameUser?.() === false) await new Promise(() => {});
}

/** A Wi-Fi portal responds to every request with its own page and status 200. The server was not reached. */
function refuseWebPage(response: AxiosResponse) {
  if (typeof response.data === 'string' && /^\s*<(?!\?xml)/.test(response.data))
    throw new AxiosError('A web page came in place of the response', AxiosError.ERR_NETWORK);
  return response;
}

async function accept(response: AxiosResponse) {
  await dropForEarlierUser(response.config);
  return refuseWebPage(response);
}

axiosPrivate.interceptors.response.use(accept, async (failure: AxiosError) => {
  const request = failure.config as Replayable | undefined;
  await dropForEarlierUser(request);
  if (failure.response?.status !== 401 || !request || request.isRetried) throw failure;
  request.isRetried = true;
  const refreshToken = await stored('@RefreshToken');
  const tokens = await renewedTokens(refreshToken).catch(() => undefined);
  const isSignedIn = await sessionQueue(async () => {
    if (!(await isSameSession(refreshToken))) return false;
    if (tokens) await keep(tokens);
    return true;
  });
  await dropForEarlierUser(request);
  if (!isSignedIn) throw failure; // logged out meanwhile: nothing is stored or replayed
  if (tokens) request.headers.set('Authorization', `Bearer ${tokens.access_token}`);
  return axiosPrivate.request(request);
});

const renewal = record({ access_token: required(text), refresh_token: optional(text) });
type Tokens = Read<typeof renewal>;

/** The app's client credentials for its token service. */
export const basicCredentials = () => `Basic ${btoa(`${config.CUSTOM_AUTH_USERNAME}:${config.CUSTOM_AUTH_PASSWORD}`)}`;

async function renewedTokens(refreshToken: string | null): Promise<Tokens> {
  const ping = (await stored('@Issuer')) === 'PING';
  const form = new URLSearchParams({ grant_type: 'refresh_token', refresh_token: refreshToken ?? '' });
  if (ping) form.append('client_id', config.PING_CLIENT_ID);
  const { data } = await axios.post(
    ping ? `${config.PING_URL}/as/token.oauth2` : `${config.API_URL}/auth/oauth2/token`,
    form.toString(),
    {
      headers: {
        'Content-Type': 'application/x-www-form-urlencoded',
        ...(!ping && { Authorization: basicCredentials() }),
      },
    },
  );
  const tokens = renewal.read(data);
  // The identity provider's refresh token stays as it was.
  return ping ? { access_token: tokens.access_token } : tokens;
}

/** Requests that get a 401 at the same time renew one after the other; this is the latest refresh token among them. */
let renewed: string | undefined;

async function isSameSession(refreshToken: string | null) {
  const current = await stored('@RefreshToken');
  return current === refreshToken || (current !== null && current === renewed);
}

async function keep({ access_token, refresh_token }: Tokens) {
  renewed = refresh_token ?? renewed;
  await Promise.all([
    secureStore.set('@Token', access_token),
    refresh_token && secureStore.set('@RefreshToken', refresh_token),
  ]);
}

export const getData = (url: string, options?: AxiosRequestConfig) =>
  forSameUser(axios.get(url, options)).then(refuseWebPage);
export const postData = (url: string, body?: unknown, options?: AxiosRequestConfig) =>
  forSameUser(axios.post(url, body, options)).then(refuseWebPage);

/** Sends a request without the session. The whole response is returned under `data`. */
export const requestAPI = async (url: string, body?: unknown, options?: AxiosRequestConfig, post = true) => ({
  data: await (post ? postData(url, body, options) : getData(url, options)),
});
