/** This edition is in English only. */
export const REQUIRED = 'This field is required';
export const CALL = 'Call Customer Support';
export const OWNER = { question: 'Do you own any Orvanta policies?', yes: 'Yes', no: 'No' };
