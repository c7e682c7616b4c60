import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '../../../base/palette';
import { getProductKeywords, getProductQuestions, saveRuleBasedAnswers } from '../../../services/requests/products';
import { useAuth } from '../../../state/AuthProvider';
import { open } from '../../../state/navigation';
import { useBackKey } from '../../../state/useBackKey';
import { useAnswer } from '../../../state/useLoad';
import { useOneAtATime } from '../../../state/useOneAtATime';
import { useSteps } from '../../../state/useSteps';
import { FreshStep } from '../../../ui/Appear/FreshStep';
import { ListState } from '../../../ui/ListState/ListState';
import { OrvantaToast } from '../../../ui/OrvantaToast/OrvantaToast';
import { ToastPopup } from '../../../ui/ToastPopup/ToastPopup';
import { ProductRecommendationHeader } from './components/ProductRecommendationHeader';
import { QuitRecommendations } from './components/QuitRecommendations';
import { Selection } from './components/Selection';
import {
  getProductRecommendationsData,
  recommendationAnswers,
  type StepAnswers,
} from './getProductRecommendationsData';

type Props = StaticScreenProps<{ /** Told when the page opens. */ successMessage?: string } | undefined>;

const steps = getProductRecommendationsData();

/** Four questions, from which the insurer learns what could suit the user. */
export default function ProductRecommendationJourney({ route }: Props): React.JSX.Element {
  const successMessage = route.params?.successMessage;
  const { profile } = useAuth();
  const run = useOneAtATime();
  const [isQuitting, setIsQuitting] = useState(false);
  const questions = useAnswer('once', async () => (await getProductQuestions()).data.data ?? []);
  const keywords = useAnswer('once', async () => (await getProductKeywords()).data.data ?? []);

  useEffect(() => {
    if (successMessage) OrvantaToast.show({ type: 'success', text1: successMessage });
  }, [successMessage]);

  const send = (answers: StepAnswers) =>
    run(async () => {
      const answer = await saveRuleBasedAnswers(recommendationAnswers(profile?.uuid, answers)).catch(() => undefined);
      if (answer?.data.status === true) open('RuleBasedLoader');
    });
  const { key, headerTitle, current, final, onBack, onNext, ...step } = useSteps(steps, send);
  const ask = () => setIsQuitting(true);
  useBackKey(onBack ?? ask);

  const list = key === 'keyword' ? keywords : questions;
  const options =
    key === 'keyword'
      ? keywords.data?.map(({ id, keyword }) => ({ id, text: keyword }))
      : questions.data?.[current - 1]?.answer.map(({ id, answer }) => ({ id, text: answer }));
  return (
    <View style={styles.page}>
      <ProductRecommendationHeader
        title={headerTitle}
        currentStep={current}
        finalStep={final}
        onPressBack={onBack ?? ask}
        onPressClose={ask}
      />
      <FreshStep key={key}>
        <Selection
          {...step}
          options={options ?? []}
          state={
            options?.length ? undefined : (
              <ListState isLoading={!list.data && !list.hasFailed} hasFailed={list.hasFailed} onRetry={list.reload} />
            )
          }
          onNext={onNext}
        />
      </FreshStep>
      <QuitRecommendations isVisible={isQuitting} onClose={() => setIsQuitting(false)} />
      <ToastPopup />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.white } });
