import { useEffect, useState } from 'react';
import { log } from '@/base/log';
import { getLoginBanner } from '@/services/requests/login';
import { getPromo, type PromoContent } from '@/services/requests/userActivity';
import { useCurrentRoutes } from '@/state/CurrentRoutesProvider';
import { isInStack } from '@/state/navigation';
import { isUpdateNeeded } from './updateCheck';

/** The server's notices before login, requested again on each route change. */
export function useLoginNews() {
  const { currentRoutes } = useCurrentRoutes();
  /** Null means no banner; undefined means no response yet. */
  const [banner, setBanner] = useState<string | null>();
  const [promo, setPromo] = useState<PromoContent>();
  const [isPromoOpen, setIsPromoOpen] = useState(false);
  const [isPromoDismissed, setIsPromoDismissed] = useState(false);
  const [isOutdated, setIsOutdated] = useState(false);

  useEffect(() => {
    let isOver = false;
    /** Late responses are ignored; without a response nothing changes. */
    const follow = <Answer>(question: Promise<Answer>, use: (answer: Answer) => void, miss?: () => void) =>
      void question.then(
        (answer) => !isOver && use(answer),
        () => {
          log('The login page missed some news.');
          miss?.();
        },
      );

    // After login this screen is below the dashboard, where its banner is not visible.
    if (currentRoutes === 'loginScreen' || !isInStack('dashboard'))
      follow(
        getLoginBanner(),
        ({ data }) => setBanner(data.data.source || null),
        () => setBanner((known) => known ?? null), // reserves no space for an image that may never load
      );
    follow(isUpdateNeeded(), setIsOutdated);
    // The first screen after launch has no route name yet.
    if (currentRoutes && currentRoutes !== 'loginScreen') setIsPromoOpen(false);
    else if (!isPromoDismissed)
      follow(getPromo('LOGIN'), ({ data }) => {
        if (!data.success || !data.data) return;
        setPromo(data.data);
        setIsPromoOpen(true);
      });
    return () => {
      isOver = true;
    };
  }, [currentRoutes, isPromoDismissed]);

  return {
    banner,
    isOutdated,
    promo,
    isPromoOpen,
    hidePromo: () => setIsPromoOpen(false),
    /** Lasts while the login screen is mounted. */
    dismissPromo() {
      setIsPromoOpen(false);
      setIsPromoDismissed(true);
    },
  };
}
