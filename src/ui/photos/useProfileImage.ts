/*
 * Sends a cropped photo to the server for the signed-in user and shows the loader meanwhile.
 * Success returns the same data and brings up a toast; a failure brings up a message and returns
 * undefined.
 */
import { responseOf } from '@/services/failure';
import { uploadPhoto } from '@/services/requests/profile';
import { text } from '@/services/requests/readers';
import { useAuth } from '@/state/AuthProvider';
import { useSetLoading } from '@/state/LoaderProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaToast, showErrorToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';

/**
 * Messages by response status. A status not listed, or a reader that finds no text, falls through
 * to `notSaved`.
 */
const refusals: Record<number, (body?: { message?: string }) => string | undefined> = {
  400: (body) => text.read(body?.message),
  500: () => 'Something went wrong, Your profile photo could not be updated.',
};

/** Uploads the signed-in user's cropped photo; returns it once it is saved. */
export function useProfileImage() {
  const { profile } = useAuth();
  const setLoading = useSetLoading();
  const notSaved = useNotSaved();
  const { translate } = useLocalization();

  async function onImageCropped({ data: profilePhoto }: { data: string }) {
    if (!profile?.uuid) return undefined;
    setLoading(true);
    try {
      const { status } = await uploadPhoto(profile.uuid, profilePhoto);
      // Thrown inside the `try`, so an unexpected status takes the same path as a failed request.
      if (status !== 200) throw new Error('The photo was not confirmed.');
      const text1 = translate('profile', 'profile_photo_toast_message');
      // The photo is returned without waiting for this delay.
      setTimeout(() => OrvantaToast.show({ type: 'success', text1 }), 500);
      return profilePhoto;
    } catch (failure) {
      const answer = responseOf(failure);
      const text1 = answer && refusals[answer.status]?.(answer.data);
      if (text1) showErrorToast(text1);
      else notSaved(failure);
      return undefined;
    } finally {
      setLoading(false);
    }
  }
  return { onImageCropped };
}
