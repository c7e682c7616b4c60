/** The invoice number's validation error, if any. */
export function invoiceProblem(text: string): 'empty' | 'sign' | undefined {
  if (!text) return 'empty';
  return /^[A-Za-z0-9_/.#&-]+$/.test(text) ? undefined : 'sign';
}
