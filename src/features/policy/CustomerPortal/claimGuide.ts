/*
 * Holds the texts of the guide to making a claim, together with the forms to download. The three
 * lists of documents and notes pass through numbered(), which derives each entry's number from its
 * position. The forms carry their numbers by hand and take their links from the configuration.
 * Everything is built once, when the module loads, so the constants and the helper must be
 * declared above the lists that use them.
 */
import { config } from '@/config';

export type ClaimListEntry = {
  /**
   * Starts at 1 and is both the number shown to the user and the React key, so it has to be unique
   * within a list.
   */
  id: number;
  /** The bold text at the start of the entry. */
  boldText: string;
  /**
   * Follows boldText directly. The space between them has to be part of boldText.
   */
  otherContent: string;
};
/**
 * The description is the label with its own number and line break, while downloadName is the plain
 * name without them.
 */
export type ClaimFormEntry = { id: number; description: string; downloadName: string; downloadLink: string };

/** How long after an event its claim can be made. */
export const CLAIM_DEADLINE = '90 days';

/** An entry is a text, or a lead-in and a text. */
const numbered = (entries: (string | [string, string])[]): ClaimListEntry[] =>
  entries.map((entry, index) => {
    // A plain text gets an empty lead-in. The text 'abc' in first place becomes id 1 with an empty
    // boldText, and the pair ['A : ', 'b'] in second place becomes id 2 with 'A : ' in bold.
    const [boldText, otherContent] = typeof entry === 'string' ? ['', entry] : entry;
    return { id: index + 1, boldText, otherContent };
  });

/**
 * The order is the numbering: an entry inserted in the middle renumbers those after it. The roman
 * sub-items are line breaks within one entry, so they don't take numbers of their own.
 */
export const livingClaim = numbered([
  'The claim form for an accident or an illness under an individual policy, filled in and signed.',
  'The discharge certificate of the hospital with the diagnosis, a summary of the case, notes for the follow-up and an itemised bill.',
  'The prescription of a registered doctor with the diagnosis.',
  'The reports of all diagnostic tests and investigations.',
  'The reports of X-rays, ultrasound, CT and MRI scans, where applicable.',
  'The original bills and vouchers. Copies are not accepted.',
  'For critical illness or disability benefits, a proof of age. We accept:\ni. the national ID card\nii. the passport\niii. the birth certificate\niv. the certificate of a school examination',
  'A blank cheque leaf of your bank account, for the payment by EFT.',
]);

/**
 * Each lead-in ends with a colon and a space, which separate it from the text that follows. The
 * papers for an accidental death are part of entry 5.
 */
export const deathClaim = numbered([
  ['Form : ', 'The claim form for the death benefit, filled in and signed by the beneficiary.'],
  [
    'Death certificate : ',
    'Issued by the hospital or the doctor who attended the insured person, or by the city corporation, municipality or union council.',
  ],
  [
    'Proof of Age : ',
    'Of the insured person and the beneficiary, and of the policyholder if that is someone else. We accept the national ID card, the passport, the birth certificate or the certificate of a school examination.',
  ],
  ['The Policy Document : ', 'The original document of the policy.'],
  [
    'Photocopy of MICR : ',
    'A cheque leaf or a bank statement of the beneficiary.\nAfter an accidental death we also need:\ni. the first information report of the police\nii. the post-mortem report\niii. the final report of the police',
  ],
]);

/**
 * The last note takes its period from CLAIM_DEADLINE and reads "a limit of 90 days", so a change
 * of the constant changes the note as well.
 */
export const importantNotes = numbered([
  'If no beneficiary is named, or the beneficiary has died before the insured person, a succession certificate of the court is needed.',
  'If the beneficiary is a minor, a guardianship certificate of the court is needed.',
  'If the policy names an appointee for a minor, the appointee counts as the beneficiary.',
  'If the treatment or the death was abroad, please add an English translation of all documents, attested by the embassy.',
  `The policy contract sets a limit of ${CLAIM_DEADLINE} from the incurred date for individual living claims.`,
]);

/**
 * Read once at load. A later change of the configuration would not reach the links below.
 */
const { DEATH_BANGLA, DEATH_ENGLISH, SICKNESS_BANGLA, SICKNESS_ENGLISH } = config.CLAIM_FORMS;

/**
 * The id and the number at the start of the description are separate values. When forms are added
 * or moved, both have to be changed together.
 */
export const relatedFormsData: ClaimFormEntry[] = [
  {
    id: 1,
    description: '1. Individual Life Death Claim\nform - Bangla',
    downloadName: 'Individual Life Death Claim Bangla',
    downloadLink: DEATH_BANGLA,
  },
  {
    id: 2,
    description: '2. Individual Life Death Claim\nform - English',
    downloadName: 'Individual Life Death Claim English',
    downloadLink: DEATH_ENGLISH,
  },
  {
    id: 3,
    description: '3. Individual Life Accident/\nSickness Claim Form Bangla',
    downloadName: 'Individual Life Accident/Sickness Claim Form Bangla',
    downloadLink: SICKNESS_BANGLA,
  },
  {
    id: 4,
    description: '4. Individual Life Accident/\nSickness Claim Form English',
    downloadName: 'Individual Life Accident/Sickness Claim Form English',
    downloadLink: SICKNESS_ENGLISH,
  },
];
