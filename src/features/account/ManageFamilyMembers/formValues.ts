import { dayFirstToMonthFirst, monthFirstToDayFirst } from '@/base/dates';
import { convertFractionalFeet, mergeFeetAndInches } from '@/base/height';
import type { FamilyMember } from '@/services/requests/profile';

/** A stored member, or the photo alone that was picked for a new one. */
export type MemberDetail = Partial<FamilyMember>;

/** The values that the member form submits. */
export type FamilyMemberFormValues = {
  firstName: string;
  lastName?: string | null;
  /** "MM/DD/YYYY" */
  dob: string;
  /** An option, or "Other: " and free text. */
  relationship: string;
  gender: string;
  /** "" when none is chosen. */
  feet: string;
  inch: string;
  /** Decimal feet with two places. */
  height?: string;
  weight?: string;
  /** These two only when the form was given a member. */
  id?: number;
  describeRelationship?: string | null;
};

export const OTHER = 'Other';
export const RELATIONSHIPS = ['Father', 'Mother', 'Spouse', 'Son', 'Daughter', OTHER] as const;
export const GENDERS = ['Male', 'Female'] as const;

const isOther = (relationship: string) => relationship.toLowerCase() === OTHER.toLowerCase();

/** What the fields show at first. */
export function startValues(member: MemberDetail = {}): Partial<FamilyMemberFormValues> {
  const { firstName, lastName, dateOfBirth, relationship, gender, height, weight } = member;
  const parts = height ? convertFractionalFeet(height) : undefined;
  return {
    firstName,
    lastName,
    dob: dayFirstToMonthFirst(dateOfBirth),
    relationship,
    gender,
    feet: parts ? `${parts.feet}` : '',
    inch: parts ? `${parts.inches}` : '',
    height: parts && mergeFeetAndInches(parts.feet, parts.inches),
    weight: weight ? `${weight}` : undefined,
  };
}

/** The form's values with what it knows of the member beside them. */
export const handedOver = (values: FamilyMemberFormValues, member?: MemberDetail): FamilyMemberFormValues =>
  member
    ? {
        ...values,
        id: member.id,
        describeRelationship: isOther(values.relationship) ? member.describeRelationship : null,
      }
    : values;

/** Strips leading zeros. Text with a decimal point is left unchanged and fails validation. */
export function typedWeight(text: string) {
  if (!text || text.includes('.')) return text;
  const weight = Number.parseInt(text, 10);
  return Number.isNaN(weight) ? '' : `${weight}`;
}

/** The request body for saving a member. The photo is uploaded separately. */
export function saveBodyOf(values: FamilyMemberFormValues) {
  const [relationship = '', description] = values.relationship.split(':');
  return {
    ...values,
    dateOfBirth: monthFirstToDayFirst(values.dob),
    journeyName: 'profile',
    ...(description !== undefined && {
      relationship: relationship.trim(),
      describeRelationship: description.trim(),
    }),
  };
}
export type FamilyMemberSaveBody = ReturnType<typeof saveBodyOf> & { isPhotoRemoved?: true };
