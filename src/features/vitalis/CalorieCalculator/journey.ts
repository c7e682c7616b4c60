import { isBirthDate, monthFirstToDayFirst } from '@/base/dates';
import { convertFractionalFeet } from '@/base/height';
import type { PersonAnswers } from '@/features/vitalis/Assessments/PersonStep';
import { isMyself, type SelectedProfile } from '@/features/vitalis/Assessments/selectedProfile';
import type { CalorieAssessmentRecord } from '@/services/requests/assessments';
import type { useLocalization } from '@/state/LocalizationProvider';

type Translate = ReturnType<typeof useLocalization>['translate'];

export type CalorieAnswers = Required<PersonAnswers> & { calorieactivitylevel: string };

export function calorieSteps(myself: boolean, translate: Translate) {
  const whose = myself ? 'self' : 'family';
  const question = (name: 'gender' | 'dob' | 'height_weight') =>
    translate('cardiacassessment', `${name}_title_${whose}`);
  return [
    { key: 'gender', headerTitle: question('gender') },
    { key: 'dob', headerTitle: question('dob') },
    { key: 'enterHeightWeight', headerTitle: question('height_weight') },
    {
      key: 'calorieactivitylevel',
      headerTitle: `Select the statement that best describes ${myself ? 'your' : 'their'} usual activity level`,
    },
  ] as const;
}

/** Returns the error message for an invalid "MM/DD/YYYY" date. */
export const dateOfBirthSchema = (translate: Translate) => (date: string) => {
  if (!date) return translate('cardiacassessment', 'field_error');
  return isBirthDate(date) ? undefined : translate('cardiacassessment', 'dob_field_error');
};

/** The request body from which the server computes the daily need. */
export function recordOf(
  { gender, dob, enterHeightWeight, calorieactivitylevel }: CalorieAnswers,
  person: SelectedProfile,
  uuid: string,
): CalorieAssessmentRecord {
  const { feet, inches } = convertFractionalFeet(enterHeightWeight.height);
  return {
    uuid,
    associateId: isMyself(person) ? '' : (person.id ?? ''),
    gender,
    dateOfBirth: monthFirstToDayFirst(dob),
    height: `${feet}.${inches}`,
    weight: Number(enterHeightWeight.weight),
    activityLevel: calorieactivitylevel,
  };
}
