import { isBirthDate } from '@/base/dates';
import { type FieldRule, MOBILE_NUMBER } from '@/features/account/Profile/profileRules';
import type { useLocalization } from '@/state/LocalizationProvider';

export type Translate = ReturnType<typeof useLocalization>['translate'];

/** Accepts every address that registration does. Each repeated group starts with a separator, which prevents catastrophic backtracking. */
const EMAIL = /^[\w+]+([.-][\w+]+)*@\w+([.-]\w+)*\.\w{2,}$/;

/** The rules of the lead form. An optional field is validated only when it is filled in. */
export function leadGenRules(translate: Translate) {
  const required = { value: true, message: translate('leadgenform', 'error_text_required') };
  const name = {
    maxLength: { value: 60, message: 'Please enter within 60 alphabetical characters.' },
    pattern: { value: /^[a-zA-Z .]+$/, message: translate('leadgenform', 'error_text_name') },
  };
  return {
    firstName: { required, ...name },
    lastName: name,
    location: { required },
    phoneNumber: {
      required,
      pattern: { value: MOBILE_NUMBER, message: translate('leadgenform', 'error_text_number') },
    },
    email: { pattern: { value: EMAIL, message: translate('leadgenform', 'error_text_email') } },
  } satisfies Record<string, FieldRule>;
}

/** A policy's number. */
export const PolicySchema = (translate: Translate): FieldRule => ({
  required: { value: true, message: translate('leadgenform', 'error_text_required') },
  pattern: { value: /^[a-zA-Z0-9]*$/, message: translate('leadgenform', 'policy_number_field_error') },
});

/** For the "MM/DD/YYYY" of a date field. */
export const DobSchema = (translate: Translate): FieldRule => ({
  required: { value: true, message: translate('leadgenform', 'error_text_required') },
  validate: { value: isBirthDate, message: translate('leadgenform', 'dob_field_error') },
});
