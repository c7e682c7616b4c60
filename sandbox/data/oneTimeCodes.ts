import { resettable } from '../state';

export const CODE = '123456';
const CODES_SENT = 4;
const WRONG_CODES = 3;

/** Sent codes and wrong attempts, by the id that the code belongs to. */
const counts = resettable(() => new Map<string, { sent: number; wrong: number }>());

/** Returns whether a code is sent. */
export function sendCode({ uuid = '', isResend = false }: { uuid?: string; isResend?: boolean }) {
  const count = (isResend && counts.now.get(uuid)) || { sent: 0, wrong: 0 };
  counts.now.set(uuid, count);
  return ++count.sent <= CODES_SENT;
}

/** Returns true for a correct code, else the number of attempts left. */
export function checkCode({ uuid = '', otp }: { uuid?: string; otp?: string }, attempts = WRONG_CODES) {
  const count = counts.now.get(uuid);
  if (!count || count.wrong >= attempts) return 0;
  return otp === CODE || attempts - ++count.wrong;
}
