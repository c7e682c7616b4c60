import { useLocalization } from '../../../../state/LocalizationProvider';
import { ChoiceStep } from '../../Assessments/ChoiceStep';
import type { SavedToProfileMessage } from '../../Assessments/getToastMessages';
import { PersonStep, type Ticks } from '../../Assessments/PersonStep';
import { dateOfBirthSchema } from '../answerRules';
import type { AssessedMember, CardiacAnswers } from '../journey';
import { MeasurementStep } from './MeasurementStep';

type Props = {
  /** The answer that is asked for. */
  answerKey: keyof CardiacAnswers;
  answers: CardiacAnswers;
  member: AssessedMember;
  ticks: Ticks;
  onTick: (ticks: Ticks) => void;
  /** With a message when the answer went into the profile too. */
  onNext: (answer: Partial<CardiacAnswers>, message?: SavedToProfileMessage) => void;
  onSkip: () => void;
};

export function CardiacStep({ answerKey, answers, member, ticks, onTick, onNext, onSkip }: Props) {
  const { translate } = useLocalization();
  const isOpen = !member.myself || member.membership.toLowerCase() === 'basic'; // a policy holder's own data are fixed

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
    case 'upperBloodPressure':
      return (
        <MeasurementStep
          measurement={answerKey}
          onNext={(digits) => onNext({ [answerKey]: digits })}
          onSkip={answerKey === 'cholesterolLevel' ? onSkip : undefined}
        />
      );
    default:
      return (
        <ChoiceStep
          options={[
            { value: 'Yes', text: translate('cardiacassessment', 'diabetes_option_yes') },
            { value: 'No', text: translate('cardiacassessment', 'diabetes_option_no') },
          ]}
          onChoose={({ value }) => onNext({ [answerKey]: value })}
        />
      );
  }
}
