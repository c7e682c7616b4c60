/*
 * Builds the address of each feature's survey when the module loads. The configuration supplies
 * the common parts and a pass for each survey, and the calls add the campaign and the wave. A wave
 * id is exported beside its link and is also what the link is built from, so the two can't differ.
 */
import { config } from '@/config';

const { SURVEY_URL, SURVEY_USER, SURVEY_NIF, SURVEY_CENTRO, SURVEY_PASSES } = config;

// Each feature has its own survey. The survey sheet appends the user's language to a link, even if it already has one.
const link = (pass: keyof typeof SURVEY_PASSES, campaign: number, waveId: string, language = '') =>
  `${SURVEY_URL}?user=${SURVEY_USER}&pass=${SURVEY_PASSES[pass]}&nif=${SURVEY_NIF}&centro=${SURVEY_CENTRO}&campanya=${campaign}&oleada=${waveId}${language}`;
/**
 * Starts with "&" because `link` puts it directly behind the wave id.
 */
const english = '&idm=en';

export const FreeDoctorConsultationVideoWaveId = '113171';
export const FreeDoctorConsultationVideoUrl = link('DOCTOR_VIDEO', 4662, FreeDoctorConsultationVideoWaveId);

export const FreeAudioConsultationChatWaveId = '113174';
export const FreeAudioConsultationChatUrl = link('DOCTOR_CHAT', 4664, FreeAudioConsultationChatWaveId);

export const FreeAudioCallWaveId = '113173';
export const FreeAudioCallUrl = link('AUDIO_CALL', 4663, FreeAudioCallWaveId);

export const DiabeticAssessmentWaveId = '113178';
export const DiabeticAssessmentUrl = link('DIABETES', 4667, DiabeticAssessmentWaveId, english);

export const LifeCardWaveId = '113180';
export const LifeCardUrl = link('LIFE_CARD', 4669, LifeCardWaveId, english);

/**
 * The campaign and wave belong to this survey alone: the link ends in
 * "&campanya=4665&oleada=113175&idm=en".
 */
export const BmiCalculatorWaveId = '113175';
export const BmiCalculatorUrl = link('BMI', 4665, BmiCalculatorWaveId, english);

/**
 * Built without a language, so the link ends with the wave id, "&oleada=113179".
 */
export const BloodSugarWaveId = '113179';
export const BloodSugarUrl = link('BLOOD_SUGAR', 4668, BloodSugarWaveId);

export const HomepageWaveId = '113181';
export const HomepageUrl = link('HOMEPAGE', 4670, HomepageWaveId, english);

export const CardiacAssesmentWaveId = '113176';
export const CardiacAssesmentUrl = link('CARDIAC', 4666, CardiacAssesmentWaveId);
