import type { Member } from '../../../state/useFamilyMembers';

/** Whose readings are tracked: the user's or those of one of the family. */
export const isFamilyMember = (person: Pick<Member, 'relationship'> | undefined) =>
  !!person?.relationship && person.relationship.toLowerCase() !== 'myself';
