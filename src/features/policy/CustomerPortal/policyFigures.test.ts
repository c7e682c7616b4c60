import type { PolicyFinancialDetail, PolicyInfo } from '@/services/requests/customerPortal';
import { ledger, policyValues } from './policyFigures';

const policy: PolicyInfo = {
  planName: 'Education Plan',
  lob: '20',
  totalPaidPremium: 46800,
  coverageAmount: 'Described',
};
const finances: PolicyFinancialDetail = {
  cashAmount: 28080,
  aplAmount: 0,
  loanAmount: 5000,
  availableLoanLimit: 18868,
  surrenderAmount: 28080,
  surrenderCharge: 1404,
  processingFee: 200,
  netSurrenderAmount: 21476,
};
const labels = (rows: { label: string }[]) => rows.map(({ label }) => label);
const loans = ['apl', 'loan_outstanding_balance', 'available_loan_limit'];
const worth = ['account_value', 'surrender_amount', 'surrender_charge', 'processing_fee'];
const owed = ['apl_amount', 'loan_outstanding_balance_2'];
const every = ['total_paid_premium', 'face_amount', ...loans, ...worth, ...owed, 'net_surrender_amount'];

test.each<[string, PolicyInfo, PolicyFinancialDetail, string[]]>([
  ['an ordinary policy shows all of them', {}, {}, []],
  ['a Hajj plan hides loans and amounts owed', { planName: 'Hajj Savings' }, {}, [...loans, ...owed]],
  ['a plan named "HAJJ" in capitals hides nothing', { planName: 'HAJJ SAVINGS' }, {}, []],
  ['line of business 40 hides automatic premium loans', { lob: '40' }, {}, ['apl', 'apl_amount']],
  ['a null loan limit is hidden', {}, { availableLoanLimit: null }, ['available_loan_limit']],
  ['a missing surrender charge is hidden', {}, { surrenderCharge: undefined }, ['surrender_charge']],
  ['a fee with commas is shown', {}, { processingFee: '1,200' }, []],
  ['a non-numeric fee is hidden', {}, { processingFee: 'none' }, ['processing_fee']],
  [
    'a surrendered policy hides its values and amounts owed',
    {},
    { disclaimer: 'Policy already surrendered' },
    [...worth, ...owed, 'net_surrender_amount'],
  ],
  [
    'a "Please call" disclaimer hides loans, values and amounts owed',
    {},
    { disclaimer: 'Please call 12345 for details' },
    [...loans, ...worth, ...owed, 'net_surrender_amount'],
  ],
])('shows the right figures: %s', (_, policyPart, financesPart, missing) => {
  const [its, amounts] = [
    { ...policy, ...policyPart },
    { ...finances, ...financesPart },
  ];
  const rows = [...ledger(its, amounts), ...policyValues(its, amounts, 'en')];
  expect(labels(rows)).toEqual(every.filter((label) => !missing.includes(label)));
});

test('loan figures are hidden while the service is down', () => {
  expect(labels(ledger(policy))).toEqual(['total_paid_premium', 'face_amount']);
});

test.each([
  [{ planName: 'HAJJ SAVINGS' }, 'BDT 0.00'],
  [{ policyStatusFlag: '32' }, 'BDT 0.00'],
  [{ policyStatusFlag: '20' }, 'BDT 18,868.00'],
])('the loan limit of %p is %s', (part, amount) => {
  expect(ledger({ ...policy, ...part }, finances).at(-1)?.amount).toBe(amount);
});

test.each([
  ['5000000', '5000000'],
  ['Described in the contract', 'BDT 520,000.00'],
  [undefined, 'BDT 520,000.00'],
])('a face amount of %p is shown as %s', (coverageAmount, amount) => {
  expect(ledger({ coverageAmount, cvrAmount: 520000 })[1]?.amount).toBe(amount);
});

test.each([
  [{ lob: '20' }, 0, 'disclaimer_total_paid_premium'],
  [{ lob: '10' }, 300, 'disclaimer_total_paid_premium'],
  [{ lob: '10' }, 0, 'disclaimer_total_paid_premium_hajj_takaful'],
  [{ lob: '40' }, 300, 'disclaimer_total_paid_premium_hajj_takaful'],
  [{ planName: 'Family Takaful' }, 300, 'disclaimer_total_paid_premium_hajj_takaful'],
])('paid premiums of %p with an automatic loan of %p are explained by %s', (part, aplAmount, tip) => {
  expect(ledger({ ...policy, ...part }, { aplAmount })[0]?.tip).toBe(tip);
});

test("the value's tooltip depends on what is owed, else it is the service's notice in the app's language", () => {
  const noticed = { ...finances, accountValueNoticeEN: 'Today', accountValueNotice: 'আজ' };
  const first = (lob: string, language: string, loanAmount = 5000) =>
    policyValues({ lob }, { ...noticed, loanAmount }, language)[0];
  expect(first('10', 'en')).toMatchObject({ label: 'cash_value', tip: 'disclaimer_cash_value' });
  expect(first('10', 'en', 0)).toMatchObject({ notice: 'Today' });
  expect(first('20', 'bd')).toMatchObject({ label: 'account_value', notice: 'আজ' });
});

test('an empty record shows zero amounts', () => {
  expect(policyValues({}, {}, 'en').map(({ amount }) => amount)).toEqual([
    'BDT 0.00',
    'BDT 0',
    'BDT 0.00',
    'BDT 0.00',
    'BDT 0.00',
  ]);
});
