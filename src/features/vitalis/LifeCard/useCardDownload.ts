import { DownloadAndShare } from '@/features/shared/Documents/DownloadAndShare';
import { useNotDownloaded } from '@/features/shared/Documents/useNotDownloaded';
import { isConnectionFailure, responseOf } from '@/services/failure';
import { downloadLifeCard } from '@/services/requests/lifeCard';
import { text } from '@/services/requests/readers';
import { useAuth } from '@/state/AuthProvider';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { showErrorToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';

const offline = {
  en: 'The card could not be downloaded. Please check your connection and try again.',
  bd: 'কার্ডটি ডাউনলোড করা যায়নি। অনুগ্রহ করে আপনার ইন্টারনেট সংযোগ দেখে আবার চেষ্টা করুন।',
};

/** Saves the printable card on the phone and opens it. */
export function useCardDownload() {
  const uuid = useAuth().profile?.uuid;
  const offlineText = useOwnTexts(offline);
  const run = useOneAtATime();
  const notDownloaded = useNotDownloaded();
  const tell = (text1: string) => (text1 ? showErrorToast(text1) : notDownloaded());
  const reasonOf = (failure: unknown) =>
    isConnectionFailure(failure) ? offlineText : text.read(responseOf(failure)?.data?.message);

  return () =>
    run(async (isStillOpen) => {
      if (!uuid) return;
      const { status, data } = (await downloadLifeCard(uuid)).data;
      if (status && data)
        void DownloadAndShare({ data, fileName: 'LifeCard', opens: isStillOpen(), onFail: notDownloaded });
      else tell(data);
    }).catch((failure) => tell(reasonOf(failure)));
}
