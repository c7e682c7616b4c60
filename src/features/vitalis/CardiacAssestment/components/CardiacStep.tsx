import { monthFirstToDayFirst } from '../../../../base/dates';
import { useLocalization } from '../../../../state/LocalizationProvider';
import { ChoiceStep } from '../../Assessments/ChoiceStep';
import { DateOfBirthStep } from '../../Assessments/DateOfBirthStep';
import { getToastMessages, type SavedToProfileMessage } from '../../Assessments/getToastMessages';
import { HeightWeightStep } from '../../Assessments/HeightWeightStep';
import { dateOfBirthSchema } from '../answerRules';
import type { AssessedMember, CardiacAnswers } from '../journey';
import { MeasurementStep } from './MeasurementStep';

/** Which answers also go into the profile. They outlive their steps. */
export type Ticks = { dob: boolean; gender: boolean };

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
  const { myself, associateId, membership } = member;
  const person = { myself, associateId };
  const messages = getToastMessages(myself);
  const text = (key: 'gender_option_male' | 'gender_option_female' | 'diabetes_option_yes' | 'diabetes_option_no') =>
    translate('cardiacassessment', key);

  switch (answerKey) {
    case 'dob':
      return (
        <DateOfBirthStep
          {...person}
          assessment="cardiacassessment"
          membership={membership}
          dateOfBirth={monthFirstToDayFirst(answers.dob) || member.dateOfBirth}
          actualDateOfBirth={member.dateOfBirth}
          isChecked={ticks.dob}
          onCheck={(dob) => onTick({ ...ticks, dob })}
          problemOf={dateOfBirthSchema(translate)}
          onNext={(dob, isSaved) => onNext({ dob }, isSaved ? messages.DOB_TOAST_MESSAGE : undefined)}
        />
      );
    case 'gender':
      return (
        <ChoiceStep
          options={[
            { value: 'Male', text: text('gender_option_male') },
            { value: 'Female', text: text('gender_option_female') },
          ]}
          gender={{
            ...person,
            assessment: 'cardiacassessment',
            isChecked: ticks.gender,
            onCheck: (gender) => onTick({ ...ticks, gender }),
          }}
          onChoose={({ value }, isSaved) =>
            onNext({ gender: value }, isSaved ? messages.GENDER_TOAST_MESSAGE : undefined)
          }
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
    case 'enterHeightWeight':
      return (
        <HeightWeightStep
          {...person}
          {...(answers.enterHeightWeight ?? { height: member.height, weight: member.weight })}
          canSave={!myself || membership.toLowerCase() === 'basic'}
          onNext={(enterHeightWeight, isSaved) =>
            onNext({ enterHeightWeight }, isSaved ? messages.HW_TOAST_MESSAGE : undefined)
          }
        />
      );
    default:
      return (
        <ChoiceStep
          options={[
            { value: 'Yes', text: text('diabetes_option_yes') },
            { value: 'No', text: text('diabetes_option_no') },
          ]}
          onChoose={({ value }) => onNext({ [answerKey]: value })}
        />
      );
  }
}
