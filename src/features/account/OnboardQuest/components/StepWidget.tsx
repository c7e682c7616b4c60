import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTimeout } from '../../../../state/useTimeout';
import { Appear } from '../../../../ui/Appear/Appear';
import { tabOf } from '../internationalList';
import type { OnboardingAnswerMap, OnboardingStep, OnNext } from '../questionnaireFrontEnd';
import { AssessmentOptions } from './AssessmentOptions';
import { CheckBoxesList } from './CheckBoxesList';
import { HospitalSearch } from './HospitalSearch';
import { SearchLocation } from './SearchLocation';

type Props = {
  step: OnboardingStep;
  answers: OnboardingAnswerMap[OnboardingStep['key']];
  isBangla: boolean;
  onNext: OnNext;
  onSkip: () => void;
};

/** What answers a question. It takes no touch until it has appeared: a double tap must not answer the next one too. */
export function StepWidget(props: Props) {
  const [hasAppeared, setHasAppeared] = useState(false);
  useTimeout(() => setHasAppeared(true), 280);
  return (
    <Appear isVisible by="fade" pointerEvents={hasAppeared ? 'auto' : 'none'} style={styles.step}>
      <Widget {...props} />
    </Appear>
  );
}

function Widget({ step, answers, isBangla, onNext, onSkip }: Props) {
  if (step.key === 'location') return <SearchLocation onNext={onNext} />;
  if (step.key === 'medicalTreatment')
    return <HospitalSearch option={tabOf(answers === 'skipped' ? [] : answers)} onNext={onNext} />;
  if (step.type === 'single_choice')
    return <AssessmentOptions isBangla={isBangla} optionsList={step.answers} onNext={onNext} />;
  return (
    <CheckBoxesList
      isBangla={isBangla}
      answers={answers}
      optionsList={step.answers}
      showSkip={step.showSkipBtn}
      onNext={onNext}
      onSkip={onSkip}
    />
  );
}

const styles = StyleSheet.create({ step: { flex: 1 } });
