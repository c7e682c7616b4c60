import type { Place } from '@/features/shared/EntryRules/places';
import type { CardiacResultParams } from '@/features/vitalis/CardiacAssestment/journey';
import type { SymptomOption } from '@/services/requests/doctorConsultation';
import { isInStack, replace, returnTo } from '@/state/navigation';

const MODES = ['video', 'audio', 'chat'] as const;
export type ConsultationMode = (typeof MODES)[number];

/** The chosen mode; nothing where the journey was entered without one. */
export const modeOf = (params: ConsultationJourneyParams | undefined) => MODES.find((mode) => mode === params?.title);

/** Who is ill: the user as "Myself", or one of the family. Nobody is known where a consultation starts without a choice. */
export type Patient = Pick<CardiacResultParams, 'firstName' | 'lastName' | 'relationship' | 'id'>;

/** Handed from screen to screen, from the entry of a free consultation to its end. Each screen reads what it needs. */
export type ConsultationJourneyParams = Patient &
  Partial<Pick<CardiacResultParams, 'myself' | 'risk_calculation'>> & {
    title?: ConsultationMode;
    /** The mode, for the introduction of a first visit. */
    nextRoute?: ConsultationMode;

    /** From the step of the duration on, the patient bears these names; `relationship` stays. */
    selectedFirstName?: Patient['firstName'];
    selectedLastName?: Patient['lastName'];
    associateId?: Patient['id'];

    /** For the step of the duration only. */
    symptoms?: string[];
    symptomsDuration?: SymptomOption[];
    others?: string;

    /** "dashboard" when the home host is where somebody lands who quits before the consultation. */
    prevRouteFreeDoctor?: string;
    /** "dashboard" when the home host is where a finished consultation leads. */
    endConsultationRoute?: string;
    /** The journey began at a cardiac result, and returns to it with what that page was given. */
    isCardiacJourney?: boolean;
    prevRoute?: string | CardiacResultParams['prevRoute'];
    /** The journey began where the daily assessment ended badly, and returns to the texts that were shown there. */
    isDailyAssessmentJourney?: boolean;
    feedbackTitle?: string;
    feedbackDescription?: string;
    isBasic?: boolean;
    /** Only the offer of an upgrade reads it. */
    isAssessment?: boolean;
  };

/** The patient under the names of the first screens. */
export const patientOf = (params: ConsultationJourneyParams): Patient => ({
  firstName: params.selectedFirstName ?? params.firstName,
  lastName: params.selectedLastName ?? params.lastName,
  id: params.associateId ?? params.id,
  relationship: params.relationship,
});

/** The choice of a mode. Only some ways back to it remember the patient. */
const modes = (params: ConsultationJourneyParams, knowsPatient: boolean): Place => [
  'FreeDoctorConsultation',
  knowsPatient ? patientOf(params) : undefined,
];

const cardiacResult = (params: ConsultationJourneyParams): Place => {
  const { myself, risk_calculation, prevRoute } = params;
  return ['CardiacAssessmentResult', { ...patientOf(params), myself, risk_calculation, prevRoute }];
};

/** Where somebody lands who quits before the consultation. */
export function placeAfterQuitting(params: ConsultationJourneyParams, knowsPatient: boolean): Place {
  if (params.prevRouteFreeDoctor) return ['dashboard'];
  return params.isCardiacJourney ? cardiacResult(params) : modes(params, knowsPatient);
}

/** Where a consultation leads that is over. */
export function placeAfterConsultation(params: ConsultationJourneyParams, knowsPatient: boolean): Place {
  const { isBasic, feedbackDescription, feedbackTitle } = params;
  if (params.endConsultationRoute) return ['dashboard'];
  if (params.isCardiacJourney) return cardiacResult(params);
  if (params.isDailyAssessmentJourney) return ['RestlessFeedBack', { isBasic, feedbackDescription, feedbackTitle }];
  return modes(params, knowsPatient);
}

/** Leaves the journey. Where the page does not lie below, it takes the place of the open one, which is over. */
export function leaveFor([name, params]: Place) {
  if (name === 'dashboard' || isInStack(name)) returnTo(name, params);
  else replace(name, params);
}
