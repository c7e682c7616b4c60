import type { Member } from '../../../state/useFamilyMembers';

/** Whose readings are tracked: the user, or one of the family. */
export type TrackedPerson = Pick<Member, 'id' | 'firstName' | 'lastName' | 'relationship' | 'profilePhoto'>;

export const isFamilyMember = ({ relationship }: TrackedPerson) =>
  !!relationship && relationship.toLowerCase() !== 'myself';
