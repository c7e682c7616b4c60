export const CONSTANTS = {
  /** The calculator opens for a member who was just added. */
  ADDFAMILY: 'addFamily',
  /** Who a result is for. */
  FAMILY: 'family',
  MYSELF: 'Myself',
  /** English in both languages. */
  MINIMUM_VALUE_ERROR_TEXT: 'Please enter a value equal to or greater than "1".',
} as const;

export type BmiJourney = (typeof CONSTANTS)['ADDFAMILY' | 'FAMILY' | 'MYSELF'];
