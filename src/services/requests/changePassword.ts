import { log } from '@/base/log';
import { config } from '@/config';
import { responseOf } from '../failure';
import { axiosPrivate, postData } from '../httpClient';

/** The older security service, which does not use the gateway's session. */
export const API_CHANGEPASSWORD = `${config.API_URL}/security/change-password/save`;
export const API_VERIFY_USER = `${config.API_URL}/security/change-password/verify`;

/** Resolves to undefined when the password was not changed. */
export async function changePasswordReqApi(body: unknown, options?: Parameters<typeof postData>[2]) {
  try {
    const answer = await postData(API_CHANGEPASSWORD, body, options);
    if (answer.status === 200) return answer.data;
    log('The password was not changed:', answer.status);
  } catch (failure) {
    log('The password was not changed:', responseOf(failure)?.status); // the failure itself holds the passwords
  }
  return undefined;
}

type OldPassword = { mobileNumber?: string | null; oldPassword?: string };

export const verifyOldPassword = (body: OldPassword) => axiosPrivate.post(API_VERIFY_USER, body);

/** As the signed-in user; a failure reaches the caller. */
export const saveChangedPassword = (body: OldPassword & { newPassword: string; confirmPassword: string }) =>
  axiosPrivate.post(API_CHANGEPASSWORD, body);
