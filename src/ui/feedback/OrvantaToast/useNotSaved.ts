import { isConnectionFailure } from '@/services/failure';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { showErrorToast } from './OrvantaToast';

const en = {
  refused: 'This could not be saved. Please try again.',
  offline: 'This could not be saved. Please check your connection and try again.',
};
const bd: typeof en = {
  refused: 'এটি সেভ করা যায়নি। অনুগ্রহ করে আবার চেষ্টা করুন।',
  offline: 'এটি সেভ করা যায়নি। অনুগ্রহ করে আপনার ইন্টারনেট সংযোগ দেখে আবার চেষ্টা করুন।',
};

/** Shows a toast that saving failed. Pass the error if the request threw one. */
export function useNotSaved() {
  const texts = useOwnTexts({ en, bd });
  return (failure?: unknown) => showErrorToast(isConnectionFailure(failure) ? texts.offline : texts.refused);
}
