import { config } from '../../config';
import { getData, postData } from '../httpClient';

/** Numbers are texts, several of them separated by commas. */
export type Office = {
  name?: string;
  addressLine1?: string;
  /** May hold "PO Box: " and a number. */
  addressLine2?: string;
  contactNumber?: string;
  tollFree?: string;
  fax?: string;
};

const support = `${config.API_URL}/support/v1`;

export const getOffices = async (): Promise<Office[]> =>
  (await getData(`${support}/contact/offices`)).data?.data?.Offices ?? [];

export const writeToSupport = (form: FormData) =>
  postData(`${support}/email-notification`, form, { headers: { 'Content-Type': 'multipart/form-data' } });
