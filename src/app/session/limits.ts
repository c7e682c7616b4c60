const MINUTE_MS = 60_000;

/** The stored times of the login and of the last activity. */
export type StoredTimes = { login: string | null; guestLogin: string | null; idle: string | null };

const isOlder = (time: string | null, minutes: number, now: number) =>
  Boolean(time) && now - Date.parse(time as string) > minutes * MINUTE_MS;

/** A user without an account is reminded before the session ends. A doctor's call does not count as idle time. */
export function verdict({ login, guestLogin, idle }: StoredTimes, now: number, isCalling: boolean) {
  if (isOlder(login, 480, now)) return 'end';
  if (isOlder(guestLogin, 475, now)) return 'remind';
  return !isCalling && isOlder(idle, 15, now) ? 'end' : 'go on';
}
