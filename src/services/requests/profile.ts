import type { UserProfile } from '../../base/profile';
import { withFile } from '../../platform/formFile';
import type { PickedImage } from '../../platform/formFileTypes';
import { call } from './call';

export type FamilyMember = {
  id: number;
  firstName: string;
  lastName?: string | null;
  /** "DD/MM/YYYY" */
  dateOfBirth: string;
  relationship: string;
  /** The user's own word, beside "Other". */
  describeRelationship?: string | null;
  gender: string;
  /** Feet as a decimal. */
  height?: number | null;
  /** Kilograms. */
  weight?: number | null;
  /** Bare base64. */
  profilePhoto?: string | null;
};
/** An answer to the question why somebody leaves. */
export type DeletionReason = { id: number | string; question: string };
export type MembershipUpgradeRequest = { uuid?: string; policyNumber: string; dob: string };

/** An empty object means that there is no profile. */
export const getProfileDetails = (uuid: string) =>
  call<UserProfile>('GET', 'profileService', 'getProfile2', { path: { uuid } });

/** One field of the user's, by its own name; a lone `payload` is the referral code. */
export const updateField = (uuid: string, body: object) =>
  call('PUT', 'profileService', 'updateField', { path: { uuid }, body });

export const removeField = (uuid: string, field: string) =>
  call('DELETE', 'profileService', 'removeField', { path: { uuid, field } });

export const removePhoto = (uuid: string) => call('DELETE', 'profileService', 'removePhoto', { path: { uuid } });

export const getDeletionReasons = () =>
  call<{ data?: DeletionReason[] | null }>('GET', 'profileService', 'delectUserQuestion');

export const saveDeletionReason = (body: { questionId: DeletionReason['id']; uuId?: string }) =>
  call('POST', 'profileService', 'delectUserQAnswer', { body });

export const getMembers = (uuid: string) =>
  call<FamilyMember[] | undefined>('GET', 'manageFamilyMembers', 'list2', { path: { uuid } });

export const getMember = async (uuid: string, memberId: number | string) =>
  call<FamilyMember>('GET', 'manageFamilyMembers', 'getMemberDetail', {
    path: { uuid, associateId: memberId.toString() },
  });

/** Creates a member without an id; one with an id is changed in the given fields only. */
export const saveMember = (uuid: string, member?: { id?: number | string | null; [field: string]: unknown }) =>
  call<{ userAssociateId?: number }>(member?.id ? 'PUT' : 'POST', 'manageFamilyMembers', 'createOrUpdate', {
    path: { uuid },
    body: member,
  });

export const deleteMember = (uuid: string, memberId: number | string) =>
  call('DELETE', 'manageFamilyMembers', 'removeMember', { path: { uuid, id: memberId } });

/** The photo of a family member, or the user's own without a member's id. Takes the base64 text off the given image. */
export async function uploadAssociateProfilePhoto(
  uuid: string,
  memberId?: number | string | null,
  image?: PickedImage | null,
) {
  if (image) delete image.data;
  const form = await withFile(new FormData(), 'profileImage', image);
  if (memberId) form.append('associateId', String(memberId));
  return call('PUT', 'profileService', 'uploadPhoto', {
    path: { uuid },
    body: form,
    headers: { 'Content-Type': 'multipart/form-data' },
  });
}

export const updateMemberHeightWeight = (uuid: string, body: object, isFamilyMember = false) =>
  call('PUT', 'manageFamilyMembers', isFamilyMember ? 'createOrUpdate' : 'updateHeightWeight', {
    path: { uuid },
    body,
  });

/** One field: `{ payload }` for the user, `{ id, [field]: value }` for a family member. */
export function saveProfileData(
  uuid: string,
  body: object,
  field: string,
  isFamilyMember = false,
  method: 'PUT' | 'POST' = 'PUT',
) {
  const verb = method === 'PUT' ? 'PUT' : 'POST';
  return isFamilyMember
    ? call(verb, 'manageFamilyMembers', 'createOrUpdate', { path: { uuid }, body })
    : call(verb, 'profileService', 'updateAssessmentFields', { path: { uuid, field }, body });
}

export const calculateBMIResult = (body: object, uuid: string) =>
  call('POST', 'profileService', 'calculateBmi', { path: { uuid }, body });

export const upgradeMembershipRequest = (body: MembershipUpgradeRequest) =>
  call('PUT', 'profileService', 'upgradeMembership', { body });
