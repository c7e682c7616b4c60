/** The symptom that asks for the patient's own words. */
export const otherSymptoms = 'Other symptoms';

export const CONSTANTS = { LABEL_DISCLAIMER: 'Disclaimer' } as const;
