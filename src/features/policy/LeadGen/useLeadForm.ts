import { useEffect, useEffectEvent, useState } from 'react';
import { regroupedMobileNumber } from '@/base/mobileNumber';
import { type FieldRule, problemOf } from '@/features/account/Profile/profileRules';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useAuth } from '@/state/AuthProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { useField } from '@/ui/fields/useField';
import { type LeadFormValues, startValues } from './leadEnquiry';
import { leadGenRules } from './leadGenRules';

const counters = { event1to100: { event86: { value: 1 } } };

/** Tracks the errors that block a lead's submission. */
export function useFailedSubmit() {
  const { errorLinkClick } = useAnalytics();
  return (errorMessage?: string) => errorLinkClick('Submit', '', '', counters, errorMessage);
}

const asTyped = (text: string) => text;

/** Validates from the first character typed; leaving the field empty shows no error yet. */
function useText(initial: string, rule: FieldRule, tested = asTyped) {
  const { field, ...entry } = useField((text) => problemOf(tested(text), rule), { isEager: true, initial });
  return { ...entry, field: { ...field, onBlur: undefined } };
}

/** The fields of the lead form, prefilled with the user's details on mount. */
export function useLeadForm() {
  const { translate } = useLocalization();
  const { profile } = useAuth();
  const [start] = useState(() => startValues(profile));
  const rules = leadGenRules(translate);
  const fields = {
    firstName: useText(start.firstName, rules.firstName),
    lastName: useText(start.lastName, rules.lastName),
    location: useText(start.location, rules.location),
    mobileNumber: useText(start.mobileNumber, rules.phoneNumber, regroupedMobileNumber),
    email: useText(start.email, rules.email),
  };

  const problems = Object.values(fields)
    .map(({ field }) => field.isError && field.errorMessage)
    .filter(Boolean)
    .join();
  const failed = useFailedSubmit();
  const report = useEffectEvent(() => failed('Field errors'));
  useEffect(() => {
    if (problems) void report();
  }, [problems]);
  const values: LeadFormValues = {
    firstName: fields.firstName.value,
    lastName: fields.lastName.value,
    location: fields.location.value,
    mobileNumber: fields.mobileNumber.value,
    email: fields.email.value,
  };
  return { ...fields, values };
}
