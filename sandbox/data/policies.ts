import type { AgentInfo } from '@/services/requests/policies';
import { personBy, resettable } from '../state';
import { picture } from './pictures';

/** A policy's terms; the service derives all its other data from them. Amounts are in taka. */
export type Contract = {
  policyNumber: string;
  planName: string;
  insuredName: string;
  /** The amount of each instalment. */
  premium: number;
  /** The interval between two instalments. */
  months: 1 | 3 | 6 | 12;
  /** The number of instalments. */
  paid: number;
  total: number;
  /** When the next one is due, from today. */
  dueInDays: number;
  faceAmount: number;
  lob: '10' | '20' | '40';
  hasEft?: boolean;
  hasEmail?: boolean;
  /** The printed policy is on its way. */
  isNew?: boolean;
};

const contract = (
  policyNumber: string,
  planName: string,
  insuredName: string,
  premium: number,
  rest: Partial<Contract> = {},
): Contract => ({
  policyNumber,
  planName,
  insuredName,
  premium,
  months: 3,
  paid: 9,
  total: 40,
  dueInDays: 21,
  faceAmount: 100 * premium,
  lob: '20',
  hasEmail: true,
  ...rest,
});

/** By the holder's uuid. */
export const policies = resettable<Record<string, Contract[]>>(() => ({
  '8b3e4c30-7b3e-11ee-8c99-0242ac120002': [
    contract('10000001', 'Lifelong Protection', 'Rahim Khan', 5200, { hasEft: true, isNew: true }),
    contract('10000002', 'Education Plan', 'Zayan Khan', 3150, {
      paid: 31,
      total: 144,
      months: 1,
      dueInDays: -6,
      hasEmail: false,
    }),
  ],
  '7a2d3b20-7b3e-11ee-8c99-0242ac120002': [
    contract('10000003', 'Three Payment Plan', 'Amina Rahman', 2400, { lob: '40', dueInDays: 4 }),
  ],
  '9c4f5d40-7b3e-11ee-8c99-0242ac120002': [
    contract('10000004', 'Pension Scheme', 'Rahim Uddin', 4000, { lob: '10', months: 6, paid: 5, total: 30 }),
  ],
}));

const everyContract = () => Object.values(policies.now).flat();
export const contractBy = (policyNumber: string) =>
  everyContract().find((known) => known.policyNumber === policyNumber);
export const isHeld = (policyNumber: string) => !!contractBy(policyNumber);

/** Who owns the policy. */
export const ownerOf = ({ policyNumber }: Contract) => {
  const [uuid] =
    Object.entries(policies.now).find(([, held]) => held.some((known) => known.policyNumber === policyNumber)) ?? [];
  return personBy(uuid)?.profile;
};

/** The code from the policy's phone number was right. */
export function givePolicy(uuid: string, policyNumber: string) {
  const person = personBy(uuid);
  if (!person) return;
  const { profile } = person;
  const insured = `${profile.firstName} ${profile.lastName}`;
  policies.now[uuid] = [...(policies.now[uuid] ?? []), contract(policyNumber, 'Lifelong Protection', insured, 1800)];
  profile.policyNumber ??= policyNumber;
  profile.policyHolderFlag = 'PERSONAL';
}

/** Serves all of them. */
export const agent: AgentInfo = {
  name: 'SALMA AKTER',
  code: 'A-20417',
  status: 'A',
  agencyname: 'DHANMONDI AGENCY',
  contactNumber: '+8801711000099',
  picture: picture('salma'),
};
