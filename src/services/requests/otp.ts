import { forSameUser } from '@/base/userChange';
import { getUrl } from '../endpoints';
import { basicCredentials } from '../httpClient';
import { call } from './call';
import { type Read, record, required, text } from './readers';

export type SendOtpRequest = {
  uuid?: string;
  type: 'REGISTRATION' | 'LOGIN' | 'DOCUMENTDELIVERY';
  isResend?: boolean;
  /** For the receipt of a policy document. */
  policyNumber?: string;
};
export type ValidateOtpRequest = {
  uuid?: string;
  otp: string;
  otpType: 'REGISTRATION' | 'DOCUMENTDELIVERY';
  /** When a policy is added. */
  profileUuid?: string;
  /** For the receipt of a policy document. */
  policyNumber?: string;
};
export type BasicGrantRequest = { grant_type?: 'basic'; uuid?: string; otp?: string };

const tokenResponse = record({ access_token: required(text), refresh_token: required(text) });
export type TokenResponse = Read<typeof tokenResponse>;

/** Fails when the token service's response lacks a token, or is no JSON. */
export const readTokens = async (response: Response) => tokenResponse.read(await response.json());

export const sendOtp = (body: Partial<SendOtpRequest> = {}) => call('POST', 'otp', 'sendOtp', { body });

export const validateOtp = (body: Partial<ValidateOtpRequest> = {}) => call('POST', 'otp', 'validateOtp', { body });

const encoded = (form: object) =>
  Object.entries(form)
    .filter(([, value]) => value !== undefined)
    .map((pair) => pair.map((part) => encodeURIComponent(String(part))).join('='))
    .join('&');

/** Calls the app's own token service without the session. It resolves for any HTTP status. */
export const askForTokens = (form: BasicGrantRequest, headers: Record<string, string> = {}) =>
  forSameUser(
    fetch(getUrl('login', 'loginValidateOtp'), {
      method: 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded', ...headers },
      body: encoded(form),
    }),
  );

/** The raw response, whose body is a `TokenResponse` when it is `ok`. */
export const authToken = (form: BasicGrantRequest = {}) => askForTokens(form, { Authorization: basicCredentials() });

/** The raw response for a correct code, else the error body: its `error` distinguishes a wrong code from too many attempts. */
export async function validateOtpLogin(form: BasicGrantRequest = {}): Promise<Response | { error: string }> {
  const answer = await authToken(form);
  return answer.ok ? answer : record({ error: text }).read(await answer.json());
}
