import { resettable } from '../state';

export const CODE = '123456';
const CODES_SENT = 4;
const WRONG_CODES = 3;

/** What has been sent to whom and was answered wrongly, by the id that the code belongs to. */
const counts = resettable(() => new Map<string, { sent: number; wrong: number }>());

/** Whether a code goes out. */
export function sendCode({ uuid = '', isResend = false }: { uuid?: string; isResend?: boolean }) {
  const count = (isResend && counts.now.get(uuid)) || { sent: 0, wrong: 0 };
  counts.now.set(uuid, count);
  return ++count.sent <= CODES_SENT;
}

/** How many attempts are left after a wrong code; a right one answers true. */
export function checkCode({ uuid = '', otp }: { uuid?: string; otp?: string }, attempts = WRONG_CODES) {
  const count = counts.now.get(uuid);
  if (!count || count.wrong >= attempts) return 0;
  return otp === CODE || attempts - ++count.wrong;
}
