import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { showErrorToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';

const en = 'The file could not be downloaded. Please try again.';
const bd = 'ফাইলটি ডাউনলোড করা যায়নি। অনুগ্রহ করে আবার চেষ্টা করুন।';

/** Returns a callback that shows the toast for a failed download. */
export function useNotDownloaded() {
  const text1 = useOwnTexts({ en, bd });
  return () => showErrorToast(text1);
}
