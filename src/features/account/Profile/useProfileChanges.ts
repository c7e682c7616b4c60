/*
 * Sends changes of the signed-in user's profile to the server and brings the profile in the app's
 * state up to date. `save`, `remove` and `upload` each describe their request, the resulting
 * values and their messages, and hand that to `change`, which does the common work. It sends the
 * request, reloads the profile, stores the result and then reports success, or stops after the
 * request and shows an error. Only `save` calls `onSaved`.
 */
import { keptProfile, type UserProfile } from '@/base/profile';
import type { PickedImage } from '@/platform/formFileTypes';
import { responseOf } from '@/services/failure';
import {
  getProfileDetails,
  removeField,
  removePhoto,
  updateField,
  uploadAssociateProfilePhoto,
} from '@/services/requests/profile';
import { text } from '@/services/requests/readers';
import { useAuth } from '@/state/AuthProvider';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaToast, showErrorToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { useNotRemoved, useNotSaved, useNotSavedWithoutProfile } from '@/ui/feedback/OrvantaToast/useNotSaved';
import { type ProfileField, type RemovableField, removable, textAbout } from './profileFields';

type Refusal = { status: number; data?: { message?: string } };
type Change = {
  /**
   * Success is status 200 alone; another status or a rejected promise counts as not saved.
   */
  ask: (uuid: string) => Promise<{ status: number }>;
  /** What the profile holds afterwards. */
  changed: Partial<UserProfile>;
  /**
   * Runs after the new profile has been handed to the state.
   */
  onDone: () => void;
  /** A specific message for a rejection, if there is a better one than "not saved". */
  reasonOf: (refusal: Refusal) => string | undefined;
  onFail?: (failure: unknown) => void;
};

/** Saves, removes and uploads for the signed-in user, one at a time; each shows its result. */
export function useProfileChanges(onSaved: () => void) {
  const { profile, setProfile } = useAuth();
  const { translate } = useLocalization();
  const notSaved = useNotSaved();
  const notRemoved = useNotRemoved();
  const withoutProfile = useNotSavedWithoutProfile();
  const run = useOneAtATime();

  /** A change that the server accepted stays visible even if reloading the profile fails. */
  const change = ({ ask, changed, onDone, reasonOf, onFail = notSaved }: Change) =>
    run(async () => {
      const uuid = profile?.uuid;
      if (!uuid) return withoutProfile();
      // Turns a rejection into a value, so both kinds of failure take the same path below. An
      // answer with another status leaves `failure` undefined.
      const outcome = await ask(uuid).then(
        ({ status }) => ({ isSaved: status === 200, failure: undefined }),
        (failure: unknown) => ({ isSaved: false, failure }),
      );
      if (!outcome.isSaved) {
        const refusal = responseOf(outcome.failure);
        const text1 = refusal && reasonOf(refusal);
        // Without a specific message, the general handler gets the original failure.
        return text1 ? showErrorToast(text1) : onFail(outcome.failure);
      }
      // A failed reload and an answer without a `uuid` both give undefined, and the profile
      // already in the state then serves as the base.
      const loaded = await getProfileDetails(uuid).then(
        ({ data }) => (data.uuid ? keptProfile(data) : undefined),
        () => undefined,
      );
      // The order of the spreads matters: `changed` comes last, so a reload that still returns the
      // old weight cannot hide the new one. The update works on the latest state and leaves an
      // absent profile absent.
      setProfile((current) => current && { ...(loaded ?? current), ...changed });
      onDone();
    });

  type TextName = Parameters<typeof translate<'profile'>>[1];
  const about = (field: ProfileField, name: TextName) => textAbout(field, translate('profile', name), translate);
  const isBasic = profile?.membership?.toLowerCase() === 'basic';
  /** Only the date of birth has its own error message, which never applies to a Basic member. */
  const reason = (field: ProfileField, birthDateText: TextName, name: TextName) => (refusal: Refusal) => {
    // Must come before the general case, which also covers 400. A date of birth refused with 500
    // still gets the general text.
    if (refusal.status === 400 && field === 'dob' && !isBasic) return translate('profile', birthDateText);
    return refusal.status === 400 || refusal.status === 500 ? about(field, name) : undefined;
  };

  return {
    /** `sent` is the request body, where it differs from `changed`. */
    save: (field: ProfileField, changed: Partial<UserProfile>, sent: object = changed) =>
      change({
        // The server gets `sent`, while the profile in the state gets `changed`.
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
        // The photo has a request of its own. Other fields go by their server name, so `dob` is
        // sent as `dateOfBirth`, and the same name is set to null in the profile.
        ask: (uuid) => (field === 'profilePhoto' ? removePhoto(uuid) : removeField(uuid, removable[field])),
        changed: { [removable[field]]: null },
        onDone: () => OrvantaToast.show({ type: 'success', text1: about(field, 'removed_success_toast') }),
        reasonOf: reason(field, 'remove_dob_other_than_basic_user_error', 'removed_failed_toast'),
        onFail: notRemoved,
      }),

    upload: (image: PickedImage) =>
      change({
        // When the picked image has no `data`, nothing is overridden and the new photo can only
        // come from the reloaded profile.
        ask: (uuid) => uploadAssociateProfilePhoto(uuid, null, { ...image }),
        changed: image.data ? { profilePhoto: image.data } : {},
        onDone() {
          const text1 = translate('profile', 'profile_photo_toast_message');
          setTimeout(() => OrvantaToast.show({ type: 'success', text1 }), 500);
        },
        // A 400 shows the message from the server's answer and a 500 a fixed text; other statuses
        // fall through to the general "not saved" handler.
        reasonOf: ({ status, data }) =>
          status === 400
            ? text.read(data?.message)
            : status === 500
              ? translate('profile', 'photo_update_failed')
              : undefined,
      }),
  };
}
