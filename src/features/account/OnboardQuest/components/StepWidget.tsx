import { FreshStep } from '@/ui/pages/Appear/FreshStep';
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

export const StepWidget = (props: Props) => (
  <FreshStep>
    <Widget {...props} />
  </FreshStep>
);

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
