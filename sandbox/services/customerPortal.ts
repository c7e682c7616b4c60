/*
 * Answers the policy screens with records and with documents made on request. Most GET routes go
 * through forPolicy, which finds the policy and sends the answer as JSON, so the handlers inside
 * deal only with a policy that exists. Records come from the functions of policyRecords, while
 * receipt, statement and some routes build their rows and hand them to document, which calls pdf.
 * Apart from the policy list, answers share the envelope made by given and nothing.
 */
import { type Context, Hono } from 'hono';
import type { StatementReportRequest } from '@/services/requests/customerPortal';
import { pdf } from '../data/pdf';
import { agent, type Contract, contractBy, policies } from '../data/policies';
import {
  beneficiariesOf,
  certificateYears,
  contactOf,
  coverageOf,
  eftOf,
  financesOf,
  infoOf,
  progressOf,
  summaryOf,
  transactionsOf,
} from '../data/policyRecords';
import { signedIn } from '../sessions';

type Rows = Parameters<typeof pdf>[1];

const given = <Data>(data: Data) => ({ status: true, data, message: '' });
/**
 * A refusal keeps the shape of given, with status false and null data. It goes out with HTTP 200,
 * so a client must look at status and not at the HTTP code.
 */
const nothing = (message: string) => ({ status: false, data: null, message });
/**
 * 12500 becomes 'BDT 12,500.00' and a missing amount 'BDT 0.00'. The decimals are fixed text, and
 * only a number gets separators; a string passes through unchanged.
 */
const taka = (amount: string | number = 0) => `BDT ${amount.toLocaleString('en-US')}.00`;

/** Responds for the policy that the path or the query names. */
const forPolicy = (answer: (policy: Contract, c: Context) => object) => (c: Context) => {
  // The path wins over the query, which serves routes without :policy, such as
  // /policy/riders/details. Those need policyNumber in the query even where the answer ignores the
  // policy, as for year-data.
  const policy = contractBy(c.req.param('policy') ?? c.req.query('policyNumber') ?? '');
  return c.json(policy ? answer(policy, c) : nothing('This policy is not known.'));
};

/**
 * Policy, plan and owner come first, then the caller's rows. The result is already wrapped by
 * given, so callers return it as it is or take its data.
 */
function document(title: string, policy: Contract, rows: Rows = []) {
  const { ownerName = '', planName = '' } = infoOf(policy);
  return given(pdf(title, [['Policy', policy.policyNumber], ['Plan', planName], ['Owner', ownerName], ...rows]));
}

function receipt(policy: Contract, receiptNumber?: string) {
  const payments = transactionsOf(policy);
  // Without a number the first payment is taken, so the route for the last receipt relies on
  // transactionsOf listing the latest first. An unknown number or an empty list leaves payment
  // undefined.
  const payment = receiptNumber ? payments.find((known) => known.receiptNumber === receiptNumber) : payments[0];
  if (!payment) return nothing('There is no receipt for this payment.');
  return document('E-Receipt', policy, [
    ['Receipt', payment.receiptNumber ?? ''],
    ['Date', payment.paymentDate ?? ''],
    ['Amount', taka(payment.amount)],
    ['Paid by', payment.paymentMethod ?? ''],
  ]);
}

/**
 * Turns a day-first date round so that comparing text follows the calendar: '05/03/2024' becomes
 * '2024-03-05'. Day and month need two digits, and the input must not start with the year.
 */
const dayOf = (date: string) => date.split(/[-/]/).reverse().join('-');

function statement(policy: Contract, { fromDate, toDate, paymentMethods, paymentTypes }: StatementReportRequest) {
  // An empty list, or one of empty strings only, means no restriction. Otherwise the value must be
  // in the list exactly.
  const isChosen = (choice: string[], value = '') => !choice.some(Boolean) || choice.includes(value);
  // Both ends of the range are included, and an end left empty is open.
  const payments = transactionsOf(policy).filter(
    ({ filterDate = '', paymentMethod, paymentType }) =>
      (!fromDate || dayOf(filterDate) >= dayOf(fromDate)) &&
      (!toDate || dayOf(filterDate) <= dayOf(toDate)) &&
      isChosen(paymentMethods, paymentMethod) &&
      isChosen(paymentTypes, paymentType),
  );
  return document(
    'Policy Statement',
    policy,
    payments.map(({ paymentDate = '', amount, paymentMethod }) => [paymentDate, `${taka(amount)}  ${paymentMethod}`]),
  );
}

/**
 * The fourth entry names the page that a link opens. The loan rows have none, so their links go
 * out without a url.
 */
const links = {
  en: [
    ['Loan Submission', 'Borrow from what your policy is worth.', 'Apply now'],
    ['Change of contact details', 'A new address or telephone number.', 'Submit', 'contact-details'],
    ['Premium payment details', 'You paid at a bank? Send us the slip.', 'Submit', 'payment-details'],
    ['Policy reinstatement', 'Bring a lapsed policy back to life.', 'Submit', 'reinstatement'],
  ],
  bd: [
    ['লোন আবেদন', 'আপনার পলিসির মূল্য থেকে ঋণ নিন।', 'আবেদন করুন'],
    ['যোগাযোগের তথ্য পরিবর্তন', 'নতুন ঠিকানা বা ফোন নম্বর।', 'জমা দিন', 'contact-details'],
    ['প্রিমিয়াম পরিশোধের তথ্য', 'ব্যাংকে টাকা দিয়েছেন? রসিদটি পাঠান।', 'জমা দিন', 'payment-details'],
    ['পলিসি পুনর্বহাল', 'তামাদি পলিসি আবার চালু করুন।', 'জমা দিন', 'reinstatement'],
  ],
};

const v1 = new Hono()
  // Before the next route, which would take "list" for a policy number.
  .get('/policy/policy-info/list', (c) =>
    c.json({ data: (policies.now[c.req.query('uuid') ?? ''] ?? []).map(summaryOf) }),
  )
  .get(
    '/policy/policy-info/:policy',
    forPolicy((policy) => given(infoOf(policy))),
  )
  .get(
    '/policy/agent-info/:policy',
    forPolicy(() => given(agent)),
  )
  .get(
    '/policy/beneficiary-list/:policy',
    forPolicy((policy) => given(beneficiariesOf(policy))),
  )
  .get(
    '/policy/contact/info/:policy',
    forPolicy((policy) => given(contactOf(policy))),
  )
  .get(
    '/policy/riders/details',
    forPolicy((policy) => given(coverageOf(policy))),
  )
  .get(
    '/payment/financial-detail/:policy',
    forPolicy((policy) => ({ ...given(financesOf(policy)), isLifeLineDown: false })),
  )
  .get(
    '/payment/transaction/details/list/:policy',
    forPolicy((policy) => given(transactionsOf(policy))),
  )
  .get(
    '/payment/financial/get-infograph/:policy',
    forPolicy((policy) => given(progressOf(policy))),
  )
  .get(
    '/payment/eft-info/:policy',
    forPolicy((policy) => {
      const eft = eftOf(policy);
      return eft ? given(eft) : nothing('EFT is not enrolled.');
    }),
  )
  .get(
    '/url/referrer',
    forPolicy(({ policyNumber }) => given(`https://app.orvanta.example/refer/${policyNumber}`)),
  )
  .get('/online/submission/links', (c) => {
    const site = `${new URL(c.req.url).origin}/orvanta`;
    // Any code other than 'bd', or none at all, gets the English texts.
    const known = links[c.req.query('language-code') === 'bd' ? 'bd' : 'en'];
    return c.json(
      given(
        known.map(([title, description, btnText, page]) => ({
          title,
          description,
          btnText,
          ...(page && { url: `${site}/${page}` }),
        })),
      ),
    );
  })
  .get(
    '/policy/last/e-receipt/report/:policy',
    forPolicy((policy) => receipt(policy)),
  )
  .get(
    '/policy/e-receipt/statement/report/:policy/:receipt',
    forPolicy((policy, c) => receipt(policy, c.req.param('receipt'))),
  )
  .get(
    '/policy/bonus/statements/report/:policy',
    forPolicy((policy) =>
      policy.lob === '20' ? document('Bonus Statement', policy) : nothing('This plan earns no bonus.'),
    ),
  )
  .get(
    '/policy/annual/statements/report/:policy',
    forPolicy((policy) => document('Annual Statement', policy)),
  )
  .get(
    '/certificate/premium-certificate/year-data',
    forPolicy(() => given(certificateYears())),
  )
  .get(
    '/certificate/premium-certificate/:policy/:from/:to',
    forPolicy((policy, c) => {
      const { from = '', to = '' } = c.req.param() as Record<string, string>;
      // from and to are compared as they come, so they must have the year-first form that dayOf
      // gives. Both days are included.
      const paid = transactionsOf(policy).filter(({ filterDate = '' }) => {
        const day = dayOf(filterDate);
        return day >= from && day <= to;
      });
      if (!paid.length) return nothing('No premium was paid in this year.');
      // Number() makes sure that amounts given as text are added and not joined.
      const total = paid.reduce((sum, { amount = 0 }) => sum + Number(amount), 0);
      return document('Premium Certificate', policy, [
        ['From', from],
        ['To', to],
        ['Premium paid', taka(total)],
      ]);
    }),
  )
  .get(
    '/certificate/coupon-certificate/:policy',
    forPolicy(() => nothing('There is no coupon certificate.')),
  );

const v2 = new Hono()
  .post('/policy/statements/report', async (c) => {
    // The policy number is in the body, where forPolicy does not look, so this route does its own
    // lookup and refusal.
    const request = await c.req.json<StatementReportRequest>();
    const policy = contractBy(request.policyNumber);
    return c.json(policy ? statement(policy, request) : nothing('This policy is not known.'));
  })
  .get(
    '/certificate/insurance-certificate/:policy',
    forPolicy((policy) => document('Insurance Certificate', policy)),
  )
  .get(
    '/certificate/surrender-certificate/:policy',
    forPolicy(() => nothing('The policy is not surrendered.')),
  )
  .get(
    '/certificate/partial-maturity-certificate/:policy',
    forPolicy((policy) => {
      if (policy.planName !== 'Three Payment Plan') return nothing('Nothing has matured yet.');
      // Takes each PDF out of its envelope, so that both fit into the single one returned below.
      const [certificate1, certificate2] = ['First', 'Second'].map(
        (which) => document(`${which} Partial Maturity`, policy).data,
      );
      return given({ certificate1, certificate2 });
    }),
  );

/** What the policy screens show: records, and documents as PDF. */
export const customerPortal = new Hono()
  .basePath('/policy-service/api')
  .use(signedIn)
  .route('/v1', v1)
  .route('/v2', v2);
