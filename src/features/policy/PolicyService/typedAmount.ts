import { HIGHEST_LOAN } from './loanOptions';

/** The digits of what was typed or pasted. What exceeds the highest loan is not taken. */
export function typedAmount(text: string, before: string | undefined) {
  const digits = text.replace(/\D/g, '');
  return Number(digits) <= HIGHEST_LOAN ? digits : before;
}
