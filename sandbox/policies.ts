import type { AgentInfo, PolicySummary } from '../src/services/requests/policies';
import type { Product } from '../src/services/requests/products';
import { picture } from './pictures';
import { kept, personBy } from './state';

const policy = (
  policyNumber: string,
  productName: string,
  insuredName: string,
  amountValue: number,
  rest: Partial<PolicySummary> = {},
): PolicySummary => ({
  policyNumber,
  productName,
  insuredName,
  amountTitle: 'Premium',
  amountValue,
  status: 'Active',
  colorCode: '#00ACA0',
  statusDescription: `Premium Due_৳${amountValue}_Due Date_31-Dec-2026`,
  dueDatePassed: false,
  policyTrackerButtonAvailable: false,
  ...rest,
});

/** By the holder's uuid. */
export const policies = kept<Record<string, PolicySummary[]>>(() => ({
  '8b3e4c30-7b3e-11ee-8c99-0242ac120002': [
    policy('10000001', 'Lifelong Protection', 'Rahim Khan', 5200, { policyTrackerButtonAvailable: true }),
    policy('10000002', 'Education Plan', 'Zayan Khan', 3150, { dueDatePassed: true }),
  ],
  '7a2d3b20-7b3e-11ee-8c99-0242ac120002': [policy('10000003', 'Three Payment Plan', 'Amina Rahman', 2400)],
  '9c4f5d40-7b3e-11ee-8c99-0242ac120002': [policy('10000004', 'Pension Scheme', 'Rahim Uddin', 4000)],
}));

export const isHeld = (policyNumber: string) =>
  Object.values(policies.now).some((held) => held.some((known) => known.policyNumber === policyNumber));

/** The code from the policy's phone number was right. */
export function givePolicy(uuid: string, policyNumber: string) {
  const person = personBy(uuid);
  if (!person) return;
  const { profile } = person;
  const insured = `${profile.firstName} ${profile.lastName}`;
  policies.now[uuid] = [...(policies.now[uuid] ?? []), policy(policyNumber, 'Lifelong Protection', insured, 1800)];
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
  picture: picture('ayesha'),
};

export const products: Product[] = [
  {
    id: 1,
    productCategory: 'Savings',
    title: 'Three Payment Plan',
    premium: 2400,
    productDescription: 'Money back at three moments of your life, and cover all along.',
    productImage: picture('productSavings'),
  },
  {
    id: 2,
    productCategory: 'Education',
    title: 'Education Plan',
    premium: 3150,
    productDescription: 'Your child studies on, whatever happens to you.',
    productImage: picture('productEducation'),
  },
  {
    id: 3,
    productCategory: 'Pension',
    title: 'Pension Scheme',
    premium: 4000,
    productDescription: 'A monthly income for the years after work.',
    productImage: picture('productPension'),
  },
];
