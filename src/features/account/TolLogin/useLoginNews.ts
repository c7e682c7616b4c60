import { useEffect, useState } from 'react';
import { getLoginBanner } from '@/services/requests/login';
import { getPromo, type PromoContent } from '@/services/requests/userActivity';
import { useCurrentRoutes } from '@/state/CurrentRoutesProvider';
import { isInStack } from '@/state/navigation';
import { isUpdateNeeded } from './updateCheck';

/** What the server has to say before a login. It is asked again with each page that comes into view. */
export function useLoginNews() {
  const { currentRoutes } = useCurrentRoutes();
  /** Null is none; until the first answer nothing is known. */
  const [banner, setBanner] = useState<string | null>();
  const [promo, setPromo] = useState<PromoContent>();
  const [isPromoOpen, setIsPromoOpen] = useState(false);
  const [isPromoDismissed, setIsPromoDismissed] = useState(false);
  const [isOutdated, setIsOutdated] = useState(false);

  useEffect(() => {
    let isOver = false;
    /** Late answers are dropped; without an answer everything stays as it is. */
    const follow = <Answer>(question: Promise<Answer>, use: (answer: Answer) => void, miss?: () => void) =>
      void question.then(
        (answer) => !isOver && use(answer),
        () => {
          console.log('The login page missed some news.');
          miss?.();
        },
      );

    // After a login this page lies below the home host, where nobody sees its picture.
    if (currentRoutes === 'loginScreen' || !isInStack('dashboard'))
      follow(
        getLoginBanner(),
        ({ data }) => setBanner(data.data.source || null),
        () => setBanner((known) => known ?? null), // no room is kept for a picture that may never come
      );
    follow(isUpdateNeeded(), setIsOutdated);
    // The first page of a start has no name yet.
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
    /** For as long as the login page lives. */
    dismissPromo() {
      setIsPromoOpen(false);
      setIsPromoDismissed(true);
    },
  };
}
