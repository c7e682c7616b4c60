import { config } from '@/config';

export type SupportContact = { person: string; phone: string; ext: string; email: string };
type Section = { title: string; description: string; contacts: SupportContact[] };
export type SupportFaq = { titleId: string; faqTitle: string; content: Section[] };

export const PAY_ONLINE = 'premium online';

/** All share a switchboard and a mailbox. */
const contact = (person: string, ext: string): SupportContact => ({
  person,
  ext,
  phone: config.SECOND_MARKET.PHONE,
  email: config.SECOND_MARKET.EMAIL,
});
const section = (title: string, service: string, ...contacts: SupportContact[]): Section => ({
  title,
  description: `For ${service}, please contact our representatives below.`,
  contacts,
});

const newBusiness = contact('New Business Desk', '101');
const policyServices = contact('Policy Services Desk', '102');

/** The FAQs of the second market. */
export const supportfaqs: SupportFaq[] = [
  {
    titleId: 'policy application',
    faqTitle: 'I want to know status of my new policy application',
    content: [section('New application', 'the status of a new application', newBusiness)],
  },
  {
    titleId: 'policy services',
    faqTitle: 'I want to receive additional policy services',
    content: [
      section('Reinstatement', 'the reinstatement of a policy', policyServices),
      section('Policy Change', 'a change to your policy', policyServices),
      section('Policy Loan', 'a loan on your policy', contact('Policy Loan Desk', '103')),
      section('Policy Maturity', 'a policy that matures', contact('Maturity Desk', '104')),
      section('Policy Surrender', 'the surrender of a policy', contact('Surrender Desk', '105')),
    ],
  },
  {
    titleId: 'policy claim',
    faqTitle: 'I want to make a policy claim',
    content: [
      section('Policy Claim', 'a claim', contact('Life Claims Desk', '106'), contact('Health Claims Desk', '107')),
    ],
  },
  {
    titleId: 'insurance coverage',
    faqTitle: 'I want to buy new insurance coverage',
    content: [section('New Policy', 'a new policy', newBusiness)],
  },
  { titleId: PAY_ONLINE, faqTitle: 'I want to pay my premium online', content: [] },
];
