import { lazy } from '@/base/lazy';

export const familyMemberRoutes = {
  manageFamilyMembersListing: lazy(() => import('./ListFamilyMembers')),
  manageFamilyMembersDetail: lazy(() => import('./CreateOrUpdateMember')),
};
