/*
 * Submits an enquiry from the lead form, and fetches the regions of a country and the last lead of
 * a user.
 */
import { call } from './call';
import { list, record, required, text } from './readers';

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

/**
 * The list and its entries are both required here, whereas getRegionsList in lifeCard.ts requires
 * only the entries.
 */
export const getLocations = (country: string) =>
  call('GET', 'leadgenService', 'getLocation', {
    query: { country },
    read: record({ regions: required(list(required(text))) }),
  });

export const getLastLead = (uuid: string) => call('GET', 'leadgenService', 'getLastLeadInfo', { path: { uuid } });
