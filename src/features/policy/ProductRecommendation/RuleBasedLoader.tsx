import { useTimeout } from '@/state/hooks/useTimeout';
import { open } from '@/state/navigation';
import { AILoaderProfile } from './components/AILoaderProfile';
import { LoaderFrame } from './components/LoaderFrame';

/** Stands before the results of the questionnaire. Who leaves it in time does not see them. */
export default function RuleBasedLoader() {
  useTimeout(() => open('FinalAIRecommendations'), 3000);
  return (
    <LoaderFrame>
      <AILoaderProfile />
    </LoaderFrame>
  );
}
