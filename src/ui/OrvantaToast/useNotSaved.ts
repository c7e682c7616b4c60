import { useLocalization } from '../../state/LocalizationProvider';
import { OrvantaToast } from './OrvantaToast';

const texts: Record<string, string> = {
  en: 'This could not be saved. Please check your connection and try again.',
  bd: 'এটি সেভ করা যায়নি। অনুগ্রহ করে আপনার ইন্টারনেট সংযোগ দেখে আবার চেষ্টা করুন।',
};

/** Says that the server has not taken what was sent. */
export function useNotSaved() {
  const { language } = useLocalization();
  return () => OrvantaToast.show({ type: 'error', text1: texts[language] ?? '' });
}
