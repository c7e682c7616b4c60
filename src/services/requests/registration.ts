import { call } from './call';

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
type Registered = { uuid: string; phoneNumber?: string /** Under maintenance. */; lifeLineDown?: boolean };

export const registrationWithPolicy = (body: RegisterPolicyRequest = {}) =>
  call<Registered>('POST', 'registration', 'registrationWithPolicy', { body });

/** Adds a corporate holder's mobile number. */
export const registrationCompanyUpdatePhone = (body: { uuid?: string; msisdn?: string } = {}) =>
  call<Registered>('PUT', 'registration', 'registrationWithPolicy', { body });

export const registrationEmail = (body: RegisterUserRequest = {}) =>
  call('POST', 'registration', 'registrationEmail', { body });

/** Gives an account to a user who is signed in without one. */
export const updatePingRegistration = (body: RegisterUserRequest = {}) =>
  call('PUT', 'registration', 'registrationEmail', { body, headers: { 'X-referenceid': String(body.profileUuid) } });

export const confirmRegistration = (body: ConfirmRegistrationRequest = {}) =>
  call('POST', 'registration', 'confirmRegistration', { body });

export const getUserGivenName = (msisdn: string) =>
  call<{ data?: string | null }>('GET', 'registration', 'getUserGivenName', { query: { msisdn } });
