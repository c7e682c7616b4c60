/*
 * Builds the translated titles, subtitles and plan groups that explain how to qualify for the
 * Standard and Premium memberships. A local helper turns a heading and plan keys into a group, and
 * `planlist` adds the URLs. Texts are translated during the call, so a language change needs a new
 * call. No separate Bangla fields are set, so `useTwin` falls back to these already translated
 * texts.
 */
import Armchair from 'lucide-react-native/icons/armchair';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import HandHeart from 'lucide-react-native/icons/hand-heart';
import PiggyBank from 'lucide-react-native/icons/piggy-bank';
import ShieldPlus from 'lucide-react-native/icons/shield-plus';
import type { PlanGroup, PlanModalContent } from './planContent';
import { type PlanLabel, planlist, type Translate } from './planlist';

/**
 * The keys serve as translation keys too, so renaming one also changes which heading text is
 * looked up.
 */
const icons = {
  savings_n_investments: PiggyBank,
  education: GraduationCap,
  takaful: HandHeart,
  health_n_protection: ShieldPlus,
  retirement: Armchair,
};

/** The plan sheet's content for each membership. */
export function membershipModalContent(translate: Translate): Record<'Standard' | 'Premium', PlanModalContent> {
  // For example, `group('education', 'CEP_plan')` gives the education title, the graduation cap
  // and one bullet that links to the child education page.
  const group = (heading: keyof typeof icons, ...plans: PlanLabel[]): PlanGroup => ({
    title: translate('membershipplans', heading),
    icon: icons[heading],
    bulletList: planlist(translate, plans),
  });
  // `plans1` belongs under `subTitle`, `plans2` under `subTitle2` and `plans3` under `subTitle3`,
  // so a group must move together with its subtitle's meaning.
  return {
    Standard: {
      title: translate('membershipplans', 'standard_plan_title'),
      subTitle: translate('membershipplans', 'standard_plan_subtitle_1'),
      plans1: [
        group(
          'savings_n_investments',
          'SSP_plan',
          'FSP_plan',
          'MSP_plan',
          'LGP_plan_bronze_silver',
          'SPP_plan',
          'FIP_plan_bronze_silver',
        ),
        group('education', 'CEP_plan'),
        group('takaful', 'TSP_plan', 'HTP_plan'),
      ],
      subTitle2: translate('membershipplans', 'standard_plan_subtitle_2'),
      plans2: [
        group('health_n_protection', 'HCP_plan', 'CIP_plan'),
        group('savings_n_investments', 'LGP_plan_gold', 'FIP_plan_gold'),
        group('retirement', 'RSP_plan'),
      ],
    },
    Premium: {
      title: translate('membershipplans', 'premium_plan_title'),
      subTitle: translate('membershipplans', 'premium_plan_subtitle_1'),
      plans1: [
        group('health_n_protection', 'HCP_plan', 'CIP_plan'),
        group('savings_n_investments', 'LGP_plan_gold'),
        group('retirement', 'RSP_plan'),
      ],
      subTitle2: translate('membershipplans', 'premium_plan_subtitle_2'),
      plans2: [group('savings_n_investments', 'LGP_plan_platinum')],
      subTitle3: translate('membershipplans', 'premium_plan_subtitle_3'),
      plans3: [group('health_n_protection', 'FPP_plan')],
    },
  };
}
