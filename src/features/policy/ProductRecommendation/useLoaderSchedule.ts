import { useEffect, useEffectEvent, useRef } from 'react';

type Schedule = {
  /** How many facts take turns. */
  count: number;
  /** Whether there are products, once that is known. */
  hasProducts: boolean | undefined;
  showNext: () => void;
  showAll: () => void;
  openResults: () => void;
};

/**
 * When the loader shows what, and when it ends. It starts afresh when there is more to tell and when the products are
 * there. The results open once, also for somebody who comes back from them.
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
