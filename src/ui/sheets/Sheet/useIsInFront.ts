import { NavigationContext } from '@react-navigation/native';
import { useContext, useState, useSyncExternalStore } from 'react';
import { navigation } from '@/state/navigation';

const OWN = 'own';

/**
 * False while another page covers the one that shows something: a pressed notification has opened it, for example.
 * What a page shows while another is in front already, such as a survey, stays with that one. True beside all pages.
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
