import { accountDetailsSchema, BankDetailsSchema } from './loanSchemas';

const REQUIRED = 'This field is required';
const AT_LEAST_ONE = 'Please enter a value equal to or greater than “1”.';

const problems = ({ error }: ReturnType<ReturnType<typeof accountDetailsSchema>['safeParse']>) =>
  Object.fromEntries((error?.issues ?? []).map(({ path, message }) => [path.join(), message]));

test.each([
  [{ payTo: '' }, { loanAmount: REQUIRED, payTo: REQUIRED }],
  [
    { loanAmount: '', payTo: 'Another Person', relationship: '' },
    { loanAmount: AT_LEAST_ONE, relationship: REQUIRED },
  ],
  [
    { loanAmount: '000', payTo: 'Self', selfOrPersonal: '' },
    { loanAmount: AT_LEAST_ONE, selfOrPersonal: REQUIRED },
  ],
  [{ loanAmount: '200001', payTo: 'Self', selfOrPersonal: '1' }, { loanAmount: 'Loan amount cannot exceed 200000' }],
  [{ loanAmount: '0200000', payTo: 'Another Person', relationship: 'Mother' }, {}],
])('validates the loan form values %j', (entries, expected) => {
  expect(problems(accountDetailsSchema(200000).safeParse(entries))).toEqual(expected);
});

test('a whitespace-only account number is valid, an empty one is not', () => {
  const rest = { accountHolderName: 'A', bankName: 'B', branchName: 'C', routingNumber: '1', location: 'D' };
  expect(BankDetailsSchema().safeParse({ ...rest, accountNumber: '  ' }).success).toBe(true);
  expect(BankDetailsSchema().safeParse({ ...rest, accountNumber: '' }).success).toBe(false);
});
