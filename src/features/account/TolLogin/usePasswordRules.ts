import { useLocalization } from '@/state/LocalizationProvider';
import { checkPassword, PARTS, type PasswordProblem, problemOfConfirmation, problemOfPassword } from './passwordRules';
import type { PasswordRules } from './useNewPassword';

/** For the accounts of the identity provider. */
export function usePasswordRules(userName: string): PasswordRules {
  const { translate } = useLocalization();
  const text = (problem: PasswordProblem | undefined, password = '') =>
    problem &&
    {
      missing: translate('registration', 'required_field_error'),
      incomplete: '',
      forbidden: `Please avoid using "${checkPassword(password, userName).join(',')}" in your password`,
      different: translate('registration', 'password_not_matched_error'),
    }[problem];
  return {
    labels: {
      password: translate('registration', 'password_field'),
      confirmation: translate('registration', 'confirm_password_field'),
      checklist: translate('registration', 'password_instruction_title'),
    },
    parts: (Object.keys(PARTS) as (keyof typeof PARTS)[]).map((part) => ({
      text: translate('registration', part),
      isIn: PARTS[part],
    })),
    problemOfPassword: (password) => text(problemOfPassword(password, userName), password),
    problemOfConfirmation: (confirmation, password) => text(problemOfConfirmation(confirmation, password)),
  };
}
