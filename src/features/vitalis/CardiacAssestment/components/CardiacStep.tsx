/*
 * Picks the input for one question of the cardiac assessment from `answerKey`. Whichever control
 * is drawn, its value goes to `onNext` as an object with a single answer key, so the caller can
 * merge it into the answers collected so far. Personal data goes to `PersonStep`, measured values
 * to the fields of `MeasurementStep`, and the remaining keys to a Yes/No list.
 */
import { AssessmentOptions } from '@/features/vitalis/Assessments/AssessmentOptions';
import type { SavedToProfileMessage } from '@/features/vitalis/Assessments/getToastMessages';
import { PersonStep, type Ticks } from '@/features/vitalis/Assessments/PersonStep';
import { useLocalization } from '@/state/LocalizationProvider';
import { dateOfBirthSchema } from '../answerRules';
import { type AssessedMember, type CardiacAnswers, yesNoOptions } from '../journey';
import { BloodPressureLevel, CholesterolLevel } from './MeasurementStep';

type Props = {
  /** The answer that this step collects. */
  answerKey: keyof CardiacAnswers;
  answers: CardiacAnswers;
  member: AssessedMember;
  ticks: Ticks;
  onTick: (ticks: Ticks) => void;
  /** `message` is set when the answer was also saved to the profile. */
  onNext: (answer: Partial<CardiacAnswers>, message?: SavedToProfileMessage) => void;
  onSkip: () => void;
};

export function CardiacStep({ answerKey, answers, member, ticks, onTick, onNext, onSkip }: Props) {
  const { translate } = useLocalization();
  // Lower-casing is needed because `getTransformedData` returns known tiers in lower case but
  // falls back to "Basic" with a capital. A policyholder with "premium" gets false here, one
  // without a membership gets true.
  const isOpen = !member.myself || member.membership.toLowerCase() === 'basic'; // a policyholder's own data cannot be changed

  switch (answerKey) {
    case 'dob':
    case 'gender':
    case 'enterHeightWeight':
      return (
        <PersonStep
          assessment="cardiacassessment"
          answerKey={answerKey}
          answers={answers}
          person={member}
          canSave={{ dob: isOpen, gender: true, enterHeightWeight: isOpen }}
          ticks={ticks}
          onTick={onTick}
          birthProblemOf={dateOfBirthSchema(translate)}
          onNext={(answer, message) => onNext({ [answerKey]: answer }, message)}
        />
      );
    case 'cholesterolLevel':
      return <CholesterolLevel onNext={(cholesterolLevel) => onNext({ cholesterolLevel })} onSkip={onSkip} />;
    case 'upperBloodPressure':
      return <BloodPressureLevel onNext={(upperBloodPressure) => onNext({ upperBloodPressure })} />;
    // Reached by `isDiabetes` and `isSmoke`, which store "Yes" or "No" whatever the language.
    default:
      return (
        <AssessmentOptions
          optionsList={yesNoOptions(translate)}
          onChoose={({ value }) => onNext({ [answerKey]: value })}
        />
      );
  }
}
