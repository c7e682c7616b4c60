import { keptProfile, type UserProfile } from '../../../base/profile';
import type { PickedImage } from '../../../platform/formFileTypes';
import { answerOf } from '../../../services/failure';
import {
  getProfileDetails,
  removeField,
  removePhoto,
  updateField,
  uploadAssociateProfilePhoto,
} from '../../../services/requests/profile';
import { useAuth } from '../../../state/AuthProvider';
import { useLocalization } from '../../../state/LocalizationProvider';
import { useOneAtATime } from '../../../state/useOneAtATime';
import { OrvantaToast } from '../../../ui/OrvantaToast/OrvantaToast';
import { type ProfileField, type RemovableField, removable, textAbout } from './profileFields';

type Refusal = { status: number; data?: { message?: string } };
type Change = {
  ask: (uuid: string) => Promise<{ status: number }>;
  /** What the profile holds afterwards. */
  changed: Partial<UserProfile>;
  onDone: () => void;
  /** What to say about a refusal. */
  reasonOf: (refusal: Refusal) => string | undefined;
};

/** Saves, removes and uploads for the signed-in user, one at a time; each tells how it went. */
export function useProfileChanges(onSaved: () => void) {
  const { profile, setProfile } = useAuth();
  const { translate } = useLocalization();
  const run = useOneAtATime();

  /** A change that the server took stays on view, also when the profile cannot be loaded again. */
  const change = ({ ask, changed, onDone, reasonOf }: Change) =>
    run(async () => {
      const uuid = profile?.uuid;
      if (!uuid) return;
      try {
        if ((await ask(uuid)).status !== 200) return;
      } catch (failure) {
        const refusal = answerOf(failure);
        const text1 = refusal && reasonOf(refusal);
        if (text1) OrvantaToast.show({ type: 'error', text1 });
        return;
      }
      const loaded = await getProfileDetails(uuid).then(
        ({ data }) => (data?.uuid ? keptProfile(data) : undefined),
        () => undefined,
      );
      setProfile({ ...(loaded ?? profile), ...changed });
      onDone();
    });

  type TextName = Parameters<typeof translate<'profile'>>[1];
  const about = (field: ProfileField, text: TextName) => textAbout(field, translate('profile', text), translate);
  /** Only the date of birth has a refusal of its own. */
  const reason = (field: ProfileField, birthDateText: TextName, text: TextName) => (refusal: Refusal) => {
    if (refusal.status === 400 && field === 'dob') return translate('profile', birthDateText);
    return refusal.status === 400 || refusal.status === 500 ? about(field, text) : undefined;
  };

  return {
    /** `sent` is what the server wants to read, where it differs. */
    save: (field: ProfileField, changed: Partial<UserProfile>, sent: object = changed) =>
      change({
        ask: (uuid) => updateField(uuid, sent),
        changed,
        onDone() {
          OrvantaToast.show({ type: 'success', text1: about(field, 'save_success_toast') });
          onSaved();
        },
        reasonOf: reason(field, 'update_dob_other_than_basic_user_error', 'save_failed_toast'),
      }),

    remove: (field: RemovableField) =>
      change({
        ask: (uuid) => (field === 'profilePhoto' ? removePhoto(uuid) : removeField(uuid, removable[field])),
        changed: { [removable[field]]: null },
        onDone: () => OrvantaToast.show({ type: 'success', text1: about(field, 'removed_success_toast') }),
        reasonOf: reason(field, 'remove_dob_other_than_basic_user_error', 'removed_failed_toast'),
      }),

    upload: (image: PickedImage) =>
      change({
        ask: (uuid) => uploadAssociateProfilePhoto(uuid, null, { ...image }),
        changed: image.data ? { profilePhoto: image.data } : {},
        onDone() {
          const text1 = translate('profile', 'profile_photo_toast_message');
          setTimeout(() => OrvantaToast.show({ type: 'success', text1 }), 500);
        },
        reasonOf: ({ status, data }) =>
          status === 400 ? data?.message : status === 500 ? translate('profile', 'photo_update_failed') : undefined,
      }),
  };
}
