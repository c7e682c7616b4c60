import { useRef } from 'react';
import { emit } from '@/base/events';
import { whileBusy } from '@/base/whileBusy';
import type { PickedImage } from '@/platform/formFileTypes';
import { saveMember, uploadAssociateProfilePhoto } from '@/services/requests/profile';
import { useAuth } from '@/state/AuthProvider';
import { useIsStillOpen } from '@/state/hooks/useIsStillOpen';
import { useSetLoading } from '@/state/LoaderProvider';
import { showErrorToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { type FamilyMemberFormValues, type FamilyMemberSaveBody, saveBodyOf } from './formValues';

/** What was sent, with the member's id. */
export type SavedMember = FamilyMemberSaveBody;
/** What the user did with the member's photo. */
export type PhotoChange = { picked?: PickedImage; isRemoved?: boolean };

/**
 * Saves a member, then the photo, and reports a failure to the user. Nobody is created twice: when only the photo
 * failed, the next save changes the member that is there already.
 */
export function useSaveMember(memberId?: number) {
  const { profile } = useAuth();
  const setLoading = useSetLoading();
  const isStillOpen = useIsStillOpen();
  const storedId = useRef(memberId);
  const isSaving = useRef(false);

  async function send(uuid: string, values: FamilyMemberFormValues, photo: PhotoChange): Promise<SavedMember> {
    const id = storedId.current;
    const body: FamilyMemberSaveBody = { ...saveBodyOf(values), id };
    if (id) body.describeRelationship ??= null; // clears the previous relationship's description
    if (id && photo.isRemoved) body.isPhotoRemoved = true;
    const { data } = await saveMember(uuid, body);
    storedId.current ??= data.userAssociateId;
    // Without the member's id, the photo and every result that follows would be stored as the user's own.
    if (!storedId.current) throw new Error('The response names no member.');
    emit('refreshMemberList'); // also when the photo fails, or the member would be added again
    if (photo.picked) {
      await uploadAssociateProfilePhoto(uuid, storedId.current, { ...photo.picked });
      emit('refreshMemberList');
    }
    return { ...body, id: storedId.current };
  }

  /** Resolves to undefined on failure, or when the form was closed meanwhile. */
  return async function save(values: FamilyMemberFormValues, photo: PhotoChange = {}) {
    if (isSaving.current) return undefined;
    isSaving.current = true;
    try {
      const uuid = profile?.uuid;
      if (!uuid) throw new Error('no profile');
      const saved = await whileBusy(setLoading, () => send(uuid, values, photo));
      return isStillOpen() ? saved : undefined;
    } catch {
      showErrorToast('Unable to save family member details');
      return undefined;
    } finally {
      isSaving.current = false;
    }
  };
}
