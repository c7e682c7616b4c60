/*
 * Handles signing up, from the first check of an applicant to a finished account. `register`
 * checks the applicant and returns a draft without storing it; `changeNumber` and
 * `checkCredentials` guard later steps, and `addPerson` turns the draft into an account in the
 * shared `people` list. A failed check throws a `Refusal`, which `answerRefusal` converts to a
 * response with status 400. The drafts in `registrations` and the accounts in `people` are
 * separate, and only the latter are searched for existing policy holders.
 */
import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import type { PolicyHolderType } from '@/base/profile';
import { people, personByLogin, resettable } from '../state';
import type { Account } from './accounts';
import { givePolicy } from './policies';

/** Policies that nobody has registered with yet, with their holder's birthday and number; any employee id fits. */
const POLICIES: Record<string, { dateOfBirth: string; phoneNumber: string }> = {
  P1001: { dateOfBirth: '1990-01-01', phoneNumber: '8801712345678' },
};
/**
 * Refused as taken although no person needs to hold it; `NUMBER_OF_A_HOLDER` does the same for
 * phone numbers. Both give a fixed way to reach these errors.
 */
const REGISTERED_POLICY = 'P1002';
const NUMBER_OF_A_HOLDER = '8801711111111';
export const NUMBER_IN_MAINTENANCE = '8801722222222';

/**
 * A draft that is filled step by step. A `NON_POLICY` applicant starts with a phone number, the
 * others with a policy number and what is on file for it.
 */
export type Registration = {
  uuid: string;
  policyHolderType: PolicyHolderType;
  policyNumber?: string;
  dateOfBirth?: string;
  phoneNumber?: string;
  isProven?: boolean;
  givenName?: string;
  username?: string;
  password?: string;
  firstName?: string;
  lastName?: string;
};
export const registrations = resettable(() => new Map<string, Registration>());

export class Refusal extends Error {
  constructor(
    readonly errorCode: string,
    readonly desc: string,
  ) {
    super(desc);
  }
}

export const refuse = (c: Context, errorCode: string, desc: string, message = desc) =>
  c.json({ errors: { errorCode, desc }, message, statusCode: 400 }, 400);

/** For `onError` of a service. */
export function answerRefusal(failure: Error, c: Context) {
  // Other errors are passed on, so a programming mistake doesn't look like a refused input.
  if (!(failure instanceof Refusal)) throw failure;
  return refuse(c, failure.errorCode, failure.desc);
}

/**
 * Profiles keep the number with a plus sign, drafts without it: 8801712345678 is looked up as
 * +8801712345678.
 */
const personByNumber = (phoneNumber: string) =>
  people.now.find(({ profile }) => profile.primaryContactNumber === `+${phoneNumber}`);

function checkNumber(phoneNumber = '') {
  // 880, a digit other than 0 and nine more digits, 13 in all. A missing number becomes an empty
  // string and fails here too.
  if (!/^880[1-9]\d{9}$/.test(phoneNumber)) throw new Refusal('RGR002', 'Not a mobile number');
  if (phoneNumber === NUMBER_OF_A_HOLDER || personByNumber(phoneNumber)?.profile.policyNumber)
    throw new Refusal('RGR001', 'The number belongs to a policy holder');
}

type Applicant = Pick<Registration, 'policyNumber' | 'dateOfBirth'> & {
  policyHolderType?: PolicyHolderType;
  msisdn?: string;
  employeeId?: string;
};

export function register({ policyHolderType = 'NON_POLICY', msisdn, employeeId, ...policy }: Applicant): Registration {
  const registration = { uuid: randomUUID(), policyHolderType };
  if (policyHolderType === 'NON_POLICY') {
    checkNumber(msisdn);
    return { ...registration, phoneNumber: msisdn };
  }
  const { policyNumber = '', dateOfBirth } = policy;
  // Checked before the lookup, so that a policy with an account is reported as such and not as
  // unknown.
  if (policyNumber === REGISTERED_POLICY || people.now.some(({ profile }) => profile.policyNumber === policyNumber))
    throw new Refusal('RGR003', 'The policy has an account');
  const found = POLICIES[policyNumber];
  if (found?.dateOfBirth !== dateOfBirth || (policyHolderType === 'CORPORATE' && !employeeId))
    throw new Refusal('RGR004', 'No such policy');
  // The phone number comes from the policy's record, not from the applicant; `msisdn` isn't used
  // on this path.
  return { ...registration, policyNumber, ...found };
}

/**
 * The check throws before the assignment, so a refused number leaves the old one in place.
 */
export function changeNumber(registration: Registration, msisdn?: string) {
  checkNumber(msisdn);
  registration.phoneNumber = msisdn;
}

/**
 * The latest draft with this number and a given name wins, then the profile's first name, then an
 * empty string.
 */
export const knownGivenName = (phoneNumber: string) =>
  [...registrations.now.values()].findLast((known) => known.phoneNumber === phoneNumber && known.givenName)
    ?.givenName ??
  personByNumber(phoneNumber)?.profile.firstName ??
  '';

type Credentials = Pick<Registration, 'username' | 'password' | 'firstName' | 'lastName'>;

/** The same name with the same password counts as a retry. */
export function checkCredentials({ username, password = '' }: Credentials) {
  // The pattern covers the whole password in any case: Dhaka2024 is refused, but a word with other
  // letters around it passes this test.
  if (/^(welcome|qwerty|abcd|dhaka|bangladesh)\d*$/i.test(password)) throw new Refusal('RGR005', 'Weak password');
  const owner = personByLogin(username);
  // A retry passes here, and `addPerson` then returns early because the login exists, so no second
  // account is made.
  if (owner && owner.password !== password) throw new Refusal('PNG003', 'The user name is taken');
}

/**
 * The login is stored in lower case, while the email keeps the spelling that was typed.
 */
export function giveAccount(person: Account, { username = '', password, firstName, lastName }: Credentials) {
  person.login = username.toLowerCase();
  person.password = password;
  Object.assign(person.profile, { email: username, firstName, lastName });
}

/** Without a user name the account has only a given name and cannot log in. */
export function addPerson(registration: Registration) {
  const { uuid, phoneNumber = '', policyNumber = null, policyHolderType, dateOfBirth } = registration;
  if (registration.username && personByLogin(registration.username)) return;
  // The phone number serves as login until `giveAccount` replaces it. The birthday is turned
  // round: 1990-12-31 becomes 31/12/1990.
  const person: Account = {
    login: phoneNumber,
    who: 'registered in the app',
    answered: 0,
    profile: {
      uuid,
      membership: policyNumber ? 'Standard' : 'Basic',
      membershipInBd: policyNumber ? 'স্ট্যান্ডার্ড' : 'বেসিক',
      dateOfBirth: dateOfBirth?.split('-').reverse().join('/') ?? null,
      primaryContactNumber: `+${phoneNumber}`,
      policyNumber,
      policyHolderFlag: policyHolderType,
      userActivityDetails: null,
    },
  };
  if (registration.username) giveAccount(person, registration);
  people.now.push(person);
  // This must follow the push: `givePolicy` looks the person up by uuid and does nothing if there
  // is none. Other holder types keep the policy number in their profile but get no contract.
  if (policyNumber && policyHolderType === 'PERSONAL') givePolicy(uuid, policyNumber);
}
