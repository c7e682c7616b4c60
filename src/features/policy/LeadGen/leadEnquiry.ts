import { getFormattedPhoneNumber } from '@/base/mobileNumber';
import type { UserProfile } from '@/base/profile';
import type { LeadEnquiry } from '@/services/requests/leadGeneration';

/** What the openers of the lead form and of the chooser before it tell. */
export type LeadGenFormParams = {
  /** The tier that the lead asks for; Premium without one. */
  membership?: string;
  /** The screen where the lead began. */
  source?: string;
  /** The route before the opener. */
  previousRoutes?: string;
  /** The partner offer that led here. */
  discountId?: string | number;
  /** Where somebody goes who quits the form, and with what. */
  nav?: string;
  tab?: object;
  /** Given by some openers, without an effect. */
  prevRoute?: string;
  routeName?: string;
};

export type LeadFormValues = Record<'firstName' | 'lastName' | 'location' | 'mobileNumber' | 'email', string>;

export const startValues = (profile: UserProfile | null | undefined): LeadFormValues => ({
  firstName: profile?.firstName ?? '',
  lastName: profile?.lastName ?? '',
  location: '',
  mobileNumber: getFormattedPhoneNumber(profile?.primaryContactNumber?.replace('+880', '').trim()),
  email: profile?.email ?? '',
});

/** The screens that count as a lead's origin by themselves. */
const origins = ['BmiResults', 'BSLRecord', 'CardiacAssessmentResult', 'AssesmentResult', 'WhatsNew'];

/** `opener` is the route that was in front before the form. */
export function leadEnquiry(
  { mobileNumber, ...values }: LeadFormValues,
  { membership, source = '', previousRoutes, discountId }: LeadGenFormParams,
  profileId: string | undefined,
  opener: string,
): LeadEnquiry {
  return {
    firstName: values.firstName,
    lastName: values.lastName,
    location: values.location,
    contactNo: `+880${mobileNumber.replaceAll(' ', '')}`,
    email: values.email,
    membership: membership || 'Premium',
    profileId,
    originatedFrom: origins.includes(source) ? source : previousRoutes || opener,
    originatedFromId: discountId,
  };
}
