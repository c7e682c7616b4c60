import { useTimeout } from '@/state/hooks/useTimeout';
import { open } from '@/state/navigation';
import { AILoaderProfile } from './components/AILoaderProfile';
import { LoaderFrame } from './components/LoaderFrame';

/** The loader before the questionnaire's results. Leaving it early cancels the navigation to them. */
export default function RuleBasedLoader() {
  useTimeout(() => open('FinalAIRecommendations'), 3000);
  return (
    <LoaderFrame>
      <AILoaderProfile />
    </LoaderFrame>
  );
}
