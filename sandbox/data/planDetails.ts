/*
 * Turns two compact tables of translation keys into the plan overview for Premium and Standard
 * members, in English and Bangla. The tables go from a condition to product groups and from a
 * group to its plans; `planDetails` walks them in that order and looks up every text at the end.
 * Because the tables hold keys rather than texts, a misspelt plan fails type checking.
 */
import type { MembershipPlanDetails } from '@/services/requests/carePathways';
import bd from '@/translations/bd/membershipplans';
import en from '@/translations/en/membershipplans';
import { picture } from './pictures';

type Key = keyof typeof en;

/**
 * `satisfies` checks the keys against the translations yet keeps the exact set of them, from which
 * `Plans` is derived. A group without a picture therefore can't be used in the tables.
 */
const pictures = {
  savings_n_investments: 'planSavings',
  education: 'planEducation',
  takaful: 'planTakaful',
  health_n_protection: 'planProtection',
  retirement: 'planRetirement',
} satisfies Partial<Record<Key, string>>;

type Plans = Partial<Record<keyof typeof pictures, Key[]>>;

/** What a policy must be worth, and the plans of which that holds. */
const premium: [Key, Plans][] = [
  [
    'premium_plan_subtitle_1',
    {
      health_n_protection: ['HCP_plan', 'CIP_plan'],
      savings_n_investments: ['LGP_plan_gold'],
      retirement: ['RSP_plan'],
    },
  ],
  ['premium_plan_subtitle_2', { savings_n_investments: ['LGP_plan_platinum'] }],
  ['premium_plan_subtitle_3', { health_n_protection: ['FPP_plan'] }],
];
/**
 * A plan may stand in both tables under different conditions, as `HCP_plan` does, so a plan key
 * alone doesn't identify an entry.
 */
const standard: [Key, Plans][] = [
  [
    'standard_plan_subtitle_1',
    {
      savings_n_investments: [
        'SSP_plan',
        'FSP_plan',
        'MSP_plan',
        'LGP_plan_bronze_silver',
        'SPP_plan',
        'FIP_plan_bronze_silver',
      ],
      education: ['CEP_plan'],
      takaful: ['TSP_plan', 'HTP_plan'],
    },
  ],
  [
    'standard_plan_subtitle_2',
    {
      health_n_protection: ['HCP_plan', 'CIP_plan'],
      savings_n_investments: ['LGP_plan_gold', 'FIP_plan_gold'],
      retirement: ['RSP_plan'],
    },
  ],
];

const inBoth = (key: Key) => ({ title: en[key], titleInBd: bd[key] });

/** The Premium plans first. Each plan has a page at the insurer's site. */
export function planDetails(site: string): MembershipPlanDetails[] {
  // Groups and plans keep the order in which the tables list them. `picture` reads its file on
  // each call and nothing is cached: one run of `planDetails` makes 11 reads for five different
  // images.
  const plansOf = (plans: Plans) =>
    (Object.keys(plans) as (keyof Plans)[]).map((group) => ({
      ...inBoth(group),
      image: picture(pictures[group]),
      detailList: (plans[group] ?? []).map((plan) => ({
        subtitle: en[plan],
        subtitleInBd: bd[plan],
        url: `${site}/plans/${plan}`,
      })),
    }));
  const limits = (list: [Key, Plans][]) =>
    list.map(([condition, plans]) => ({ ...inBoth(condition), plans: plansOf(plans) }));
  return [
    { ...inBoth('premium_plan_title'), planLimit: limits(premium) },
    { ...inBoth('standard_plan_title'), planLimit: limits(standard) },
  ];
}
