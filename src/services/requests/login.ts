import { call } from './call';
import { askForTokens, type BasicGrantRequest, type SendOtpRequest } from './otp';

export type LoginCheckResult = {
  loginType: 'USERNAME' | 'POLICY_NUMBER';
  /** Under maintenance. */
  lifeLineDown?: boolean;
  loginTypeErrorTitle?: string;
  loginTypeErrorDescription?: string;
};
type LoginRequest = {
  id?: string;
  /** "YYYY-MM-DD" */
  dob?: string;
  /** Of corporate policy holders. */
  employeeId?: string;
};

export const login = (body: LoginRequest = {}) =>
  call<{ data: { uuid: string; phoneNumber: string } }>('POST', 'login', 'loginCustOff', { body });

/** How the owner of an e-mail address or policy number signs in. */
export const loginCheck = ({ id }: { id?: string } = {}) =>
  call<{ data: LoginCheckResult }>('GET', 'login', 'loginCustOff', { query: { id } });

/** `source` is a PNG picture as bare base64. */
export const getLoginBanner = () => call<{ data?: { source?: string } | null }>('GET', 'loginBanner', 'getLoginBanner');

/** Anything but false: the account is being deleted. */
export const accountDeletionCheck = ({ email }: { email?: string } = {}) =>
  call<unknown>('GET', 'registration', 'deletionUserCheck', { query: { emailId: email } });

/** `success` false: this build must be updated. */
export const appVersionCheck = ({ type, version }: { type?: 'android' | 'ios'; version?: string } = {}) =>
  call<{ success: boolean }>('GET', 'appUpdateCheck', 'versionCheck', { query: { type, version } });

export const sendOtp = (body: Partial<SendOtpRequest> = {}) => call('POST', 'otp', 'sendOtp', { body });

export const validateOtpLogin = (form: BasicGrantRequest = {}) => askForTokens(form);
