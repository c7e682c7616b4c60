/** "+880 1712345678" becomes "1712 345 678". The groups are cut by position, whatever the text. */
export function getFormattedPhoneNumber(number: unknown): string {
  if (typeof number !== 'string' || !number) return '';
  const own = number.replace('+880 ', '');
  return `${own.slice(0, 4)} ${own.slice(4, 7)} ${own.slice(7)}`;
}

/** Inserts the spaces while the user types. `previousLength` is that of the text as typed before this change. */
export function phoneNumberFormatting(text = '', previousLength = 0): string {
  if (text.length === 10 && previousLength === 0) return getFormattedPhoneNumber(text);
  if (text.length <= previousLength) return text;
  return text.length === 4 || text.length === 8 ? `${text} ` : text;
}

/** A field's text after the user has typed or pasted `next` into the one on `shown`. */
export const typedMobileNumber = (next: string, shown: string) =>
  phoneNumberFormatting(next, /^\d{10}$/.test(next) ? 0 : shown.length);

/** Deleting across a space and typing on leaves a valid number with wrong grouping. */
export const regroupedMobileNumber = (text: string) => getFormattedPhoneNumber(text.replaceAll(' ', ''));
