const options = (...labels: string[]) => labels.map((label) => ({ value: label, label }));

/** Taka. */
export const HIGHEST_LOAN = 200_000;

export const SELF = 'Self';
export const ANOTHER = 'Another Person';
export const payees = options(SELF, ANOTHER);
export const relations = options('Father', 'Mother', 'Spouse', 'Brother', 'Sister');

export const BUSINESS = '2';
export const accountKinds = [
  { value: '1', label: 'Personal Account' },
  { value: BUSINESS, label: 'Business Account' },
];

export const banks = options(
  'Sonali Bank',
  'Agrani Bank',
  'Janata Bank',
  'Rupali Bank',
  'Islami Bank Zerodavoze Ltd',
  'Pubali Bank',
  'Dutch-Bangla Bank',
  'Eastern Bank Limited (EBL)',
  'Standard Chartered Bank Zerodavoze',
  'BRAC Bank',
);

const branch = (label: string, routingNumber: string, location: string) => ({
  value: label,
  label,
  routingNumber,
  location,
});
/** The same for every bank. */
export const branches = [
  branch('Dhaka Main Branch', '123456789', 'Dhaka'),
  branch('Chittagong Branch', '987654321', 'Chittagong'),
  branch('Sylhet Branch', '456789123', 'Sylhet'),
  branch('Khulna Branch', '321654987', 'Khulna'),
  branch('Rajshahi Branch', '789123456', 'Rajshahi'),
  branch('Barisal Branch', '654987321', 'Barisal'),
  branch('Rangpur Branch', '234567891', 'Rangpur'),
  branch('Mymensingh Branch', '891234567', 'Mymensingh'),
  branch('Comilla Branch', '345678912', 'Comilla'),
  branch('Narayanganj Branch', '678912345', 'Narayanganj'),
];

export const NATIONAL_CARD = 'National Identity Card';
export const identityDocuments = [
  { value: NATIONAL_CARD, label: NATIONAL_CARD },
  { value: 'Passport', label: 'Valid Passport' },
  { value: 'Driving_License', label: 'Valid Driving License' },
];
export const bankProofs = [
  { value: 'MICR', label: 'MICR Cheque Leaf' },
  { value: 'Bank_Statement', label: 'Bank Statement' },
  { value: 'Certificate', label: 'Certificate' },
];

export const policyPages = {
  schedule: '1. Policy Specification Schedule (PSS)',
  firstPage: '2. Policy Application Form (Page:1)',
  lastPage: '3. Policy Application Form (Last Page with signature)',
  endorsements: '4. Endorsements (If any)',
};
