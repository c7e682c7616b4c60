import { NavigationContext } from '@react-navigation/native';
import { useContext, useState, useSyncExternalStore } from 'react';
import { navigation } from '@/state/navigation';

const OWN = 'own';

/**
 * False while another screen covers the caller's, for example one opened by a tapped notification.
 * A sheet opened from an already covered screen, such as a survey, stays with the top one. True outside the navigator.
 */
export function useIsInFront(isVisible: boolean) {
  const page = useContext(NavigationContext);
  const inFront = useSyncExternalStore(
    (onChange) => (page ? navigation.addListener('state', onChange) : () => {}),
    () => (isVisible && page ? (page.isFocused() ? OWN : navigation.getCurrentRoute()?.key) : undefined),
  );
  const [openedOn, setOpenedOn] = useState(inFront);
  if (!inFront !== !openedOn) setOpenedOn(inFront);
  return inFront === OWN || inFront === openedOn;
}
