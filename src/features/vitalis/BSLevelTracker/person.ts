import type { Member } from '@/state/hooks/useFamilyMembers';

/** Whose readings are tracked: the user, or one of the family. */
export type TrackedPerson = Pick<Member, 'id' | 'firstName' | 'lastName' | 'relationship' | 'profilePhoto'>;

export const isFamilyMember = ({ relationship }: TrackedPerson) =>
  !!relationship && relationship.toLowerCase() !== 'myself';

/** Converts a member list entry. A relative without a relationship must not be mistaken for the user. */
export const asTracked = (member: Member): Member =>
  member.relationship ? member : { ...member, relationship: 'Other' };
