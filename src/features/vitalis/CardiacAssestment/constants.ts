/**
 * Holds the literal strings for risk levels and membership tiers; the `Risk` type is derived from
 * three of them.
 */
export const CARDIAC_ASSESSMENT = 'Cardiac Assessment';

export const CONSTANTS = {
  LOW_RISK: 'Low',
  MODERATE_RISK: 'Moderate',
  HIGH_RISK: 'High',
  /** English in both languages. */
  PREMIUM_TEXT: 'Consult a doctor for free',
  BASIC: 'Basic',
  STANDARD: 'Standard',
  PREMIUM: 'Premium',
} as const;

export type Risk = (typeof CONSTANTS)['LOW_RISK' | 'MODERATE_RISK' | 'HIGH_RISK'];
