import { call } from './call';

export type LeadEnquiry = {
  firstName: string;
  lastName?: string;
  location: string;
  /** "+880" and the ten digits. */
  contactNo: string;
  email?: string;
  membership: string;
  profileId?: string;
  /** The route that led to the form. */
  originatedFrom: string;
  originatedFromId?: string | number;
};

export const saveLeadGen = (body: LeadEnquiry) => call('POST', 'leadgenService', 'generateEnquiry', { body });

export const getLocations = (country: string) =>
  call<{ regions?: string[] }>('GET', 'leadgenService', 'getLocation', { query: { country } });

export const getLastLead = (uuid: string) => call('GET', 'leadgenService', 'getLastLeadInfo', { path: { uuid } });
