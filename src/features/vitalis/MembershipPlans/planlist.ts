/*
 * Links the insurance plans' translation keys to their web pages and builds bullets from them. The
 * key's first three letters select the page, and the types allow only keys that begin with a
 * listed code.
 */
import { config } from '@/config';
import type { useLocalization } from '@/state/LocalizationProvider';
import type { TextKey } from '@/translations';
import type { PlanBullet } from './planContent';

export type Translate = ReturnType<typeof useLocalization>['translate'];
/**
 * A key such as `LGP_plan_gold` passes because `LGP` is listed; its slice "LGP" then finds the
 * URL. Codes must stay three letters long, or the slice in `planlist` misses them.
 */
export type PlanLabel = Extract<TextKey<'membershipplans'>, `${keyof typeof INSURANCE_PLAN_URLS}_plan${string}`>;

const site = `${config.INSURER_URL}/plans`;

/** Each plan's page on the insurer's site. */
export const INSURANCE_PLAN_URLS = {
  SSP: `${site}/secure-savings`,
  FSP: `${site}/flexible-savings`,
  MSP: `${site}/monthly-savings`,
  LGP: `${site}/life-growth`,
  SPP: `${site}/single-premium`,
  FIP: `${site}/future-investment`,
  CEP: `${site}/child-education`,
  TSP: `${site}/takaful-savings`,
  HTP: `${site}/hajj-takaful`,
  HCP: `${site}/hospital-care`,
  CIP: `${site}/critical-illness`,
  RSP: `${site}/retirement-savings`,
  FPP: `${site}/family-protection`,
};

/** Builds plan bullets from translation keys. Variants of a plan share its URL. */
export const planlist = (translate: Translate, labels: PlanLabel[]): PlanBullet[] =>
  labels.map((label) => ({
    label: translate('membershipplans', label),
    url: INSURANCE_PLAN_URLS[label.slice(0, 3) as keyof typeof INSURANCE_PLAN_URLS],
  }));
