import type { ComponentProps } from 'react';
import { monthFirstToDayFirst } from '@/base/dates';
import { emit } from '@/base/events';
import { AssessmentDOB } from '@/features/vitalis/Assessments/AssessmentDOB';
import { getToastMessages, type SavedToProfileMessage } from '@/features/vitalis/Assessments/getToastMessages';
import { useLocalization } from '@/state/LocalizationProvider';
import { getPoints } from '../age';
import { dateOfBirthSchema } from '../answerRules';
import type { DiabetesAnswer } from '../score';

type Props = Omit<ComponentProps<typeof AssessmentDOB>, 'canSave' | 'problemOf' | 'onNext'> & {
  membership?: string;
  /** `message` is set when the date was also saved to the profile. */
  onNext: (answer: DiabetesAnswer, message?: SavedToProfileMessage) => void;
};

/** The date of birth step; the answer includes the points for the age. */
export function AssesmentDOB({ membership, onNext, ...step }: Props) {
  const { translate } = useLocalization();

  function answer(date: string, isSaved: boolean) {
    const { msgInBd, ...message } = getToastMessages(step.myself).DOB_TOAST_MESSAGE;
    const told = { ...message, msgInBd: { ...msgInBd, string2: ' সেভ হয়েছে।' } };
    if (isSaved) emit('refreshProfile');
    onNext({ option: monthFirstToDayFirst(date), point: getPoints(date) }, isSaved ? told : undefined);
  }
  return (
    <AssessmentDOB
      {...step}
      canSave={!step.myself || membership?.toLowerCase() === 'basic'}
      problemOf={dateOfBirthSchema(translate)}
      onNext={answer}
    />
  );
}
