import { UUID } from '../endpoints';
import { call } from './call';
import { flag, list, nullable, optional, type Read, record, required, text, textOrNumber } from './readers';

type Id = string | number;

const hospital = record(
  {
    id: textOrNumber,
    /** Goes back to the server with a claim. */
    hospitalName: nullable(text),
    address: text,
    /** "Zerodavoze" or "India" */
    country: text,
    isPastVisited: flag,
    /** The discount, in the hospital's words. */
    offer: optional(text),
    contactNumbers: list(text),
    whatsapp: optional(text),
    email: optional(text),
  },
  ['id', 'hospitalName', 'address'],
);
export type Hospital = Read<typeof hospital>;

export type AvailedDiscountRequest = {
  customerName: string;
  customerMobileNumber?: string | null;
  customerEmailAddress?: string | null;
  hospitalId?: Id;
  hospitalName?: string | null;
  invoiceNumber: string;
  policyNumber: string;
};

const lifeCardDownload = record({ status: required(flag), data: text });
/** `data` is a PDF as base64, or why there is none when `status` is false. */
export type LifeCardDownload = Read<typeof lifeCardDownload>;

export const getHospitalList = (uuid: string, country = 'All', region = 'All') =>
  call('GET', 'lifeCardService', 'visitedHospitals', {
    path: { uuid },
    query: { country, region },
    read: required(list(hospital)),
  });

export const getRegionsList = (country = '') =>
  call('GET', 'lifeCardService', 'regions', { query: { country }, read: record({ regions: list(required(text)) }) });

export const getPatientDetails = () => call('GET', 'profileService', 'getProfile', { path: { uuid: UUID } });

export const savePastVisitedHospital = (body: { hospitalId?: Id; userId?: string } = {}) =>
  call('POST', 'lifeCardService', 'savePastVisit', { body });

/** A non-empty response means that the claim was accepted. */
export const verifyDiscountDetails = (uuid: string, body: AvailedDiscountRequest) =>
  call('POST', 'lifeCardService', 'verifyDiscount', { path: { uuid }, body });

export const downloadLifeCard = (uuid: string) =>
  call('GET', 'lifeCardService', 'downloadLifeCard', { path: { uuid }, read: lifeCardDownload });
