import { call } from './call';
import { askForTokens, type BasicGrantRequest, type SendOtpRequest } from './otp';
import { flag, oneOf, optional, type Read, record, required, text } from './readers';

const loginCheckResult = record({
  loginType: oneOf('USERNAME', 'POLICY_NUMBER'),
  /** Under maintenance. */
  lifeLineDown: flag,
  loginTypeErrorTitle: text,
  loginTypeErrorDescription: text,
});
export type LoginCheckResult = Read<typeof loginCheckResult>;
type LoginRequest = {
  id?: string;
  /** "YYYY-MM-DD" */
  dob?: string;
  /** Only for corporate policy holders. */
  employeeId?: string;
};

export const login = (body: LoginRequest = {}) =>
  call('POST', 'login', 'loginCustOff', {
    body,
    read: record({ data: record({ uuid: required(text), phoneNumber: text }) }),
  });

/** How the owner of an e-mail address or policy number signs in. */
export const loginCheck = ({ id }: { id?: string } = {}) =>
  call('GET', 'login', 'loginCustOff', { query: { id }, read: record({ data: loginCheckResult }) });

/** `source` is a PNG image as bare base64. */
export const getLoginBanner = () =>
  call('GET', 'loginBanner', 'getLoginBanner', { read: record({ data: record({ source: text }) }) });

/** Anything but false: the account is being deleted. */
export const accountDeletionCheck = ({ email }: { email?: string } = {}) =>
  call('GET', 'registration', 'deletionUserCheck', { query: { emailId: email } });

/** `success` false: this build must be updated. */
export const appVersionCheck = ({ type, version }: { type?: 'android' | 'ios'; version?: string } = {}) =>
  call('GET', 'appUpdateCheck', 'versionCheck', {
    query: { type, version },
    read: record({ success: optional(flag) }),
  });

export const sendOtp = (body: Partial<SendOtpRequest> = {}) => call('POST', 'otp', 'sendOtp', { body });

export const validateOtpLogin = (form: BasicGrantRequest = {}) => askForTokens(form);
