/*
 * Collects the card's translated texts under fixed names. It takes translate as an argument
 * instead of calling the hook, so it can be used outside a component.
 */
import type { useLocalization } from '@/state/LocalizationProvider';

/** The texts that are printed on the card. */
export function discountCardData(translate: ReturnType<typeof useLocalization>['translate']) {
  // The key type is taken from translate itself, so a key outside this group of texts fails to
  // compile.
  const text = (key: Parameters<typeof translate<'lifecarddiscount'>>[1]) => translate('lifecarddiscount', key);
  return {
    HEADING1: text('life_card_view_policy_owner'),
    HEADING2: text('life_card_view_policy'),
    HEADING1_NAME: text('life_card_view_name'),
    HEADING2_VALIDTILL: text('life_card_view_valid_till'),
    CARD_TYPE: text('life_card_view_middle'),
    TermsConditions: text('terms_n_conditions_content'),
  };
}
