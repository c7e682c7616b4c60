/** The symptom option that requires a free-text description. */
export const otherSymptoms = 'Other symptoms';

export const CONSTANTS = { LABEL_DISCLAIMER: 'Disclaimer' } as const;

/** Tier names in lower case, for comparisons. */
export const BASIC = 'basic';
export const STANDARD = 'standard';
export const PREMIUM = 'premium';
