/*
 * Builds the validation rules of the delivery form, with most messages translated at call time, so
 * a language change needs a new call.
 */
import { MOBILE_NUMBER } from '@/features/account/Profile/profileRules';
import type { useLocalization } from '@/state/LocalizationProvider';

/**
 * Puts the limit into both the check and its message: `atMost(60)` gives value 60 and "within 60".
 */
const atMost = (value: number) => ({ value, message: `Please enter within ${value} alphabetical characters.` });

/** Rules are checked in order; an empty field shows only the "required" error. */
export function deliveryInformationRules(translate: ReturnType<typeof useLocalization>['translate']) {
  // One message serves all three fields.
  const required = translate('leadgenform', 'error_text_required');
  const deliveryInformationRulesObj = {
    fullName: {
      required,
      maxLength: atMost(60),
      pattern: { value: /^[A-Za-z ]+$/, message: translate('leadgenform', 'error_text_name') },
    },
    phoneNumber: {
      required,
      pattern: { value: MOBILE_NUMBER, message: translate('leadgenform', 'error_text_number') },
    },
    deliveryAddress: { required, maxLength: atMost(500) },
  };
  return deliveryInformationRulesObj;
}
