/*
 * Cycles through facts about the user in a circle while the products load, then opens the results.
 * The schedule hook receives the number of facts and the state of the products, and acts through
 * three callbacks that advance the turn, lengthen the list of facts or open the results.
 */
import { useEffect, useState } from 'react';
import { getMyHealth } from '@/services/requests/homeDashboard';
import { getProducts } from '@/services/requests/products';
import { useAuth } from '@/state/AuthProvider';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { open } from '@/state/navigation';
import { FactCircle } from './components/FactCircle';
import { LoaderFrame } from './components/LoaderFrame';
import { type LoaderFact, loaderFacts } from './loaderFacts';
import { useLoaderSchedule } from './useLoaderSchedule';

/** Shows the facts that the recommendations are based on while they load. */
export default function AIBasedLoader() {
  const { profile } = useAuth();
  const uuid = profile?.uuid;
  const health = useQuietLoad(uuid, async () => (await getMyHealth(uuid ?? '')).data.healthInformation ?? []);
  const hasProducts = useProducts();
  const [isFull, setIsFull] = useState(false);
  const [turn, setTurn] = useState(0);

  const facts = loaderFacts(profile, health.data ?? [], { isFull });
  useLoaderSchedule({
    count: facts.length,
    hasProducts,
    // The turn keeps growing and is wrapped by the remainder at display: with three facts, turn 4
    // shows index 1, the age.
    showNext: () => setTurn((last) => last + 1),
    showAll: () => setIsFull(true),
    openResults: () => open('FinalAIRecommendations'),
  });
  return (
    <LoaderFrame>
      <FactCircle fact={facts[turn % facts.length] as LoaderFact} />
    </LoaderFrame>
  );
}

/** Whether the catalogue has loaded. The result is delayed, or the facts would hardly be seen. */
function useProducts() {
  const [hasProducts, setHasProducts] = useState<boolean>();
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    let isGone = false;
    getProducts().then(
      ({ data }) => {
        // The response can arrive after unmounting, when the cleanup has already run and could no
        // longer clear a timer started here.
        if (!isGone) timer = setTimeout(() => setHasProducts(Array.isArray(data.data)), 5000);
      },
      () => {}, // the loader's timeout ends it instead
    );
    return () => {
      isGone = true;
      clearTimeout(timer);
    };
  }, []);
  return hasProducts;
}
