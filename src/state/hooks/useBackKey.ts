import { NavigationContext, type NavigationProp, type ParamListBase, useIsFocused } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { onHardwareBack } from '@/platform/app';

type Page = NavigationProp<ParamListBase>;

/** Also for the pages that host a nested stack: swiping one of them away takes the whole stack with it. */
function setSwipe(page: Page | undefined, gestureEnabled: boolean) {
  if (page?.getState().type !== 'stack') return;
  page.setOptions({ gestureEnabled });
  setSwipe(page.getParent(), gestureEnabled);
}

/**
 * Takes the hardware back button while this page is in front. An iPhone's swipe would bypass `onBack` and is off
 * meanwhile, so the page needs a button that leads out.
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
