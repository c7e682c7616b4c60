import { useEffect, useEffectEvent, useRef } from 'react';

type Schedule = {
  /** The number of facts to cycle through. */
  count: number;
  /** Whether there are products, once that is known. */
  hasProducts: boolean | undefined;
  showNext: () => void;
  showAll: () => void;
  openResults: () => void;
};

/**
 * The loader's timing. It restarts when more facts arrive and when the products have
 * loaded. The results open only once, even if the user navigates back from them.
 */
export function useLoaderSchedule({ count, hasProducts, ...actions }: Schedule) {
  const isOver = useRef(false);
  const showNext = useEffectEvent(actions.showNext);
  const finish = useEffectEvent(() => {
    if (isOver.current) return;
    isOver.current = true;
    actions.openResults();
  });
  const decide = useEffectEvent(() => (hasProducts ? finish() : actions.showAll()));

  useEffect(() => {
    const turns = setInterval(showNext, 1500);
    const timers = [setTimeout(decide, 3000), setTimeout(finish, 6000)];
    return () => {
      clearInterval(turns);
      timers.forEach(clearTimeout);
    };
  }, [count, hasProducts]);
}
