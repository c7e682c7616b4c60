/** What an entry may hold: letters for a name, digits for a count. */
export type EntryKind = 'any' | 'letters' | 'digits';
export type EntryError = 'required_field_error' | 'letters_error' | 'digits_error';

export const MOST_DIGITS = 5;

export function entryError(text: string, kind: EntryKind): EntryError | undefined {
  if (!text) return 'required_field_error';
  if (kind === 'digits' && !/^[0-9]+$/.test(text)) return 'digits_error';
  if (kind === 'letters' && !/^[a-zA-Z ]+$/.test(text)) return 'letters_error';
  return undefined;
}
