import { NavigationContext, type NavigationProp, type ParamListBase, useIsFocused } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { onHardwareBack } from '@/platform/app';

type Page = NavigationProp<ParamListBase>;

/** Also sets it on screens that host a nested stack: swiping one away closes the whole stack. */
function setSwipe(page: Page | undefined, gestureEnabled: boolean) {
  if (page?.getState().type !== 'stack') return;
  page.setOptions({ gestureEnabled });
  setSwipe(page.getParent(), gestureEnabled);
}

/**
 * Handles the hardware back button while this screen is focused. The iOS back swipe would bypass `onBack` and is off
 * meanwhile, so the screen needs its own back or close button.
 */
export function useBackKey(onBack: () => void) {
  const page = useContext(NavigationContext);
  const isFocused = useIsFocused();
  const back = useEffectEvent(onBack);
  useEffect(() => {
    if (!isFocused) return;
    setSwipe(page, false);
    const stop = onHardwareBack(() => {
      back();
      return true;
    });
    return () => {
      stop();
      setSwipe(page, true);
    };
  }, [isFocused, page]);
}
