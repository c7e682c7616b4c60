import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { type TnpsFeature, useTnpsPopup } from '@/state/TnpsPopupProvider';

const DELAY_MS = 10_000;
/** By tab index. The third tab starts no prompt and does not cancel a pending one. */
const features: TnpsFeature[] = ['BASIC_INFO', 'PAYMENT_INFO'];

/** Asks for a rating some time after a tab has come into view, unless the user leaves it. */
export function useRatingPrompts(tab: number) {
  const { setTnpsPopup, showTnpsPopup } = useTnpsPopup();
  const isFocused = useIsFocused();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const follow = useEffectEvent(() => {
    showTnpsPopup(true);
    const feature = features[tab];
    if (isFocused && !feature) return;
    clearTimeout(timer.current);
    if (isFocused) timer.current = setTimeout(() => setTnpsPopup(feature ?? null), DELAY_MS);
  });
  useEffect(() => follow(), [tab, isFocused]);
  useEffect(() => () => clearTimeout(timer.current), []);
}
