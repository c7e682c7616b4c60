import { useEffect, useEffectEvent, useRef } from 'react';

/** Runs the newest callback once after a delay; without a delay it waits. */
export function useTimeout(callback: () => void, delayMs?: number | null) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const run = useEffectEvent(callback);
  useEffect(() => {
    if (typeof delayMs !== 'number') return;
    timer.current = setTimeout(run, delayMs);
    return () => clearTimeout(timer.current);
  }, [delayMs]);
  return timer;
}
