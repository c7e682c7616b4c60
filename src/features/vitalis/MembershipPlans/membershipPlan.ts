/*
 * Builds the selectable Standard and Premium options with translated titles and benefit lists.
 * Each benefit text loses its hard line breaks, so that it wraps to the available width.
 */
import type { MembershipTier } from '@/base/profile';
import type { TextKey } from '@/translations';
import type { Translate } from './planlist';

/** A selectable membership and its benefits. */
export type MembershipPlanOption = {
  id: number;
  /**
   * Also tells the "learn more" handler which membership was asked for.
   */
  btnTitle: Exclude<MembershipTier, 'Basic'>;
  title: string;
  btnText: string;
  content: { label: string }[];
};

// The texts' hard line breaks suit only one screen width.
const flowing = (text: string) => ({ label: text.replaceAll('/\n', '/').replaceAll('\n', ' ') });

export function membershipPlan(translate: Translate) {
  const btnText = translate('membershipplans', 'learn_more');
  // The slash rule in `flowing` must run first: "a/\nb" becomes "a/b", where the newline rule
  // alone would give "a/ b".
  const listed = (keys: TextKey<'membershipplans'>[]) => keys.map((key) => flowing(translate('membershipplans', key)));
  const premiumPlan: MembershipPlanOption = {
    id: 2,
    btnTitle: 'Premium',
    title: translate('membershipplans', 'label_premium'),
    btnText,
    content: listed(['premium_list_1', 'premium_list_2', 'premium_list_3', 'premium_list_4']),
  };
  const standard: MembershipPlanOption = {
    id: 1,
    btnTitle: 'Standard',
    title: translate('membershipplans', 'label_standard'),
    btnText,
    content: listed(['standard_list_1', 'standard_list_2', 'standard_list_3']),
  };
  // Both fields hold the same Premium object, so a change to one shows in the other.
  return { premiumPlan, standardPlan: [standard, premiumPlan] };
}
