/*
 * Covers the free doctor consultation: the symptom catalogue, saving a diagnosis, and listing and
 * downloading prescriptions. Record readers describe the answers, the exported types are derived
 * from them, and each request passes its reader as `read`. The first two requests name their
 * endpoint to `call`; the prescription requests give `send` a URL whose placeholders are filled
 * from `path`.
 */
import { config } from '@/config';
import { call, send } from './call';
import { flag, list, optional, type Read, record, required, text, textOrNumber } from './readers';

type Id = string | number;

const symptomOption = record({ id: required(textOrNumber), name: text, nameInBd: text });
const symptomCatalogue = record({ symptoms: required(list(symptomOption)), symptomDuration: list(symptomOption) });
export type SymptomOption = Read<typeof symptomOption>;
export type SymptomCatalogue = Read<typeof symptomCatalogue>;
/**
 * The quoted key goes into the request body as spelled, space and capital included, so renaming it
 * changes what the server receives.
 */
export type UserDiagnosis = { uuid?: string; durationId: string; symptoms: string[]; 'Other symptom'?: string };

const prescriptionHistoryEntry = record(
  {
    appointmentId: textOrNumber,
    doctorName: text,
    doctorImageUrl: optional(text),
    createdDateTime: text,
    isPrescriptionAvailable: flag,
  },
  ['appointmentId', 'doctorName', 'createdDateTime'],
);
export type PrescriptionHistoryEntry = Read<typeof prescriptionHistoryEntry>;

const prescriptionDownload = record({ success: required(flag), data: text });
/** `data` is a PDF as base64, or why there is none when `success` is false. */
export type PrescriptionDownload = Read<typeof prescriptionDownload>;

const consultations = `${config.API_URL}/doctor-consultation`;

export const diagnosisList = () =>
  call('GET', 'freeDoctorConsultation', 'diagnosisList', { read: record({ data: required(symptomCatalogue) }) });

/**
 * Without an argument it posts an empty object, and Partial accepts a diagnosis with fields left
 * out, so completeness is up to the caller.
 */
export const saveSymptoms = (body: Partial<UserDiagnosis> = {}) =>
  call('POST', 'freeDoctorConsultation', 'saveSymptoms', { body, read: record({ success: flag }) });

/** Never rejects: it resolves with the error, which has no `data`, instead of the response. */
export const getPrescriptionList = (uuid: string) =>
  send('GET', `${consultations}/prescription-history/:uuid`, {
    path: { uuid },
    read: record({ data: list(prescriptionHistoryEntry) }),
  }).catch((failure): { status?: number; data?: undefined } => failure);

/**
 * Has no catch, unlike getPrescriptionList, so a failed request rejects and the caller has to
 * handle it.
 */
export const getPrescriptionHistoryById = (id: Id) =>
  send('GET', `${consultations}/download-prescription/:id`, { path: { id }, read: prescriptionDownload });
