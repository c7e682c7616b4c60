/*
 * Delays only the hiding: content is present as soon as it is wanted, and goes when a timer of the
 * exit's length fires.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { IN_MS, OUT_MS } from './appearTypes';

/** Keeps hidden content mounted until its exit animation has ended. */
export function usePresence(isVisible: boolean, onArrive?: () => void) {
  const [isPresent, setIsPresent] = useState(isVisible);
  // Set while rendering, so that no frame is committed without the content.
  if (isVisible && !isPresent) setIsPresent(true);

  // Reads the latest `onArrive`, so a new callback doesn't restart the timer.
  const settle = useEffectEvent(() => (isVisible ? onArrive?.() : setIsPresent(false)));
  useEffect(() => {
    const timer = setTimeout(() => settle(), isVisible ? IN_MS : OUT_MS);
    return () => clearTimeout(timer);
  }, [isVisible]);

  return isPresent;
}
