import { isBirthDate } from '@/base/dates';
import type { useLocalization } from '@/state/LocalizationProvider';

type Translate = ReturnType<typeof useLocalization>['translate'];

// Each rule returns the error message for an invalid answer.

/** Takes "MM/DD/YYYY". */
export const dateOfBirthSchema = (translate: Translate) => (date: string) => {
  if (!date) return translate('diabetesriskassessment', 'field_error');
  return isBirthDate(date) ? undefined : translate('diabetesriskassessment', 'dob_field_error');
};

/** Takes inches. */
export const waistMeasurementSchema = (translate: Translate) => (inches: string) => {
  if (!inches) return translate('diabetesriskassessment', 'field_error');
  if (!/^\d{1,2}(\.\d{1,2})?$/.test(inches)) return 'Please enter a valid number.';
  return Number(inches) < 1 ? "Please enter a value equal to or greater than '1'." : undefined;
};
