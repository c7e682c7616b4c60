import { isConnectionFailure } from '@/services/failure';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { reloadProfile } from '@/state/profileLoad';
import { showErrorToast } from './OrvantaToast';

const en = {
  notSaved: 'This could not be saved.',
  notRemoved: 'This could not be removed.',
  refused: 'Please try again.',
  offline: 'Please check your connection and try again.',
};
const bd: typeof en = {
  notSaved: 'এটি সেভ করা যায়নি।',
  notRemoved: 'এটি মুছে ফেলা যায়নি।',
  refused: 'অনুগ্রহ করে আবার চেষ্টা করুন।',
  offline: 'অনুগ্রহ করে আপনার ইন্টারনেট সংযোগ দেখে আবার চেষ্টা করুন।',
};

function useFailureToast(outcome: 'notSaved' | 'notRemoved') {
  const texts = useOwnTexts({ en, bd });
  return (failure?: unknown) =>
    showErrorToast(`${texts[outcome]} ${isConnectionFailure(failure) ? texts.offline : texts.refused}`);
}

/** Shows a toast that saving failed. Pass the error if the request threw one. */
export const useNotSaved = () => useFailureToast('notSaved');

/** The same for a removal. */
export const useNotRemoved = () => useFailureToast('notRemoved');

/** For a save that lacks the profile: shows the toast, and loads the profile so that the next try can succeed. */
export function useNotSavedWithoutProfile() {
  const notSaved = useNotSaved();
  return () => {
    notSaved();
    reloadProfile();
  };
}
