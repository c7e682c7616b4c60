import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { useIsStillOpen } from './useIsStillOpen';

/**
 * `useIsStillOpen` for pages that can be left without being closed: going "back" to a route that is not in the stack
 * opens it on top, and the page stays mounted below.
 */
export function useIsStillInFront() {
  const isStillOpen = useIsStillOpen();
  const navigation = useContext(NavigationContext);
  return () => isStillOpen() && (navigation?.isFocused() ?? true);
}
