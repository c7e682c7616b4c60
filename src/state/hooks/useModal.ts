/*
 * Holds one visibility flag, false at first, which `toggle` flips.
 */
import { useState } from 'react';

export function useModal() {
  const [isShowing, setIsShowing] = useState(false);
  return { isShowing, toggle: () => setIsShowing(!isShowing) };
}
