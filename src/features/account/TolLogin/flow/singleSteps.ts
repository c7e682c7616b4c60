// The steps of a login and of a recovery one at a time, for the developers' page.

import dayjs from 'dayjs';
import { emit } from '@/base/events';
import { logs } from '@/base/log';
import { deviceProfileId } from '@/platform/deviceProfile';
import { secureStore } from '@/platform/secureStore';
import type { SecureKey } from '@/platform/storageKeys';
import { keepSession } from '@/state/session';
import { type Audits, SINGLE_AUDITS } from './audits';
import { createCodeChallenge } from './codeChallenge';
import type { LoginHost } from './host';
import { jsonOf, type PingFlowResponse, type PingStart } from './pingFlow';
import { act, authorize, exchangeCode, type FlowAction, flowCookie, type PingAnswer } from './pingRequests';
import { messageOf, report } from './report';

/** The previous step's response, plus this step's input. */
type Given = PingFlowResponse & Partial<PingStart> & { pfCookie?: string };

const firstCookie = ({ setCookie }: PingAnswer) => setCookie.split(';')[0] ?? '';
const keep = (key: SecureKey, value: string) => void secureStore.set(key, value).catch(logs(`Not stored: ${key}`));

/** The cookie changes with every response. */
function accept({ single }: LoginHost, answer: PingAnswer, refusal: string) {
  if (!answer.ok || !answer.record) throw new Error(refusal);
  if (answer.pf !== undefined) single.cookie = flowCookie(single.idwUUID, answer.pf);
  return answer.record;
}

const send = ({ single }: LoginHost, flowId: string | undefined, action: FlowAction, body?: object) =>
  act(flowId, action, { cookie: single.cookie, headers: { idwUUID: single.idwUUID }, body });

const plainStep =
  (action: FlowAction, refusal: string) =>
  async (host: LoginHost, { id }: Given = {}) =>
    accept(host, await send(host, id, action), refusal);

export async function getFlowID(host: LoginHost, { remember = false } = {}) {
  const { single } = host;
  const idBefore = single.idwUUID;
  single.idwUUID = await deviceProfileId();
  single.codeChallenge = createCodeChallenge();
  const answer = await authorize(single.codeChallenge);
  const record = accept(host, answer, 'Get Flow ID Error');
  const pfCookie = firstCookie(answer);
  if (remember) keep('@cookie', pfCookie);
  single.cookie = `idwUUID=${idBefore}; ${pfCookie}`; // the new id counts from the next step on
  host.setFLOWID(record.id ?? '');
  return { ...record, pfCookie };
}

export async function passUserNamePwd(host: LoginHost, { id, username, password, pfCookie }: Given = {}) {
  const answer = await act(id, 'checkUsernamePassword', {
    cookie: `${pfCookie}; idwUUID=${host.single.idwUUID}`,
    body: { username, password, captchaResponse: 'Test' },
  });
  const record = accept(host, answer, 'Username/Password Fail');
  keep('@username', username ?? '');
  return record;
}

export const deviceProfile = plainStep('continueAuthentication', 'device profile fail step 3');
export const authRequired = plainStep('authenticate', 'authentication device fail step 4');
export const multiFactorComplete = plainStep('continueAuthentication', 'MFA Fail step 6');

export async function deviceSelection(host: LoginHost, { id, devices = [] }: Given = {}) {
  const device = devices.find(({ type, usable }) => type === 'SMS' && usable);
  if (!device) throw new Error('No devices for SMS OTP found');
  host.setMobileNumber(device.target);
  const answer = await send(host, id, 'selectDevice', { deviceRef: { id: device.id } });
  return accept(host, answer, `${answer.record?.code}:${answer.record?.userMessage}`);
}

export async function otpCheck(host: LoginHost, { id, otp }: Given = {}) {
  const answer = await send(host, id, 'checkOtp', { otp: String(otp) });
  return accept(host, answer, answer.text);
}

export async function exchangeAuthCode(host: LoginHost, { authorizeResponse }: Given = {}) {
  const { codeChallenge: verifier, cookie } = host.single;
  const answer = await exchangeCode({ code: authorizeResponse?.code, verifier, cookie, clientId: host.clientId });
  const record = accept(host, answer, 'exchange Auth Token fail step 8');
  await keepSession(record, 'PING', { '@NORMALLOGIN': dayjs().format() });
  keep('@cookie', cookie);
  host.setTokens(record);
  host.setIsLoggedIn(true);
  emit('refreshProfile');
  return record;
}

/** Reports the outcome to the audit log; the caller gets a result only on success. */
async function audited(audits: Audits, send: () => Promise<PingAnswer>) {
  try {
    const { ok, record, text } = await send();
    report(ok ? audits.done : audits.refused, {}, jsonOf(text));
    return ok ? record : undefined;
  } catch (failure) {
    report(audits.failed, {}, messageOf(failure));
    return undefined;
  }
}

export const passwordReset = (host: LoginHost, { newPassword }: Given = {}) =>
  audited(SINGLE_AUDITS.passwordReset, () =>
    send(host, host.FLOWID, 'checkPasswordReset', { newPassword: String(newPassword) }),
  );

/** Null when the provider rejects the request, undefined when there is no response. */
export const initiateAccountRecovery = ({ FLOWID, single: { cookie } }: LoginHost) =>
  act(FLOWID, 'initiateAccountRecovery', { cookie }).then(
    (answer) => (answer.ok ? { ...answer.record, pfCookie: firstCookie(answer) } : null),
    () => undefined,
  );

export const checkAccountRecoveryUsername = (host: LoginHost, { username = '', pfCookie }: Given = {}) =>
  audited(SINGLE_AUDITS.checkAccountRecoveryUsername, () =>
    act(host.FLOWID, 'checkAccountRecoveryUsername', {
      cookie: `${pfCookie}; idwUUID=${host.single.idwUUID}`,
      body: { username, captchaResponse: 'string' },
    }),
  );
