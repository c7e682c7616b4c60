import { type ComponentRef, useRef, useState } from 'react';
import type { Input } from '@/ui/fields/Input/Input';

export type PasswordRules = {
  labels: Record<'password' | 'confirmation' | 'checklist', string>;
  /** The checklist. */
  parts: { text: string; isIn: (password: string) => boolean }[];
  /** What is wrong; an empty text where the checklist tells it. Undefined is a field that nobody has typed in yet. */
  problemOfPassword: (password: string | undefined) => string | undefined;
  problemOfConfirmation: (confirmation: string | undefined, password: string | undefined) => string | undefined;
};

type Typed = { password?: string; confirmation?: string };

/** A new password and its confirmation, checked from the first letter on. `NewPasswordFields` draws them. */
export function useNewPassword({ labels, parts, problemOfPassword, problemOfConfirmation }: PasswordRules) {
  const [{ password, confirmation }, setTyped] = useState<Typed>({});
  const [isSubmitted, setIsSubmitted] = useState(false);
  const entry = useRef<ComponentRef<typeof Input>>(null);
  const again = useRef<ComponentRef<typeof Input>>(null);
  const problem = problemOfPassword(password);
  const difference = problemOfConfirmation(confirmation, password);
  const isTouched = password !== undefined || confirmation !== undefined;
  const isRight = problem === undefined;
  const isConfirmed = difference === undefined;

  return {
    labels,
    parts,
    password: password ?? '',
    /** For the checklist: nothing until something has been typed. */
    checked: isTouched ? { password } : undefined,
    /** Whether the password can be sent; if not, the fields now tell why. */
    check() {
      setIsSubmitted(true);
      if (!isRight) entry.current?.focus();
      else if (!isConfirmed) again.current?.focus();
      return isRight && isConfirmed;
    },
    clear() {
      setTyped({});
      setIsSubmitted(false);
    },
    entry: {
      ref: entry,
      value: password ?? '',
      onChangeText: (next: string) => setTyped({ password: next, confirmation }),
      isError: !isRight && (isSubmitted || password !== undefined),
      errorMessage: problem,
    },
    again: {
      ref: again,
      value: confirmation ?? '',
      onChangeText: (next: string) => setTyped({ password, confirmation: next }),
      isError: !isConfirmed && (isSubmitted || isTouched),
      errorMessage: difference,
    },
  };
}
