/*
 * Sends the requests of signing up, each as a thin wrapper that gives `call` a method and the
 * endpoint's name. Two endpoint names serve a POST and a PUT alike, so the method alone tells a
 * new registration from an addition to one. Bodies default to an empty object and their fields are
 * optional, so the types don't force a caller to supply anything.
 */
import { call } from './call';
import { flag, record, text } from './readers';

export type RegisterPolicyRequest = {
  policyHolderType?: 'NON_POLICY' | 'PERSONAL' | 'CORPORATE';
  /** "880" and the ten digits. */
  msisdn?: string;
  policyNumber?: string;
  /** "YYYY-MM-DD" */
  dateOfBirth?: string;
  employeeId?: string;
};
export type RegisterUserRequest = {
  uuid?: string;
  username?: string;
  email?: string;
  password?: string;
  firstName?: string;
  lastName?: string;
  profileUuid?: string;
};
export type ConfirmRegistrationRequest = { uuid?: string; password?: string; givenName?: string };

/**
 * Shared by the POST and the PUT for policies, so both yield the same fields. An empty `uuid` has
 * two meanings, and `lifeLineDown` tells them apart.
 */
const registered = record({
  /** Empty under maintenance. Without it nothing was registered. */
  uuid: text,
  phoneNumber: text,
  /** Under maintenance. */
  lifeLineDown: flag,
});

export const registrationWithPolicy = (body: RegisterPolicyRequest = {}) =>
  call('POST', 'registration', 'registrationWithPolicy', { body, read: registered });

/** Adds a corporate holder's mobile number. */
export const registrationCompanyUpdatePhone = (body: { uuid?: string; msisdn?: string } = {}) =>
  call('PUT', 'registration', 'registrationWithPolicy', { body, read: registered });

export const registrationEmail = (body: RegisterUserRequest = {}) =>
  call('POST', 'registration', 'registrationEmail', { body });

/** Creates a full account for a user who is signed in without one. */
export const updatePingRegistration = (body: RegisterUserRequest = {}) =>
  call('PUT', 'registration', 'registrationEmail', { body, headers: { 'X-referenceid': String(body.profileUuid) } });

export const confirmRegistration = (body: ConfirmRegistrationRequest = {}) =>
  call('POST', 'registration', 'confirmRegistration', { body });

/**
 * The name arrives as plain text directly under `data`, not inside a user object.
 */
export const getUserGivenName = (msisdn: string) =>
  call('GET', 'registration', 'getUserGivenName', { query: { msisdn }, read: record({ data: text }) });
