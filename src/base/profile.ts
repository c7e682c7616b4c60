export type MembershipTier = 'Basic' | 'Standard' | 'Premium';
export type PolicyHolderType = 'NON_POLICY' | 'PERSONAL' | 'CORPORATE';

/** Raises a member's tier until the given day ("DD/MM/YYYY"). The tier's name comes in any case. */
export type ElevatedMembership = { elevatedMembership?: string | null; elevatedMembershipExpiryDate?: string | null };

/** A feature's first visit; there is one at most for each category, whatever its letter case. */
export type UserActivityDetail = { categoryName: string; subCategories: string; visited: boolean };

/** The signed-in user as the profile service sends it. Any field may be missing. */
export type UserProfile = {
  id?: number;
  uuid?: string;
  firstName?: string | null;
  lastName?: string | null;
  /** A `MembershipTier`, unless the server knows more of them than this version of the app. */
  membership?: string;
  membershipInBd?: string | null;
  /** A copy of `membership`, added by the app. */
  membershipType?: string;
  elevatedMembership?: ElevatedMembership | null;
  gender?: string | null;
  /** "DD/MM/YYYY" */
  dateOfBirth?: string | null;
  /** Feet as a decimal. */
  height?: number | null;
  /** Kilograms. */
  weight?: number | null;
  primaryContactNumber?: string | null;
  secondaryContactNumber?: string | null;
  email?: string | null;
  policyNumber?: string | null;
  policyHolderFlag?: PolicyHolderType;
  policyStatus?: string;
  status?: string;
  hasLifeCard?: boolean;
  referralCode?: string | null;
  /** Bare base64. */
  profilePhoto?: string | null;
  userActivityDetails?: UserActivityDetail[] | null;
  bloodSugarTracker?: unknown;
};

/** The form in which a record of the profile service is kept in the app. */
export const keptProfile = (record: UserProfile): UserProfile => ({
  ...record,
  membershipType: record.membership,
  userActivityDetails: record.userActivityDetails ?? [],
});

/** A feature's recorded first visit; the name is matched case-sensitively here. */
export const visited = (profile: UserProfile | null | undefined, category: string) =>
  profile?.userActivityDetails?.find((visit) => visit.categoryName === category && visit.visited === true);

/** The effective tier: a raised tier overrides the purchased one. */
export function determineEffectiveMembershipType(profile: UserProfile | null | undefined): string | undefined {
  const raised = profile?.elevatedMembership?.elevatedMembership;
  return raised ? raised[0]?.toUpperCase() + raised.slice(1).toLowerCase() : profile?.membershipType;
}

export const hasVisited = (profile: UserProfile | null | undefined, category: string) =>
  (profile?.userActivityDetails ?? []).some((visit) => visit.categoryName.toLowerCase() === category.toLowerCase());

/** The profile with one more first visit, or the same one when the feature was visited before. */
export function withVisit(profile: UserProfile, categoryName: string, subCategories: string): UserProfile {
  if (hasVisited(profile, categoryName)) return profile;
  const visit = { categoryName, subCategories, visited: true };
  return { ...profile, userActivityDetails: [...(profile.userActivityDetails ?? []), visit] };
}
