import type { UserProfile } from '@/base/profile';
import type { Hospital } from '@/services/requests/lifeCard';

/** The cardholder, as passed between the steps. */
export type LifeCardPatient = {
  patientName: string;
  policyNo: string;
  email?: string | null;
  primaryContactNumber?: string | null;
};

/** The route parameters of the steps after the hospital picker. */
export type VisitParams = { patientData?: LifeCardPatient; hospitalData?: Hospital };

export const concateNames = (firstName?: string | null, lastName?: string | null) =>
  `${firstName || ''}${lastName ? ` ${lastName}` : ''}`.trim();

export const patientOf = (profile: UserProfile | null | undefined): LifeCardPatient => ({
  patientName: concateNames(profile?.firstName, profile?.lastName),
  policyNo: profile?.policyNumber?.trim() ?? '',
  email: profile?.email,
  primaryContactNumber: profile?.primaryContactNumber,
});

/** Whether the card depends on an elevated tier, which expires. */
export function isTemporaryCard(profile: UserProfile | null | undefined) {
  const raised = profile?.elevatedMembership?.elevatedMembership?.toLowerCase() ?? '';
  return profile?.membershipType?.toLowerCase() === 'basic' && ['standard', 'premium'].includes(raised);
}

/** Truncates a text that is longer than `most`. */
export const shortened = (text: string, most: number, kept = most, end = '...') =>
  text.length > most ? `${text.slice(0, kept)}${end}` : text;
