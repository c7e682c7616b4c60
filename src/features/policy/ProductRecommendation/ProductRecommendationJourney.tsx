/*
 * Leads the user through the steps one page at a time and sends all the answers together after the
 * last one. The step hook holds the position and the answers, and its key picks both the page to
 * render and the list that the page needs. The questions and the keywords are loaded separately,
 * so each page waits only for its own list. A saved set of answers opens the loader, unless the
 * user has left or stepped back in the meantime.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { getProductKeywords, getProductQuestions, saveRuleBasedAnswers } from '@/services/requests/products';
import { useAuth } from '@/state/AuthProvider';
import { useBackKey } from '@/state/hooks/useBackKey';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useSteps } from '@/state/hooks/useSteps';
import { open } from '@/state/navigation';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { FreshStep } from '@/ui/pages/Appear/FreshStep';
import { ProductRecommendationHeader } from './components/ProductRecommendationHeader';
import { QuitRecommendations } from './components/QuitRecommendations';
import { HealthCoverage, Keyword, LifeStage, Needs } from './components/Selection';
import {
  getProductRecommendationsData,
  recommendationAnswers,
  type StepAnswers,
} from './getProductRecommendationsData';

type Props = StaticScreenProps<{ /** Shown when the screen opens. */ successMessage?: string } | undefined>;

const steps = getProductRecommendationsData();
const questionSteps = { lifeStage: LifeStage, needs: Needs, healthCoverage: HealthCoverage };

/** Four questions, from which the insurer learns what could suit the user. */
export default function ProductRecommendationJourney({ route }: Props): React.JSX.Element {
  const successMessage = route.params?.successMessage;
  const { profile } = useAuth();
  const run = useOneAtATime();
  const notSaved = useNotSaved();
  // A ref, not state: the pending send has to read the current count after its await, and a state
  // value would still be the one captured when it began.
  const stepsBack = useRef(0);
  const [isQuitting, setIsQuitting] = useState(false);
  const questions = useQuietLoad('once', async () => (await getProductQuestions()).data.data);
  const keywords = useQuietLoad('once', async () => (await getProductKeywords()).data.data);

  useEffect(() => {
    if (successMessage) OrvantaToast.show({ type: 'success', text1: successMessage });
  }, [successMessage]);

  // If the user steps back while the request is pending, the count goes from 0 to 1, say, and the
  // loader is not opened, although the answers were sent.
  const send = (answers: StepAnswers) =>
    run(async (isStillOpen) => {
      // The hardware back button works under the loader.
      const stepsBackBefore = stepsBack.current;
      // A rejected request reaches the catch below, so it gives the same notice as a response with
      // a falsy status.
      const { data } = await saveRuleBasedAnswers(recommendationAnswers(profile?.uuid, answers));
      if (!data.status) notSaved();
      else if (isStillOpen() && stepsBack.current === stepsBackBefore) open('RuleBasedLoader');
    }).catch(notSaved);
  const { key, headerTitle, current, final, onBack, onNext } = useSteps(steps, send);
  const ask = () => setIsQuitting(true);
  function back() {
    // Without a step to return to, going back asks about quitting and leaves the count as it is.
    if (!onBack) return ask();
    stepsBack.current += 1;
    onBack();
  }
  useBackKey(back);

  // The first three pages share one list and take their question by position: step 2 reads index
  // 1. The keyword page takes its whole list.
  const list = key === 'keyword' ? keywords : questions;
  // Neither data nor a failure yet means that the list is still loading.
  const fallback = (
    <ListState isLoading={!list.data && !list.hasFailed} hasFailed={list.hasFailed} onRetry={list.reload} />
  );
  const Question = key === 'keyword' ? undefined : questionSteps[key];
  return (
    <View style={styles.page}>
      <ProductRecommendationHeader
        title={headerTitle}
        currentStep={current}
        finalStep={final}
        onPressBack={back}
        onPressClose={ask}
      />
      <FreshStep key={key}>
        {Question ? (
          <Question questionData={questions.data?.[current - 1]} fallback={fallback} onNext={onNext} />
        ) : (
          <Keyword questionData={keywords.data} fallback={fallback} onNext={onNext} />
        )}
      </FreshStep>
      <QuitRecommendations isVisible={isQuitting} onClose={() => setIsQuitting(false)} />
      <ToastPopup />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.white } });
