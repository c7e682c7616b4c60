import { type ConsultationJourneyParams, placeAfterConsultation, placeAfterQuitting } from './journey';

const chosen = { firstName: 'Ayesha', lastName: 'Khan', id: 101, relationship: 'Spouse' };
const carried = {
  selectedFirstName: 'Ayesha',
  selectedLastName: 'Khan',
  associateId: 101,
  relationship: 'Spouse',
  symptoms: ['1'],
};
const result = { myself: false, risk_calculation: { risk: 'High' }, prevRoute: { name: 'MyHealth' } } as const;
const cardiac = { isCardiacJourney: true, ...result };
const daily = { isDailyAssessmentJourney: true, feedbackTitle: 'Sorry', feedbackDescription: 'Rest', isBasic: false };
const outcome = { feedbackTitle: 'Sorry', feedbackDescription: 'Rest', isBasic: false };

test.each<[string, typeof placeAfterQuitting, ConsultationJourneyParams, boolean, string, object | undefined]>([
  ['quits with the patient known', placeAfterQuitting, chosen, true, 'FreeDoctorConsultation', chosen],
  ['quits with the patient unknown', placeAfterQuitting, carried, false, 'FreeDoctorConsultation', undefined],
  [
    'quits after coming from the dashboard',
    placeAfterQuitting,
    { ...chosen, prevRouteFreeDoctor: 'dashboard' },
    true,
    'dashboard',
    undefined,
  ],
  [
    'quits after a cardiac assessment',
    placeAfterQuitting,
    { ...carried, ...cardiac },
    false,
    'CardiacAssessmentResult',
    { ...chosen, ...result },
  ],
  [
    'quits after a daily assessment',
    placeAfterQuitting,
    { ...carried, ...daily },
    true,
    'FreeDoctorConsultation',
    chosen,
  ],
  [
    'finishes after a daily assessment',
    placeAfterConsultation,
    { ...carried, ...daily },
    false,
    'RestlessFeedBack',
    outcome,
  ],
  [
    'finishes after a cardiac assessment',
    placeAfterConsultation,
    { ...carried, ...cardiac },
    false,
    'CardiacAssessmentResult',
    { ...chosen, ...result },
  ],
  [
    'finishes with an explicit end route',
    placeAfterConsultation,
    { ...cardiac, endConsultationRoute: 'dashboard' },
    false,
    'dashboard',
    undefined,
  ],
  ['finishes an ordinary consultation', placeAfterConsultation, carried, true, 'FreeDoctorConsultation', chosen],
])('navigates to the right screen for a user who %s', (_what, place, params, knowsPatient, route, given) => {
  const [name, handed] = place(params, knowsPatient);
  expect(name).toBe(route);
  expect(handed).toEqual(given);
});
