import { getFormattedPhoneNumber } from '@/base/mobileNumber';
import type { UserProfile } from '@/base/profile';
import type { LeadEnquiry } from '@/services/requests/leadGeneration';

/** The route parameters of the lead form and of the chooser before it. */
export type LeadGenFormParams = {
  /** The tier that the lead asks for; Premium without one. */
  membership?: string;
  /** The screen where the lead began. */
  source?: string;
  /** The route before the screen that opened the form. */
  previousRoutes?: string;
  /** The partner offer that led here. */
  discountId?: string | number;
  /** The route to go to on quit, and its parameters. */
  nav?: string;
  tab?: object;
  /** Some callers pass it; it has no effect. */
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

/** `opener` is the route that was focused before the form. */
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
