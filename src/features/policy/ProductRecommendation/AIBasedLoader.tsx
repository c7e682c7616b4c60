import { useEffect, useState } from 'react';
import { getMyHealth } from '@/services/requests/homeDashboard';
import { getProducts } from '@/services/requests/products';
import { useAuth } from '@/state/AuthProvider';
import { useAnswer } from '@/state/hooks/useLoad';
import { open } from '@/state/navigation';
import { FactCircle } from './components/FactCircle';
import { LoaderFrame } from './components/LoaderFrame';
import { type LoaderFact, loaderFacts } from './loaderFacts';
import { useLoaderSchedule } from './useLoaderSchedule';

/** Tells the user what the recommendations follow from, until they are there. */
export default function AIBasedLoader() {
  const { profile } = useAuth();
  const uuid = profile?.uuid;
  const health = useAnswer(uuid, async () => (await getMyHealth(uuid ?? '')).data.healthInformation ?? []);
  const hasProducts = useProducts();
  const [isFull, setIsFull] = useState(false);
  const [turn, setTurn] = useState(0);

  const facts = loaderFacts(profile, health.data ?? [], { isFull });
  useLoaderSchedule({
    count: facts.length,
    hasProducts,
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

/** Whether the catalogue has come. The loader looks a while after the answer, or its facts would hardly be seen. */
function useProducts() {
  const [hasProducts, setHasProducts] = useState<boolean>();
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    let isGone = false;
    getProducts().then(
      ({ data }) => {
        if (!isGone) timer = setTimeout(() => setHasProducts(Array.isArray(data.data)), 5000);
      },
      () => {}, // then the time ends the loader
    );
    return () => {
      isGone = true;
      clearTimeout(timer);
    };
  }, []);
  return hasProducts;
}
