import { keyValueStore } from '@/platform/keyValueStore';
import { LANGUAGES, lookup, useLocalization } from '@/state/LocalizationProvider';
import { loadTexts } from '@/translations';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';

/** Switches the language, now and for later starts. */
export function useLanguageChoice() {
  const { changeLanguage } = useLocalization();
  const notSaved = useNotSaved();
  return async function updateLanguage(code: string) {
    try {
      await changeLanguage(code);
      await keyValueStore.set('locale', code);
      // Each dictionary holds this one sentence in the other language.
      const other = await loadTexts(code === LANGUAGES.EN ? LANGUAGES.BD : LANGUAGES.EN);
      const text1 = lookup(other, 'profile', 'language_toast_message') ?? '';
      setTimeout(() => OrvantaToast.show({ type: 'success', text1 }), 500);
    } catch (failure) {
      notSaved(failure); // an offline browser cannot load the other language
    }
  };
}
