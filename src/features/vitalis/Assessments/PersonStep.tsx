import { monthFirstToDayFirst } from '@/base/dates';
import { useLocalization } from '@/state/LocalizationProvider';
import { AssessmentDOB } from './AssessmentDOB';
import { AssessmentOptions } from './AssessmentOptions';
import { EnterHeightWeight } from './EnterHeightWeight';
import { getToastMessages, type SavedToProfileMessage } from './getToastMessages';
import type { Assessment } from './JourneyPage';
import type { SelectedProfile } from './selectedProfile';
import type { BodyMeasures } from './useBodyMeasures';
import type { AssessedPerson } from './useSaveToProfile';

/** The assessment answers that can also be stored in a profile. */
export type PersonAnswers = {
  /** "MM/DD/YYYY" */
  dob?: string;
  gender?: string;
  enterHeightWeight?: BodyMeasures;
};

/** The "save to profile" checkboxes, which keep their state after their step unmounts. */
export type Ticks = { dob: boolean; gender: boolean };

type Props = {
  assessment: Assessment;
  /** The answer that this step collects. */
  answerKey: keyof PersonAnswers;
  answers: PersonAnswers;
  person: AssessedPerson & Pick<SelectedProfile, 'dateOfBirth' | 'height' | 'weight'>;
  /** Which answers can be saved to the profile. */
  canSave: Record<keyof PersonAnswers, boolean>;
  ticks: Ticks;
  onTick: (ticks: Ticks) => void;
  /** Returns the error message for an invalid "MM/DD/YYYY" date. */
  birthProblemOf: (date: string) => string | undefined;
  /** `message` is set when the answer was also saved to the profile. */
  onNext: (answer: string | BodyMeasures, message?: SavedToProfileMessage) => void;
};

export function PersonStep(props: Props) {
  const { assessment, answerKey, answers, person, canSave, ticks, onTick, birthProblemOf, onNext } = props;
  const { translate } = useLocalization();
  const { myself, associateId, dateOfBirth, height, weight } = person;
  const messages = getToastMessages(myself);

  if (answerKey === 'dob')
    return (
      <AssessmentDOB
        myself={myself}
        associateId={associateId}
        assessment={assessment}
        canSave={canSave.dob}
        dateOfBirth={monthFirstToDayFirst(answers.dob) || dateOfBirth}
        actualDateOfBirth={dateOfBirth}
        isChecked={ticks.dob}
        onCheck={(dob) => onTick({ ...ticks, dob })}
        problemOf={birthProblemOf}
        onNext={(dob, isSaved) => onNext(dob, isSaved ? messages.DOB_TOAST_MESSAGE : undefined)}
      />
    );
  if (answerKey === 'gender') {
    const saving = {
      myself,
      associateId,
      assessment,
      isChecked: ticks.gender,
      onCheck: (gender: boolean) => onTick({ ...ticks, gender }),
    };
    return (
      <AssessmentOptions
        optionsList={[
          { value: 'Male', option: translate('cardiacassessment', 'gender_option_male') },
          { value: 'Female', option: translate('cardiacassessment', 'gender_option_female') },
        ]}
        gender={canSave.gender ? saving : undefined}
        onChoose={({ value }, isSaved) => onNext(value, isSaved ? messages.GENDER_TOAST_MESSAGE : undefined)}
      />
    );
  }
  return (
    <EnterHeightWeight
      myself={myself}
      associateId={associateId}
      {...(answers.enterHeightWeight ?? { height, weight })}
      canSave={canSave.enterHeightWeight}
      onNext={(measures, isSaved) => onNext(measures, isSaved ? messages.HW_TOAST_MESSAGE : undefined)}
    />
  );
}
