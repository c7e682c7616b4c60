export type Sensor = 'Fingerprint' | 'FaceID';
/** `error` says why authentication failed. */
export type PromptAnswer = { success: boolean; error?: string };
