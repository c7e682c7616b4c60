/*
 * Derives the records that the portal shows about a policy from its `Contract` and today's date,
 * so that the different views agree with each other. The dates start from `dueInDays`:
 * `instalmentDate` counts whole intervals back or forward from the next due date, and issue,
 * maturity, payments and expiry follow from it. Names and contact data come from the owner's
 * profile through `ownerOf`. The records are computed anew on each call, apart from a few fixed
 * tables, and they move along with the calendar.
 */
import dayjs from 'dayjs';
import type {
  EftInfo,
  PolicyBeneficiary,
  PolicyContact,
  PolicyFinancialDetail,
  PolicyInfo,
  PolicyTransaction,
  PremiumCertificateYear,
  PremiumInfograph,
  RiderCoverageEntry,
} from '@/services/requests/customerPortal';
import type { PolicySummary } from '@/services/requests/policies';
import { type Contract, ownerOf } from './policies';

const SHOWN = 'DD MMM YYYY';
const modes = { 1: 'Monthly', 3: 'Quarterly', 6: 'Half-yearly', 12: 'Yearly' };

/**
 * A negative `dueInDays` gives a date in the past, which is an overdue premium: -6 means that it
 * was due six days ago.
 */
const dueDate = ({ dueInDays }: Contract) => dayjs().add(dueInDays, 'day');
/** When instalment `index` was or will be due; the first one began the policy. */
const instalmentDate = (policy: Contract, index: number) =>
  dueDate(policy).subtract((policy.paid - index) * policy.months, 'month');
/**
 * Indexes start at 0, so the last instalment has index `total - 1` and maturity falls one interval
 * after it. With 9 of 40 quarterly instalments paid, index 9 is the next due date, index 0 lies 27
 * months before it and index 40 lies 93 months after it.
 */
const maturity = (policy: Contract) => instalmentDate(policy, policy.total);
const nameOf = (policy: Contract) => {
  const owner = ownerOf(policy);
  return `${owner?.firstName} ${owner?.lastName}`;
};

/**
 * `statusDescription` joins four parts with underscores: a label, the amount, a label and the
 * date. The date has hyphens here, unlike `SHOWN`. A premium that is due today doesn't count as
 * passed.
 */
export const summaryOf = (policy: Contract): PolicySummary => ({
  policyNumber: policy.policyNumber,
  productName: policy.planName,
  insuredName: policy.insuredName,
  amountTitle: 'Face Amount',
  amountValue: policy.faceAmount,
  status: 'Active',
  colorCode: '#008A80',
  statusDescription: `Next premium _৳${policy.premium}_Due Date_${dueDate(policy).format('DD-MMM-YYYY')}`,
  dueDatePassed: policy.dueInDays < 0,
  policyTrackerButtonAvailable: !!policy.isNew,
});

/**
 * `dueFlag` is the opposite of `dueDatePassed` in `summaryOf`: for `dueInDays` of -6 it is false
 * and the other is true. `totalPaidPremium` is an amount here, for instance 5200 * 9 = 46800.
 */
export const infoOf = (policy: Contract): PolicyInfo => ({
  policyNumber: policy.policyNumber,
  planName: policy.planName,
  policyStatus: 'Active',
  policyStatusFlag: '20',
  policyStatusColorFlag: '#008A80',
  ownerName: nameOf(policy),
  insuredName: policy.insuredName,
  policyIssuanceDate: instalmentDate(policy, 0).format(SHOWN),
  maturityDate: maturity(policy).format(SHOWN),
  coverageAmount: policy.faceAmount,
  cvrAmount: policy.faceAmount,
  mode: modes[policy.months],
  premiumAmount: policy.premium,
  dueDate: dueDate(policy).format(SHOWN),
  dueFlag: policy.dueInDays >= 0,
  totalPaidPremium: policy.premium * policy.paid,
  lob: policy.lob,
});

/**
 * By policy number. The percentages of one policy add up to 100.
 */
const families: Record<string, PolicyBeneficiary[]> = {
  '10000001': [
    { name: 'Ayesha Khan', relation: 'Wife', percentage: 50 },
    { name: 'Zayan Khan', relation: 'Son', percentage: 30 },
    { name: 'Nasreen Khan', relation: 'Mother', percentage: 20 },
  ],
  '10000002': [{ name: 'Ayesha Khan', relation: 'Mother', percentage: 100 }],
};
/**
 * Policies without an entry get the same default pair. For the others the stored array itself is
 * returned, so a change made to it would show up in later calls.
 */
export const beneficiariesOf = ({ policyNumber }: Contract) =>
  families[policyNumber] ?? [
    { name: 'Farida Begum', relation: 'Mother', percentage: 60 },
    { name: 'Imran Hossain', relation: 'Brother', percentage: 40 },
  ];

/**
 * Without `hasEmail` the address is blank even if the owner's profile has one, which lets a policy
 * lack an email while its owner can still log in with it.
 */
export function contactOf(policy: Contract): PolicyContact {
  const owner = ownerOf(policy);
  return {
    ownerName: nameOf(policy),
    mobile: owner?.primaryContactNumber ?? '',
    email: policy.hasEmail ? owner?.email : '',
    address: 'House 14, Road 7, Dhanmondi, Dhaka 1205',
  };
}

/**
 * The date is that of the third instalment, index 2. `transactionsOf` shows EFT as the method from
 * index 3 on, so the two must change together.
 */
export const eftOf = (policy: Contract): EftInfo | undefined =>
  policy.hasEft
    ? {
        status: 'Y',
        accountName: nameOf(policy),
        accNo: '•••• •••• 4821',
        bankName: 'Padma Bank',
        branchName: 'Dhanmondi',
        amount: policy.premium,
        date: instalmentDate(policy, 2).format('YYYY-MM-DD'),
      }
    : undefined;

const notice = 'This is what the policy is worth today. It grows with every premium that you pay.';
const noticeInBangla = 'আজ পলিসির মূল্য এটি। প্রতিটি প্রিমিয়ামের সাথে তা বাড়ে।';

export function financesOf(policy: Contract): PolicyFinancialDetail {
  // With a premium of 5200 and 9 instalments paid, 46800 * 0.6 gives 28080, and the charge of 5%
  // on it is 1404.
  const cashAmount = Math.round(policy.premium * policy.paid * 0.6);
  const [surrenderCharge, processingFee, aplAmount, loanAmount] = [Math.round(cashAmount * 0.05), 200, 0, 5000];
  // For that policy the loan limit is 23868 - 5000 = 18868, and the net amount is 28080 - 1404 -
  // 200 - 0 - 5000 = 21476. `surrenderAmount` is the value before these deductions.
  return {
    disclaimer: '',
    cashAmount,
    aplAmount,
    loanAmount,
    availableLoanLimit: Math.round(cashAmount * 0.85) - loanAmount,
    surrenderAmount: cashAmount,
    surrenderCharge,
    processingFee,
    netSurrenderAmount: cashAmount - surrenderCharge - processingFee - aplAmount - loanAmount,
    accountValueNotice: noticeInBangla,
    accountValueNoticeEN: notice,
    surrenderAmountNotice: `${noticeInBangla} মেয়াদের আগে পলিসি সমর্পণ করলে চার্জ, ফি এবং বকেয়া ঋণ কেটে রাখা হয়।`,
    surrenderAmountNoticeEN: `${notice} If you surrender the policy before it matures, the charge, the fee and what you owe on loans are taken off.`,
  };
}

const methods = ['bKash', 'EFT', 'Card', 'Cash'];

/** The newest first. */
export const transactionsOf = (policy: Contract): PolicyTransaction[] =>
  Array.from({ length: policy.paid }, (_, index) => {
    const date = instalmentDate(policy, index);
    // The receipt number comes from the index, so it has to be set before the list is reversed:
    // the first payment of policy 10000001 stays R0001-001 although it is shown last. With EFT the
    // first three payments still take their method from `methods`.
    return {
      amount: policy.premium,
      paymentDate: date.format(SHOWN),
      filterDate: date.format('DD-MM-YYYY'),
      paymentType: index ? 'Renewal Premium' : 'Initial Premium',
      paymentMethod: policy.hasEft && index > 2 ? 'EFT' : methods[index % methods.length],
      receiptNumber: `R${policy.policyNumber.slice(-4)}-${String(index + 1).padStart(3, '0')}`,
    };
  }).reverse();

/**
 * These are numbers of instalments, not amounts; `totalPaidPremium` is the length of the whole
 * plan here, unlike in `infoOf`.
 */
export function progressOf({ paid, total }: Contract): PremiumInfograph {
  const share = Math.round((paid / total) * 100);
  // The second percentage is taken from the rounded first one, so they add up to 100: 31 of 144
  // gives 22 and 78.
  return {
    paidPremium: paid,
    remainingPremium: total - paid,
    totalPaidPremium: total,
    paidPremiumPercentage: share,
    remainingPremiumPercentage: 100 - share,
  };
}

/** A tax year begins in July. */
export function certificateYears(): PremiumCertificateYear[] {
  const now = dayjs();
  // `month()` counts from 0, so 6 is July. In March 2025 the latest year is 2024, from July 2024
  // to June 2025; from 1 July 2025 it is 2025.
  const latest = now.month() < 6 ? now.year() - 1 : now.year();
  return [0, 1, 2].map((back) => ({
    fromDate: `${latest - back}-07-01`,
    toDate: `${latest - back + 1}-06-30`,
    title: `July ${latest - back} - June ${latest - back + 1}${back ? '' : ' (Latest)'}`,
  }));
}

export function coverageOf(policy: Contract): Record<string, RiderCoverageEntry[]> {
  const { faceAmount } = policy;
  const earlier = maturity(policy).subtract(2, 'year').format('YYYY-MM-DD');
  // An entry without its own expiry date gets an empty string, so the field is present in each of
  // them.
  const entry = (detailedDescription: string, coverageAmount: number, expiryDate = '') => ({
    detailedDescription,
    coverageAmount,
    expiryDate,
  });
  return {
    'Life Coverage': [entry(`${policy.planName}: death from any cause`, faceAmount)],
    'Accidental Coverage': [
      entry('Accidental death', faceAmount, earlier),
      entry('Permanent total disability after an accident', faceAmount / 2, earlier),
    ],
    'Critical Illness Coverage': [entry('First diagnosis of a listed illness', faceAmount / 4, earlier)],
    'Hospital Coverage': [entry('For each day in hospital', 1500)],
    'Waiver of Premium': [entry('Waiver of Premium due to disability', 0)],
  };
}
