import { type ComponentRef, useRef, useState } from 'react';
import type { Input } from '@/ui/fields/Input/Input';

export type PasswordRules = {
  labels: Record<'password' | 'confirmation' | 'checklist', string>;
  /** The checklist. */
  parts: { text: string; isIn: (password: string) => boolean }[];
  /** The error message; empty where the checklist shows it. An undefined password means an untouched field. */
  problemOfPassword: (password: string | undefined) => string | undefined;
  problemOfConfirmation: (confirmation: string | undefined, password: string | undefined) => string | undefined;
};

type Typed = { password?: string; confirmation?: string };

/** A new password and its confirmation, validated from the first character. `NewPasswordFields` renders them. */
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
    /** Whether the password is valid; if not, the fields show their errors. */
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
