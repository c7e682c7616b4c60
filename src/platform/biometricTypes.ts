export type Sensor = 'Fingerprint' | 'FaceID';
/** `error` names why the user did not pass. */
export type PromptAnswer = { success: boolean; error?: string };
