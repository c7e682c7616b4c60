import { type ComponentRef, useRef, useState } from 'react';
import { useLocalization } from '../../../state/LocalizationProvider';
import type { Input } from '../../../ui/Input/Input';
import { forbiddenWords, type PasswordProblem, problemOfConfirmation, problemOfPassword } from './passwordRules';

type Typed = { password?: string; confirmation?: string };

/** A new password and its confirmation, checked from the first letter on. `NewPasswordFields` draws them. */
export function useNewPassword(userName: string) {
  const { translate } = useLocalization();
  const [{ password, confirmation }, setTyped] = useState<Typed>({});
  const [isSubmitted, setIsSubmitted] = useState(false);
  const entry = useRef<ComponentRef<typeof Input>>(null);
  const again = useRef<ComponentRef<typeof Input>>(null);
  const problem = problemOfPassword(password, userName);
  const difference = problemOfConfirmation(confirmation, password);
  const isTouched = password !== undefined || confirmation !== undefined;

  const textOf = (found: PasswordProblem | undefined) =>
    found &&
    {
      missing: translate('registration', 'required_field_error'),
      incomplete: undefined, // the checklist tells what is missing
      forbidden: `Please avoid using "${forbiddenWords(password ?? '', userName).join(',')}" in your password`,
      different: translate('registration', 'password_not_matched_error'),
    }[found];

  return {
    password: password ?? '',
    /** For the checklist: nothing until something has been typed. */
    checked: isTouched ? { password } : undefined,
    /** Whether the password can be sent; if not, the fields now tell why. */
    check() {
      setIsSubmitted(true);
      if (problem) entry.current?.focus();
      else if (difference) again.current?.focus();
      return !problem && !difference;
    },
    clear() {
      setTyped({});
      setIsSubmitted(false);
    },
    entry: {
      ref: entry,
      value: password ?? '',
      onChangeText: (next: string) => setTyped({ password: next, confirmation }),
      isError: !!problem && (isSubmitted || password !== undefined),
      errorMessage: textOf(problem),
    },
    again: {
      ref: again,
      value: confirmation ?? '',
      onChangeText: (next: string) => setTyped({ password, confirmation: next }),
      isError: !!difference && (isSubmitted || isTouched),
      errorMessage: textOf(difference),
    },
  };
}
