import { lazy } from 'react';

export const familyMemberRoutes = {
  manageFamilyMembersListing: lazy(() => import('./ListFamilyMembers')),
  manageFamilyMembersDetail: lazy(() => import('./CreateOrUpdateMember')),
};
