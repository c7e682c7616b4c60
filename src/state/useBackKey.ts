import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onHardwareBack } from '../platform/app';

/** The phone's back key, while this page is in front. */
export function useBackKey(onBack: () => void) {
  const isFocused = useIsFocused();
  const back = useEffectEvent(onBack);
  useEffect(() => {
    if (!isFocused) return;
    return onHardwareBack(() => {
      back();
      return true;
    });
  }, [isFocused]);
}
