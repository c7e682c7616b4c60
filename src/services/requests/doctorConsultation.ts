import { config } from '../../config';
import { call, send } from './call';

type Id = string | number;

export type SymptomOption = { id: Id; name: string; nameInBd: string };
export type SymptomCatalogue = { symptoms: SymptomOption[]; symptomDuration: SymptomOption[] };
export type UserDiagnosis = { uuid?: string; durationId: string; symptoms: string[]; 'Other symptom'?: string };

export type PrescriptionHistoryEntry = {
  appointmentId: Id;
  doctorName: string;
  doctorImageUrl?: string | null;
  createdDateTime: string;
  isPrescriptionAvailable: boolean;
};
/** `data` is a PDF as base64, or why there is none when `success` is false. */
export type PrescriptionDownload = { success: boolean; data: string };

const consultations = `${config.API_URL}/doctor-consultation`;

export const diagnosisList = () => call<{ data?: SymptomCatalogue }>('GET', 'freeDoctorConsultation', 'diagnosisList');

export const saveSymptoms = (body: Partial<UserDiagnosis> = {}) =>
  call<{ success: boolean }>('POST', 'freeDoctorConsultation', 'saveSymptoms', { body });

/** Never fails: resolves with the failure in place of an answer, and that has no `data`. */
export const getPrescriptionList = (uuid: string) =>
  send<{ data?: PrescriptionHistoryEntry[] }>('GET', `${consultations}/prescription-history/:uuid`, {
    path: { uuid },
  }).catch((failure): { status?: number; data?: undefined } => failure);

export const getPrescriptionHistoryById = (id: Id) =>
  send<PrescriptionDownload>('GET', `${consultations}/download-prescription/:id`, { path: { id } });
