// The older security and registration services. They know no session of the gateway.
import type { AxiosRequestConfig } from 'axios';
import { config } from '@/config';
import { getData, postData, requestAPI } from '../httpClient';

/** A value of an earlier response, which goes back as it came. */
export type Echoed = string | number | null | undefined;
type Transaction = { transactionId?: Echoed };
type Person = { isCustomer?: boolean; policyNumber?: Echoed; mobileNumber?: Echoed; name?: Echoed };
type Code = Transaction & { userEnteredOTP: string };

/**
 * Both bases are fixed when the module loads, so a later change of `config.API_URL` does not reach
 * the addresses built on them. The default options of `post` below read it anew at each call.
 */
const security = `${config.API_URL}/security`;
const registration = `${config.API_URL}/registration/v1`;

/**
 * With an `API_URL` of "/api" this is "/api/security/forgot-password/verify-account".
 */
export const API_URL_FORGOTPASSWORD_VERIFY = `${security}/forgot-password/verify-account`;
export const API_URL_FORGOTPASSWORD_VERIFYOTP = `${security}/forgot-password/verify-otp`;
export const API_URL_FORGOTPASSWORD_SAVE = `${security}/forgot-password/save`;
export const API_URL_VERIFY = `${registration}/users/verify`;
export const API_URL_REGISTER = `${registration}/users/register`;

/**
 * The header comes from the argument alone, so the caller decides which token goes out:
 * `endSession` hands over the refresh token, `getAccount` the token it was given.
 */
const bearer = (token: string | null) => ({ headers: { Authorization: `Bearer ${token}` } });

export const authenticate = (body: { userName: string; password: string }) =>
  postData(`${security}/authenticate`, body);

/**
 * The code travels as `otp` here, but as `userEnteredOTP` when a reset or a registration is
 * confirmed, so the bodies are not interchangeable.
 */
export const verifyLoginCode = (body: Transaction & { otp: string }) => postData(`${security}/verify-otp`, body);

export const getAccount = (token: string) => getData(`${security}/authenticated/profile`, bearer(token));

/**
 * The empty object holds the place of the body. Without it the options with the header would be
 * sent as the body.
 */
export const endSession = (refreshToken: string | null) => postData(`${security}/smlogout`, {}, bearer(refreshToken));

/** Also sends a code, each time. */
export const verifyAccountForReset = (body: Person) => postData(API_URL_FORGOTPASSWORD_VERIFY, body);

export const verifyResetCode = (body: Code) => postData(API_URL_FORGOTPASSWORD_VERIFYOTP, body);

export const saveResetPassword = (
  body: Person & Transaction & { userName: Echoed; newPassword: string; confirmPassword: string },
) => postData(API_URL_FORGOTPASSWORD_SAVE, body);

export const verifyNewUser = (body: Person) => postData(API_URL_VERIFY, body);

export const verifyRegistrationCode = (body: Person & Code) => postData(`${registration}/verify-otp`, body);

export const registerUser = (body: Person & Transaction & { userName: Echoed; password: string }) =>
  postData(API_URL_REGISTER, body);

/** Paths are relative to the gateway unless the caller's options say otherwise. */
const post =
  (path: string) =>
  (body: object, options: AxiosRequestConfig = { baseURL: config.API_URL }) =>
    requestAPI(path, body, options);

/**
 * Each entry takes a body and, if need be, options. Given options replace the default as a whole,
 * so a caller who passes `{ timeout: 5000 }` must add the `baseURL` too.
 */
export const loginRequests = {
  generateToken: post('user'),
  validateToken: post('validateToken'),
  login: post('authenticate'),
  generateOTP: post('generateOtp'),
  loadProfile: post('/user/search'),
};
