import type { Place } from '@/features/shared/EntryRules/places';
import type { CardiacResultParams } from '@/features/vitalis/CardiacAssestment/journey';
import type { SymptomOption } from '@/services/requests/doctorConsultation';
import { isInStack, replace, returnTo } from '@/state/navigation';

const MODES = ['video', 'audio', 'chat'] as const;
export type ConsultationMode = (typeof MODES)[number];

/** The chosen mode; undefined if the journey was entered without one. */
export const modeOf = (params: ConsultationJourneyParams | undefined) => MODES.find((mode) => mode === params?.title);

/** The user as "Myself", or a family member. Empty if the consultation starts without the patient picker. */
export type Patient = Pick<CardiacResultParams, 'firstName' | 'lastName' | 'relationship' | 'id'>;

/** Passed from screen to screen throughout a free consultation. Each screen reads what it needs. */
export type ConsultationJourneyParams = Patient &
  Partial<Pick<CardiacResultParams, 'myself' | 'risk_calculation'>> & {
    title?: ConsultationMode;
    /** The mode to continue with after the intro screen. */
    nextRoute?: ConsultationMode;

    /** From the duration step on, the patient's fields have these names; `relationship` keeps its own. */
    selectedFirstName?: Patient['firstName'];
    selectedLastName?: Patient['lastName'];
    associateId?: Patient['id'];

    /** Used only by the duration step. */
    symptoms?: string[];
    symptomsDuration?: SymptomOption[];
    others?: string;

    /** "dashboard" if quitting before the consultation leads to the dashboard. */
    prevRouteFreeDoctor?: string;
    /** "dashboard" if a finished consultation leads to the dashboard. */
    endConsultationRoute?: string;
    /** The journey began at a cardiac result, and returns to it with that screen's parameters. */
    isCardiacJourney?: boolean;
    prevRoute?: string | CardiacResultParams['prevRoute'];
    /** The journey began at a bad daily assessment outcome, and returns to it with the same texts. */
    isDailyAssessmentJourney?: boolean;
    feedbackTitle?: string;
    feedbackDescription?: string;
    isBasic?: boolean;
    /** Only the upgrade screen reads this. */
    isAssessment?: boolean;
  };

/** The patient, with the field names that the first screens use. */
export const patientOf = (params: ConsultationJourneyParams): Patient => ({
  firstName: params.selectedFirstName ?? params.firstName,
  lastName: params.selectedLastName ?? params.lastName,
  id: params.associateId ?? params.id,
  relationship: params.relationship,
});

/** The mode picker's route. Only some ways back to it keep the patient. */
const modes = (params: ConsultationJourneyParams, knowsPatient: boolean): Place => [
  'FreeDoctorConsultation',
  knowsPatient ? patientOf(params) : undefined,
];

const cardiacResult = (params: ConsultationJourneyParams): Place => {
  const { myself, risk_calculation, prevRoute } = params;
  return ['CardiacAssessmentResult', { ...patientOf(params), myself, risk_calculation, prevRoute }];
};

/** Where to navigate when the user quits before the consultation. */
export function placeAfterQuitting(params: ConsultationJourneyParams, knowsPatient: boolean): Place {
  if (params.prevRouteFreeDoctor) return ['dashboard'];
  return params.isCardiacJourney ? cardiacResult(params) : modes(params, knowsPatient);
}

/** Where to navigate after a finished consultation. */
export function placeAfterConsultation(params: ConsultationJourneyParams, knowsPatient: boolean): Place {
  const { isBasic, feedbackDescription, feedbackTitle } = params;
  if (params.endConsultationRoute) return ['dashboard'];
  if (params.isCardiacJourney) return cardiacResult(params);
  if (params.isDailyAssessmentJourney) return ['RestlessFeedBack', { isBasic, feedbackDescription, feedbackTitle }];
  return modes(params, knowsPatient);
}

/** Leaves the journey. If the target is not in the stack, it replaces the current screen. */
export function leaveFor([name, params]: Place) {
  if (name === 'dashboard' || isInStack(name)) returnTo(name, params);
  else replace(name, params);
}
