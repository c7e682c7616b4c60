export const CONSTANTS = {
  /** A member was just added, for whom the calculator opens. */
  ADDFAMILY: 'addFamily',
  /** Whom a result is about. */
  FAMILY: 'family',
  MYSELF: 'Myself',
  /** Shown in both languages. */
  MINIMUM_VALUE_ERROR_TEXT: 'Please enter a value equal to or greater than "1".',
} as const;

export type BmiJourney = (typeof CONSTANTS)['ADDFAMILY' | 'FAMILY' | 'MYSELF'];
