import { PARTS } from '@/features/account/TolLogin/passwordRules';
import type { PasswordRules } from '@/features/account/TolLogin/useNewPassword';

type Parts = PasswordRules['parts'];

const DIFFERENT = 'Passwords do not match';

const schema = (parts: Parts, missing = DIFFERENT): PasswordRules => ({
  labels: {
    password: 'Password',
    confirmation: 'Confirm Password',
    checklist: 'Your new password should include:',
  },
  parts,
  problemOfPassword: (password = '') => (parts.every(({ isIn }) => isIn(password)) ? undefined : ''),
  problemOfConfirmation(confirmation, password) {
    if (!confirmation) return missing;
    return confirmation === password ? undefined : DIFFERENT;
  },
});

const isLong = PARTS.instruction_1;
const kinds: Parts = [
  { text: 'At least One Upper Case Alphabet', isIn: PARTS.instruction_2 },
  { text: 'At least One Lower Case Alphabet', isIn: PARTS.instruction_3 },
  { text: 'At least One Number or One Special Character', isIn: (password) => /[^A-Za-z]/.test(password) },
];

/** The password rules of the second market's accounts. */
export const passwordSchema = schema([{ text: 'At lease 8 Characters', isIn: isLong }, ...kinds]);

/** The rules for a password that replaces an old one. */
export const schemaAfter = (oldPassword: string) =>
  schema(
    [
      { text: 'Not be the same as your old password', isIn: (password) => password !== oldPassword },
      { text: 'At least 8 Characters', isIn: isLong },
      ...kinds,
    ],
    'Confirm Password is required',
  );
