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
  ['quits the list', placeAfterQuitting, chosen, true, 'FreeDoctorConsultation', chosen],
  ['quits later', placeAfterQuitting, carried, false, 'FreeDoctorConsultation', undefined],
  ['quits', placeAfterQuitting, { ...chosen, prevRouteFreeDoctor: 'dashboard' }, true, 'dashboard', undefined],
  ['quits', placeAfterQuitting, { ...carried, ...cardiac }, false, 'CardiacAssessmentResult', { ...chosen, ...result }],
  ['quits', placeAfterQuitting, { ...carried, ...daily }, true, 'FreeDoctorConsultation', chosen],
  ['ends', placeAfterConsultation, { ...carried, ...daily }, false, 'RestlessFeedBack', outcome],
  [
    'ends',
    placeAfterConsultation,
    { ...carried, ...cardiac },
    false,
    'CardiacAssessmentResult',
    { ...chosen, ...result },
  ],
  ['ends', placeAfterConsultation, { ...cardiac, endConsultationRoute: 'dashboard' }, false, 'dashboard', undefined],
  ['ends', placeAfterConsultation, carried, true, 'FreeDoctorConsultation', chosen],
])('navigates to the right screen for a user who %s (%#)', (_what, place, params, knowsPatient, route, given) => {
  const [name, handed] = place(params, knowsPatient);
  expect(name).toBe(route);
  expect(handed).toEqual(given);
});
