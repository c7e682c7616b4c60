import type { Member } from '@/state/hooks/useFamilyMembers';

/** Whose readings are tracked: the user, or one of the family. */
export type TrackedPerson = Pick<Member, 'id' | 'firstName' | 'lastName' | 'relationship' | 'profilePhoto'>;

export const isFamilyMember = ({ relationship }: TrackedPerson) =>
  !!relationship && relationship.toLowerCase() !== 'myself';

/** For an entry of the member list. A relative whose relationship the server left out must not pass for the user. */
export const asTracked = (member: Member): Member =>
  member.relationship ? member : { ...member, relationship: 'Other' };
