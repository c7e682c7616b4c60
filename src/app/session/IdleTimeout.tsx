import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useLogin } from '@/features/account/TolLogin/LoginProvider';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';
import type { SecureKey } from '@/platform/storageKeys';
import { TouchArea } from '@/platform/TouchArea';
import { sessionQueue } from '@/services/sessionQueue';
import { useAuth } from '@/state/AuthProvider';
import { useTimeout } from '@/state/TimeoutProvider';
import { verdict } from './limits';

const TOUCH_COUNTS_MS = 1000;
const IDLE_LIMIT_MS = 900_000;
/** Constant touching never changes `active`, so the guard also runs at this interval. */
const RECHECK_MS = 10_000;

/** Ends a session that nobody uses, or that has lasted too long. */
export function IdleTimeout({ children }: { children: ReactNode }) {
  const { active, calling, setIsActive, setIsSessionTimeout, setIssuerValue, setIsRemindToReg } = useTimeout();
  const { logout } = useLogin();
  // A login that ends after the last touch must start the clock too.
  const isSignedIn = Boolean(useAuth().profile);
  const untilInactive = useRef<ReturnType<typeof setTimeout>>(undefined);
  const wasCalling = useRef(false);
  const isEnding = useRef(false);
  const [touchPeriod, setTouchPeriod] = useState(currentPeriod);

  function touched() {
    setIsActive(true);
    setTouchPeriod(currentPeriod());
    clearTimeout(untilInactive.current);
    untilInactive.current = setTimeout(() => setIsActive(false), TOUCH_COUNTS_MS);
  }

  const endSession = useEffectEvent(async () => {
    if (isEnding.current) return;
    isEnding.current = true;
    setIssuerValue((await read('@Issuer')) ?? '');
    await logout('logout', { always: true }).catch(() => {});
    // After the logout, which resets these flags.
    setIsRemindToReg(false);
    setIsSessionTimeout(true);
    isEnding.current = false;
  });

  const remind = useEffectEvent(() => setIsRemindToReg(true));

  useEffect(() => {
    touched();
    return () => clearTimeout(untilInactive.current);
  }, []);

  useEffect(() => {
    let idleLimit: ReturnType<typeof setTimeout> | undefined;
    let isOutdated = false;
    const hasHungUp = wasCalling.current && !calling;
    wasCalling.current = calling;

    async function guard() {
      if (hasHungUp) await storeIdleTime();
      const next = verdict(await storedTimes(), Date.now(), calling);
      if (next === 'end') return endSession();
      if (next === 'remind' && !isOutdated) remind();
      // Also stored on a touch: the next check counts from it, even if the app is backgrounded within that second.
      if (calling || !(await storeIdleTime()) || active || isOutdated) return;
      idleLimit = setTimeout(endSession, IDLE_LIMIT_MS);
    }
    guard().catch(() => {}); // a storage error does not end the session
    return () => {
      isOutdated = true;
      clearTimeout(idleLimit);
    };
  }, [active, calling, isSignedIn, touchPeriod]);

  return <TouchArea onTouch={touched}>{children}</TouchArea>;
}

const currentPeriod = () => Math.floor(Date.now() / RECHECK_MS);

const read = (key: SecureKey) => secureStore.get(key).catch(() => null);

async function storedTimes() {
  const [login = null, guestLogin = null, idle = null] = await Promise.all(
    (['@NORMALLOGIN', '@NONREGLOGIN', '@IDLETIMESTAMP'] as const).map(keyValueStore.get),
  );
  return { login, guestLogin, idle };
}

/** Returns false when nobody is signed in. */
async function storeIdleTime() {
  if (!(await read('@Token'))) return false;
  const { default: dayjs } = await import('dayjs'); // imported outside the queue, which blocks every request
  return sessionQueue(async () => {
    if (!(await read('@Token'))) return false;
    await keyValueStore.set('@IDLETIMESTAMP', dayjs().format());
    return true;
  });
}
