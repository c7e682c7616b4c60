/** The symptom that asks for the patient's own words. */
export const otherSymptoms = 'Other symptoms';

export const CONSTANTS = { LABEL_DISCLAIMER: 'Disclaimer' } as const;

/** The tiers as they are compared, in lower case. */
export const BASIC = 'basic';
export const STANDARD = 'standard';
export const PREMIUM = 'premium';
