import dayjs from 'dayjs';
import { Hono } from 'hono';
import type {
  LoanRequest,
  LoanRequestRow,
  ServiceRequestSummary,
  TrackerStep,
} from '../src/services/requests/serviceRequests';
import { pdf } from './pdf';
import { contractBy, policies } from './policies';
import { signedIn } from './sessions';
import { kept } from './state';

const HIGHEST_LOAN = 200_000;

const chips = {
  Pending: { colorCode: '#ffc600', textColorCode: 'black' },
  Reviewing: { colorCode: '#E6F4FB', textColorCode: 'black' },
  'Send to Payment': { colorCode: '#E6F4FB', textColorCode: 'black' },
  Completed: { colorCode: '#379B94', textColorCode: 'white' },
  Declined: { colorCode: '#DB0A5B', textColorCode: 'white' },
};
type Status = keyof typeof chips;
const marked = (requestStatus: Status) => ({ requestStatus, ...chips[requestStatus] });

const titles = ['Submitted', 'Review', 'Approver queue', 'Payment', 'Completed'];

/** The first steps are done; the one after them can be where the request was declined. */
const stepsOf = (done: number, date: string, isDeclined = false): TrackerStep[] =>
  titles.map((title, index) => {
    if (index < done) return { title, status: 'completed', date };
    return index === done && isDeclined ? { title, status: 'declined', date } : { title, status: 'pending', date: '' };
  });

const stepDate = (day = dayjs()) => day.format('hh:mma, DD/MM/YYYY');

function service(serial: number, requestType: string, status: Status, submissionDate: string, done: number) {
  const steps = stepsOf(done, `10:15am, ${submissionDate}`, status === 'Declined');
  const [paid] = steps.slice(-1);
  if (paid?.status === 'completed') paid.description = 'The payout has been disbursed into your bank account.';
  return { SRNumber: `SR20240400${serial}`, requestType, ...marked(status), submissionDate, steps };
}

/** By policy number. */
const services = kept(() => new Map<string, ServiceRequestSummary[]>());
function servicesOf(policyNumber: string) {
  const known = services.now.get(policyNumber) ?? [
    service(41, 'Loan Request', 'Reviewing', '21/04/2024', 1),
    service(37, 'Update Mobile Number', 'Send to Payment', '18/04/2024', 3),
    service(12, 'Partial Maturity Payout', 'Completed', '04/04/2024', 5),
    service(43, 'Full Maturity Payout', 'Declined', '22/04/2024', 1),
  ];
  services.now.set(policyNumber, known);
  return known;
}

const loan = (id: number, receiptNumber: string, amount: string, payTo: string, status?: Status): LoanRequestRow => ({
  id,
  receiptNumber,
  amount,
  payTo,
  ...(status && marked(status)),
  date: '20/03/2025 2:08 pm',
});

/** By the holder's uuid. */
const loans = kept(() => new Map<string, LoanRequestRow[]>());
function loansOf(uuid: string) {
  const hasPolicies = !!policies.now[uuid]?.length;
  const known = loans.now.get(uuid) ?? [
    ...(hasPolicies
      ? [
          loan(1, '23234', '৳1,00,000', 'Self', 'Pending'),
          loan(2, '23236', '৳3,00,000', 'Mother', 'Reviewing'),
          loan(3, '23239', '৳8,00,000', 'Mother'),
        ]
      : []),
  ];
  loans.now.set(uuid, known);
  return known;
}
const loanBy = (uuid: string, receiptNumber: string) =>
  loansOf(uuid).find((known) => known.receiptNumber === receiptNumber);

const given = <Data>(data: Data) => ({ status: true, data, message: '' });
const nothing = (message: string) => ({ status: false, data: null, message });

function keepLoan(uuid: string, { policyNumber, loanAmount, payTo, relationship }: LoanRequest) {
  const now = dayjs();
  const known = loansOf(uuid);
  const row: LoanRequestRow = {
    id: known.length + 1,
    receiptNumber: String(23240 + known.length),
    amount: `৳${loanAmount.toLocaleString('en-IN')}`,
    payTo: payTo === 'Self' ? payTo : (relationship ?? ''),
    ...marked('Reviewing'),
    date: now.format('DD/MM/YYYY h:mm a'),
  };
  known.unshift(row);
  servicesOf(policyNumber).unshift({
    SRNumber: `SR${now.format('YYYYMM')}${row.receiptNumber.slice(-4)}`,
    requestType: 'Loan Request',
    ...marked('Reviewing'),
    submissionDate: now.format('DD/MM/YYYY'),
    steps: stepsOf(1, stepDate(now)),
  });
  return row;
}

const isComplete = ({ policyNumber, loanAmount, payTo, accountNumber, documentType }: Partial<LoanRequest>) =>
  !!contractBy(policyNumber ?? '') &&
  Number.isInteger(loanAmount) &&
  Number(loanAmount) > 0 &&
  Number(loanAmount) <= HIGHEST_LOAN &&
  !!payTo &&
  !!accountNumber &&
  !!documentType;

/** Loans and other requests of policy holders, and how far they have come. */
export const serviceRequests = new Hono()
  .basePath('/policy-service/api/v1')
  .use(signedIn)
  .get('/service-request/list/:policy', (c) => {
    const policyNumber = c.req.param('policy');
    return c.json(given(contractBy(policyNumber) ? servicesOf(policyNumber) : []));
  })
  .get('/loan-request/:uuid', (c) => c.json(given(loansOf(c.req.param('uuid')))))
  .post('/loan-request/:uuid', async (c) => {
    const request = JSON.parse(String((await c.req.formData()).get('request') ?? '{}'));
    if (!isComplete(request)) return c.json(nothing('The request is not complete.'), 400);
    return c.json(given(keepLoan(c.req.param('uuid'), request)));
  })
  .post('/loan-request/:uuid/:receipt/documents', async (c) => {
    const row = loanBy(c.req.param('uuid'), c.req.param('receipt'));
    const documents = [...(await c.req.formData()).values()];
    if (row?.requestStatus !== 'Pending' || !documents.length) return c.json(nothing('Nothing is asked for.'), 400);
    Object.assign(row, marked('Reviewing'));
    return c.json(given(row));
  })
  .get('/loan-request/:uuid/:receipt/report/:report', (c) => {
    const row = loanBy(c.req.param('uuid'), c.req.param('receipt'));
    if (!row) return c.json(nothing('This request is not known.'));
    const title = c.req.param('report') === 'application' ? 'Loan Application' : 'Acknowledgement Receipt';
    return c.json(
      given(
        pdf(title, [
          ['Receipt', `#${row.receiptNumber}`],
          ['Amount', row.amount.replace('৳', 'BDT ')],
          ['Pay to', row.payTo],
          ['Time', row.date],
        ]),
      ),
    );
  });
