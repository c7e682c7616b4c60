import { useEffect, useEffectEvent, useState } from 'react';

type Options = {
  /** Later values do not restart the countdown. */
  expiryTimestamp: Date;
  onExpire?: () => void;
};

const secondsUntil = (moment: number) => Math.max(0, Math.ceil((moment - Date.now()) / 1000));

/** Counts down by the clock, so it stays right after the phone has slept. */
export function useTimer({ expiryTimestamp, onExpire }: Options) {
  const [expiry] = useState(() => expiryTimestamp.getTime());
  const [left, setLeft] = useState(() => secondsUntil(expiry));
  const expire = useEffectEvent(() => onExpire?.());

  useEffect(() => {
    const ticking = setInterval(() => {
      const now = secondsUntil(expiry);
      setLeft(now);
      if (now > 0) return;
      clearInterval(ticking);
      expire();
    }, 1000);
    return () => clearInterval(ticking);
  }, [expiry]);

  return { minutes: Math.floor(left / 60), seconds: left % 60 };
}
