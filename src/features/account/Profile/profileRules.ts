/*
 * Holds the validation rules of the profile's text fields and the function that applies them.
 * `profileRules` builds one rule per field with its messages already translated, and `problemOf`
 * runs a text through that rule and returns the first message that applies. `asRequired` derives a
 * stricter rule for a field that already has a value.
 */
import { isBirthDate } from '@/base/dates';
import type { EditorName, Translate } from './profileFields';

type Check<Value> = { value: Value; message: string };

/** Tested in this order. */
export type FieldRule = {
  /**
   * A value of false still carries the message, which `asRequired` needs when it turns the check
   * on.
   */
  required?: Check<boolean>;
  min?: Check<number>;
  maxLength?: Check<number>;
  pattern?: Check<RegExp>;
  validate?: Check<(text: string) => boolean>;
};
export type ProfileFieldRules = Record<Exclude<EditorName, 'name' | 'height'> | 'firstName' | 'lastName', FieldRule>;

/** The text's validation error; an empty text can only fail `required`. */
export function problemOf(text: string, { required, min, maxLength, pattern, validate }: FieldRule) {
  // A text of spaces counts as empty here, but the later checks see the text untrimmed.
  if (!text.trim()) return required?.value ? required.message : undefined;
  // A text that is not a number becomes NaN, which is never below the minimum, so rejecting it is
  // left to the pattern.
  if (min && Number(text) < min.value) return min.message;
  if (maxLength && text.length > maxLength.value) return maxLength.message;
  // The patterns must stay without the `g` flag: `test` would then remember its position, and a
  // shared pattern would give different answers for the same text.
  if (pattern && !pattern.value.test(text)) return pattern.message;
  return validate?.value(text) === false ? validate.message : undefined;
}

/** For a value that is changed: it cannot be saved empty. */
export const asRequired = (rule: FieldRule): FieldRule => ({
  ...rule,
  required: rule.required && { ...rule.required, value: true },
});

/**
 * Ten digits in groups of four, three and three, starting with 1, as in "1711 555 666".
 */
export const MOBILE_NUMBER = /^1\d{3}\s\d{3}\s\d{3}$/;

/** Marks a field as invalid without a message. */
const NO_WORDS = ' ';

/**
 * The messages are fixed when this runs, so a change of language needs a new call.
 */
export function profileRules(translate: Translate): ProfileFieldRules {
  const required = (value: boolean) => ({ value, message: translate('profile', 'field_error') });
  const maxLength = { value: 60, message: translate('profile', 'alphanumeric_character_error') };
  const letters = { value: /^[A-Za-z ]*$/, message: translate('profile', 'special_character_error') };
  const mobileNumber = { value: MOBILE_NUMBER, message: translate('profile', 'error_text_number') };
  return {
    firstName: { required: required(true), maxLength, pattern: letters },
    lastName: { required: required(false), maxLength, pattern: letters },
    email: {
      required: required(true),
      maxLength,
      // Each repetition starts with a character that its inner group cannot match, which avoids catastrophic backtracking.
      pattern: {
        value: /^\w+([.-]\w+)*@\w+([.-]\w+)*(\.\w{2,3})+$/,
        message: translate('profile', 'error_text_email'),
      },
    },
    dob: { required: required(true), validate: { value: isBirthDate, message: translate('profile', 'dob_error') } },
    weight: {
      required: required(false),
      min: { value: 1, message: translate('profile', 'height_weight_error') },
      pattern: { value: /^[1-9]\d{0,2}$/, message: NO_WORDS },
    },
    primaryNumber: { required: required(true), pattern: mobileNumber },
    secondaryNumber: { required: required(false), pattern: mobileNumber },
  };
}
