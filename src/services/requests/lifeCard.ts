import type { UserProfile } from '../../base/profile';
import { UUID } from '../endpoints';
import { call } from './call';

type Id = string | number;

export type Hospital = {
  id: Id;
  hospitalName?: string;
  address?: string;
  /** "Zerodavoze" or "India" */
  country: string;
  isPastVisited: boolean;
  /** The discount, in the hospital's words. */
  offer?: string | null;
  contactNumbers?: string[];
  whatsapp?: string | null;
  email?: string | null;
};
export type AvailedDiscountRequest = {
  customerName: string;
  customerMobileNumber?: string | null;
  customerEmailAddress?: string | null;
  hospitalId: Id;
  hospitalName?: string;
  invoiceNumber: string;
  policyNumber: string;
};
/** `data` is a PDF as base64, or why there is none when `status` is false. */
export type LifeCardDownload = { status: boolean; data?: string };

export const getHospitalList = (uuid: string, country = 'All', region = 'All') =>
  call<Hospital[]>('GET', 'lifeCardService', 'visitedHospitals', { path: { uuid }, query: { country, region } });

export const getRegionsList = (country = '') =>
  call<{ regions?: string[] }>('GET', 'lifeCardService', 'regions', { query: { country } });

export const getPatientDetails = () =>
  call<UserProfile>('GET', 'profileService', 'getProfile', { path: { uuid: UUID } });

export const savePastVisitedHospital = (body: { hospitalId?: Id; userId?: string } = {}) =>
  call('POST', 'lifeCardService', 'savePastVisit', { body });

/** A non-empty answer accepts the claim. */
export const verifyDiscountDetails = (uuid: string, body: AvailedDiscountRequest) =>
  call('POST', 'lifeCardService', 'verifyDiscount', { path: { uuid }, body });

export const downloadLifeCard = (uuid: string) =>
  call<LifeCardDownload>('GET', 'lifeCardService', 'downloadLifeCard', { path: { uuid } });
