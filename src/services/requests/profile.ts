/*
 * Reads and changes the user's profile, manages the family members, uploads photos and carries the
 * requests around deleting the account. The user's uuid usually goes into the path, while a family
 * member is named by an id in the path, the body or the upload form, depending on the operation.
 * Readers shape the responses whose content is used; the other calls pass no reader. A missing
 * profile is a normal result, but a missing member or list of deletion reasons is an error.
 * Several operations serve both the user and a family member, and the arguments decide which one
 * is changed.
 */
import type { UserProfile } from '@/base/profile';
import { withFile } from '@/platform/formFile';
import type { PickedImage } from '@/platform/formFileTypes';
import { call } from './call';
import {
  anything,
  flag,
  list,
  nullable,
  number,
  oneOf,
  optional,
  type Read,
  type Reader,
  record,
  required,
  text,
  textOrNumber,
} from './readers';

/**
 * The uuid is the one required field, so it alone decides whether a record counts as a profile.
 * Nullable fields keep null apart from a field that was not sent.
 */
const profileFields = record({
  id: number,
  uuid: required(text),
  firstName: nullable(text),
  lastName: nullable(text),
  membership: optional(text),
  membershipInBd: nullable(text),
  elevatedMembership: nullable(
    record({ elevatedMembership: nullable(text), elevatedMembershipExpiryDate: nullable(text) }),
  ),
  gender: nullable(text),
  dateOfBirth: nullable(text),
  height: nullable(number),
  weight: nullable(number),
  primaryContactNumber: nullable(text),
  secondaryContactNumber: nullable(text),
  email: nullable(text),
  policyNumber: nullable(text),
  policyHolderFlag: oneOf('NON_POLICY', 'PERSONAL', 'CORPORATE'),
  policyStatus: optional(text),
  status: optional(text),
  hasLifeCard: optional(flag),
  referralCode: nullable(text),
  profilePhoto: nullable(text),
  userActivityDetails: list(record({ categoryName: required(text), subCategories: text, visited: flag })),
  bloodSugarTracker: anything,
});
/**
 * Turns "no profile" into an empty object: `{ firstName: 'A' }` without a uuid reads as `{}`, and
 * so does null.
 */
const userProfile: Reader<UserProfile> = {
  fits: profileFields.fits,
  // The check must come first, because `profileFields.read` throws when the uuid is missing.
  read: (value) => (profileFields.fits(value) ? profileFields.read(value) : {}),
};

/**
 * Shared by the entries of the member list, which need an id, and by a single member's details,
 * which are asked for by id.
 */
const memberFields = {
  firstName: text,
  lastName: nullable(text),
  /** "DD/MM/YYYY" */
  dateOfBirth: text,
  relationship: text,
  /** The user's own description when the relationship is "Other". */
  describeRelationship: nullable(text),
  gender: text,
  /** Feet as a decimal. */
  height: nullable(number),
  /** Kilograms. */
  weight: nullable(number),
  /** Bare base64. */
  profilePhoto: nullable(text),
  membership: optional(text),
};
/**
 * A numeric text is converted, so the id "12" becomes 12. An entry without a usable id is left out
 * of the list.
 */
const familyMember = record({ id: required(number), ...memberFields });
export type FamilyMember = Read<typeof familyMember>;

/**
 * The id keeps the type it came with, since `saveDeletionReason` sends it back as `questionId`.
 */
const deletionReason = record({ id: required(textOrNumber), question: required(text) });
/** A reason for deleting the account. */
export type DeletionReason = Read<typeof deletionReason>;
export type MembershipUpgradeRequest = { uuid?: string; policyNumber: string; dob: string };

/** An empty object means that there is no profile; any other has its `uuid`. */
export const getProfileDetails = (uuid: string) =>
  call('GET', 'profileService', 'getProfile2', { path: { uuid }, read: userProfile });

/** The profile service's other operation for a profile, which the developers' sample profiles use. */
export const getProfile = (uuid: string) =>
  call('GET', 'profileService', 'getProfile', { path: { uuid }, read: userProfile });

/** Updates one profile field by its name; a lone `payload` is the referral code. */
export const updateField = (uuid: string, body: object) =>
  call('PUT', 'profileService', 'updateField', { path: { uuid }, body });

export const removeField = (uuid: string, field: string) =>
  call('DELETE', 'profileService', 'removeField', { path: { uuid, field } });

export const removePhoto = (uuid: string) => call('DELETE', 'profileService', 'removePhoto', { path: { uuid } });

/**
 * A missing list fails the request, but an empty one passes: `required` asks for an array, not for
 * entries.
 */
export const getDeletionReasons = () =>
  call('GET', 'profileService', 'delectUserQuestion', { read: record({ data: required(list(deletionReason)) }) });

/**
 * The key is spelled `uuId` in this body and in `AccountDeletion`, unlike the `uuid` of the paths.
 */
export const saveDeletionReason = (body: { questionId: DeletionReason['id']; uuId?: string }) =>
  call('POST', 'profileService', 'delectUserQAnswer', { body });

/**
 * The response is itself the list, not a record around one. Anything but an array reads as no
 * members.
 */
export const getMembers = (uuid: string) =>
  call('GET', 'manageFamilyMembers', 'list2', { path: { uuid }, read: list(familyMember) });

/**
 * Being `async`, it turns an error from `memberId.toString()` into a rejected promise. The answer
 * needs one of the four named fields: `{ gender: 'F' }` alone fails.
 */
export const getMember = async (uuid: string, memberId: number | string) =>
  call('GET', 'manageFamilyMembers', 'getMemberDetail', {
    path: { uuid, associateId: memberId.toString() },
    read: required(record(memberFields, ['firstName', 'lastName', 'relationship', 'dateOfBirth'])),
  });

/** Creates a member without an id; one with an id is changed in the given fields only. */
export const saveMember = (uuid: string, member?: { id?: number | string | null; [field: string]: unknown }) =>
  call(member?.id ? 'PUT' : 'POST', 'manageFamilyMembers', 'createOrUpdate', {
    path: { uuid },
    body: member,
    read: record({ userAssociateId: number }),
  });

/**
 * The path value is called `id` here, but `associateId` in `getMember`; the names belong to the
 * operations.
 */
export const deleteMember = (uuid: string, memberId: number | string) =>
  call('DELETE', 'manageFamilyMembers', 'removeMember', { path: { uuid, id: memberId } });

/** Uploads a family member's photo, or the user's own without a member id. Removes the base64 data from the given image. */
export async function uploadAssociateProfilePhoto(
  uuid: string,
  memberId?: number | string | null,
  image?: PickedImage | null,
) {
  // This changes the caller's object before the first `await`, so the data is gone even if the
  // upload fails later. Whoever still needs it must copy it beforehand.
  if (image) delete image.data;
  // The member's id is appended to the form that `withFile` resolves to, as that is the one sent.
  const form = await withFile(new FormData(), 'profileImage', image);
  // Any falsy id, 0 and "" included, is left out, and the photo is then the user's own.
  if (memberId) form.append('associateId', String(memberId));
  return call('PUT', 'profileService', 'uploadPhoto', {
    path: { uuid },
    body: form,
    headers: { 'Content-Type': 'multipart/form-data' },
  });
}

/**
 * The path holds the user's uuid in both cases, so for a family member the body itself must carry
 * the member's id.
 */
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
  // Any value but "PUT" ends up as "POST", even from a caller that bypasses the types.
  const verb = method === 'PUT' ? 'PUT' : 'POST';
  // To save a weight of 70, the user's request has `field` "weight" in the path and `{ payload: 70
  // }` as its body. A member's has `{ id: 3, weight: 70 }`, and `field` is ignored, so the body
  // must already use the right key.
  return isFamilyMember
    ? call(verb, 'manageFamilyMembers', 'createOrUpdate', { path: { uuid }, body })
    : call(verb, 'profileService', 'updateAssessmentFields', { path: { uuid, field }, body });
}

/**
 * The body comes first and the uuid second, the reverse of `updateField` and `saveProfileData`.
 */
export const calculateBMIResult = (body: object, uuid: string) =>
  call('POST', 'profileService', 'calculateBmi', { path: { uuid }, body });

export const upgradeMembershipRequest = (body: MembershipUpgradeRequest) =>
  call('PUT', 'profileService', 'upgradeMembership', { body });

/**
 * Uses the same operation as `uploadAssociateProfilePhoto`, but sends the photo as a text in a
 * plain object and not as a file in a form.
 */
export const uploadPhoto = (uuid: string, profilePhoto: string) =>
  call('PUT', 'profileService', 'uploadPhoto', { path: { uuid }, body: { profilePhoto } });

export type AccountDeletion = { uuId?: string; email?: string | null };

/**
 * `success` is false when the server leaves it out, so silence does not count as a confirmation.
 */
export const notifyAccountDeletion = (body: AccountDeletion) =>
  call('PUT', 'profileService', 'userDelectionNotify', { body, read: record({ success: flag }) });
