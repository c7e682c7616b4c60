import { HIGHEST_LOAN } from './loanOptions';

/** The digits of the typed or pasted text. An amount above the maximum loan is ignored. */
export function typedAmount(text: string, before: string | undefined) {
  const digits = text.replace(/\D/g, '');
  return Number(digits) <= HIGHEST_LOAN ? digits : before;
}
