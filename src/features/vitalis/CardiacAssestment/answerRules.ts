import dayjs from 'dayjs';
import { dayOf } from '@/base/dates';
import type { Translate } from './cardiacResults';

// Each rule returns the error message for an invalid answer.

/** Takes "MM/DD/YYYY". The risk chart covers ages 35 to 74. */
export const dateOfBirthSchema = (translate: Translate) => (date: string) => {
  if (!date) return translate('cardiacassessment', 'field_error');
  const day = dayOf(date);
  if (!day) return translate('cardiacassessment', 'dob_field_error');
  const age = dayjs().diff(day, 'year');
  return age < 35 || age > 74 ? translate('cardiacassessment', 'age_error') : undefined;
};

const wholeNumber =
  (translate: Translate, least: number, most: number, error: 'cholestrol_value_err' | 'bp_value_error') =>
  (text: string) => {
    const value = Number(text);
    if (!text || Number.isNaN(value)) return translate('cardiacassessment', 'field_error');
    if (value < 1) return translate('cardiacassessment', 'error_min_value_1');
    const isTaken = /^\d+$/.test(text) && value >= least && value <= most;
    return isTaken ? undefined : translate('cardiacassessment', error);
  };

export const cholesterolSchema = (translate: Translate) => wholeNumber(translate, 72, 309, 'cholestrol_value_err');
export const bloodPressureSchema = (translate: Translate) => wholeNumber(translate, 120, 999, 'bp_value_error');
