import { useLocalization } from '../../../state/LocalizationProvider';
import { useOneAtATime } from '../../../state/useOneAtATime';
import { OrvantaToast } from '../../../ui/OrvantaToast/OrvantaToast';

const failed: Record<string, string> = {
  en: 'This could not be saved. Please check your connection and try again.',
  bd: 'এটি সেভ করা যায়নি। অনুগ্রহ করে আপনার ইন্টারনেট সংযোগ দেখে আবার চেষ্টা করুন।',
};

/** Sends a change of the counters, and goes on once the server has taken it. */
export function useSaving() {
  const { language } = useLocalization();
  const oneAtATime = useOneAtATime();
  return (request: () => Promise<{ status: number }>, goOn: () => void) =>
    oneAtATime(async () => {
      if ((await request()).status === 200) goOn();
    }).catch(() => OrvantaToast.show({ type: 'error', text1: failed[language] ?? '' }));
}
