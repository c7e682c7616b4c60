import { useRef } from 'react';
import { useTimeout } from './useTimeout';

const SLID_IN_MS = 500;

/** For the field that takes the focus once its page has slid in: a keyboard that opens earlier makes the page stumble. */
export function useFirstFocus<Entry extends { focus: () => void }>(isWanted = true) {
  const entry = useRef<Entry>(null);
  useTimeout(() => entry.current?.focus(), isWanted ? SLID_IN_MS : null);
  return entry;
}
