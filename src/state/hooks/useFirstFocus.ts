import { useRef } from 'react';
import { useTimeout } from './useTimeout';

const SLID_IN_MS = 500;

/** Focuses a field after the screen transition: opening the keyboard earlier makes the animation stutter. */
export function useFirstFocus<Entry extends { focus: () => void }>(isWanted = true) {
  const entry = useRef<Entry>(null);
  useTimeout(() => entry.current?.focus(), isWanted ? SLID_IN_MS : null);
  return entry;
}
