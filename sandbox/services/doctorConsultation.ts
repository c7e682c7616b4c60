/*
 * Offers the symptom catalogue, stores a user's answers about symptoms, and lists past
 * consultations with their prescriptions. The state is in appointments and diagnoses, which are
 * exported, so other modules can work with the same data. A prescription is not stored:
 * prescriptionOf makes the PDF from the appointment at each download.
 */
import dayjs from 'dayjs';
import { Hono } from 'hono';
import type { PrescriptionHistoryEntry, UserDiagnosis } from '@/services/requests/doctorConsultation';
import { type Doctor, doctors, photoOf } from '../data/doctors';
import { pdf } from '../data/pdf';
import { catalogue } from '../data/symptoms';
import { signedIn } from '../sessions';
import { personBy, resettable } from '../state';

export type Appointment = {
  id: number;
  /** Whose account it is. */
  uuid: string;
  patient: string;
  doctor: Doctor;
  at: Date;
  diagnosis?: string;
  /** Without any there is no prescription. */
  medicines?: [name: string, dose: string][];
};

/**
 * Relies on the order of doctors: its first three entries are the ones in the consultations below.
 */
const [farhana, tanvir, nusrat] = doctors;
const rahim = { uuid: '8b3e4c30-7b3e-11ee-8c99-0242ac120002', patient: 'Rahim Khan' };
/**
 * Runs when the list is built, so the dates are relative to that moment: daysAgo(3, 18) is 18:20
 * three days earlier.
 */
const daysAgo = (days: number, hour: number) => dayjs().subtract(days, 'day').hour(hour).minute(20).toDate();

/** Consultations that are over, the latest first. */
export const appointments = resettable<Appointment[]>(() => [
  { id: 90215, ...rahim, doctor: tanvir, at: daysAgo(3, 18) },
  {
    id: 90127,
    ...rahim,
    doctor: farhana,
    at: daysAgo(24, 10),
    diagnosis: 'Seasonal flu',
    medicines: [
      ['Paracetamol 500 mg', '1 + 1 + 1 after meals, 5 days'],
      ['Cetirizine 10 mg', '0 + 0 + 1, 7 days'],
    ],
  },
  {
    id: 89744,
    ...rahim,
    patient: 'Zayan Khan',
    doctor: nusrat,
    at: daysAgo(71, 21),
    diagnosis: 'Stomach upset',
    medicines: [['Oral rehydration salts', 'after each loose stool, 3 days']],
  },
]);

/** The last answers about the symptoms, by account. */
export const diagnoses = resettable(() => new Map<string, UserDiagnosis>());

/**
 * True only if there is at least one id and each has a match. Option ids may be numbers, so they
 * are compared as text; an undefined id, as from a missing durationId, matches nothing.
 */
const known = (ids: (string | undefined)[], options: { id: string | number }[]) =>
  ids.length > 0 && ids.every((id) => options.some((option) => String(option.id) === id));

/**
 * A medicine is already a pair of name and dose, so it becomes a row as it stands.
 */
export const prescriptionOf = ({ patient, doctor, at, diagnosis = '', medicines = [] }: Appointment) =>
  pdf('Prescription', [
    ['Patient', patient],
    ['Doctor', `${doctor.name}, BMDC ${doctor.bmdcNo}`],
    ['Date', dayjs(at).format('DD MMMM YYYY')],
    ['Diagnosis', diagnosis],
    ...medicines,
  ]);

export const doctorConsultation = new Hono()
  .basePath('/doctor-consultation')
  .use(signedIn)
  .get('/diagnosis', (c) => c.json({ success: true, data: catalogue }))
  .post('/user-diagnosis', async (c) => {
    const body = await c.req.json<UserDiagnosis>();
    const { uuid = '', symptoms = [], durationId } = body;
    if (!personBy(uuid) || !known(symptoms, catalogue.symptoms) || !known([durationId], catalogue.symptomDuration))
      return c.json({ success: false, message: 'Unknown user, symptom or duration.' }, 400);
    diagnoses.now.set(uuid, body);
    return c.json({ success: true });
  })
  .get('/prescription-history/:uuid', (c) => {
    // filter keeps the order of the list, so the history is latest first only as long as
    // appointments is.
    const theirs = appointments.now.filter(({ uuid }) => uuid === c.req.param('uuid'));
    const data = theirs.map(
      ({ id, doctor, at, medicines }): PrescriptionHistoryEntry => ({
        appointmentId: id,
        doctorName: doctor.name,
        doctorImageUrl: photoOf(doctor, c.req.url),
        createdDateTime: dayjs(at).format('DD MMM YYYY, hh:mm A'),
        isPrescriptionAvailable: !!medicines,
      }),
    );
    return c.json({ success: true, data });
  })
  .get('/download-prescription/:id', (c) => {
    const appointment = appointments.now.find(({ id }) => id === Number(c.req.param('id')));
    // An unknown id and a missing prescription get the same answer, with HTTP 200 and the message
    // in data. Only an absent medicines field counts as missing, not an empty list.
    if (!appointment?.medicines) return c.json({ success: false, data: 'The prescription is not ready yet.' });
    return c.json({ success: true, data: prescriptionOf(appointment) });
  });
