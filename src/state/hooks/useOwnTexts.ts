import { LANGUAGES, useLocalization } from '../LocalizationProvider';

/** Texts that are not in the dictionaries. English sets the shape, so a missing Bangla text does not compile. */
export function useOwnTexts<Texts>({ en, bd }: { en: Texts; bd: NoInfer<Texts> }): Texts {
  return useLocalization().language === LANGUAGES.BD ? bd : en;
}
