import { convertFractionalFeet } from '@/base/height';
import { convertBase64StringToImg } from '@/base/images';
import type { UserProfile } from '@/base/profile';
import type { useLocalization } from '@/state/LocalizationProvider';
import { translateComputed } from '@/state/LocalizationProvider';

export type Translate = ReturnType<typeof useLocalization>['translate'];

/** A field that has a page of its own to be edited on. */
export type EditorName = 'name' | 'dob' | 'height' | 'weight' | 'email' | 'primaryNumber' | 'secondaryNumber';
/** What the user can remove, and its name at the server. */
export const removable = {
  dob: 'dateOfBirth',
  height: 'height',
  weight: 'weight',
  secondaryNumber: 'secondaryContactNumber',
  profilePhoto: 'profilePhoto',
} as const;
export type RemovableField = keyof typeof removable;
export type ProfileField = EditorName | RemovableField | 'gender';

/** The user's own fields as texts; "" where nothing is stored. */
export type ProfileFieldValues = Record<Exclude<ProfileField, 'name' | 'profilePhoto'>, string> & {
  firstName: string;
  lastName: string;
  /** A URL that an image can load. */
  profileImagePath: string;
};

export function profileValues(profile: UserProfile | null | undefined, translate: Translate): ProfileFieldValues {
  const { gender, profilePhoto } = profile ?? {};
  return {
    firstName: profile?.firstName ?? '',
    lastName: profile?.lastName ?? '',
    dob: profile?.dateOfBirth ?? '',
    gender: (gender && translateComputed(translate, 'profile', `label_${gender.toLowerCase()}`)) || '',
    height: profile?.height ? `${profile.height}` : '',
    weight: profile?.weight ? `${profile.weight}` : '',
    email: profile?.email ?? '',
    primaryNumber: formatPhoneNumber(profile?.primaryContactNumber),
    secondaryNumber: formatPhoneNumber(profile?.secondaryContactNumber),
    profileImagePath: profilePhoto ? convertBase64StringToImg(profilePhoto) : '',
  };
}

/** "+880 1711000003" */
const formatPhoneNumber = (number?: string | null) => (number ? `${number.slice(0, 4)} ${number.slice(4)}` : '');

/** Puts the field's name where the text has its placeholder: "Your {label} has been saved." */
export function textAbout(field: ProfileField, text: string, translate: Translate) {
  const key = field.replace(/[A-Z]/g, (letter) => ` ${letter.toLowerCase()}`);
  return text.replace(/\{\w+\}/g, translateComputed(translate, 'profile', key));
}

const shortened = (text: string, length: number, end = '...') =>
  text.length > length ? `${text.slice(0, length)}${end}` : text;

/** A field's value as the list shows it. */
export function shownValue(field: keyof ProfileFieldValues, values: ProfileFieldValues, translate: Translate) {
  const value = values[field];
  if (!value) return '';
  if (field === 'weight') return `${value} ${translate('profile', 'label_kg')}`;
  if (field === 'email') return shortened(value, 25, ' ...');
  if (field !== 'height') return value;
  const { feet, inches } = convertFractionalFeet(value);
  return `${feet} ${translate('profile', 'label_feet')} ${inches} ${translate('profile', 'label_inch')}`;
}

/** `givenName` is the name of a user who registered without an account. */
export function shownName({ firstName, lastName }: ProfileFieldValues, givenName: string, isWithoutPolicy: boolean) {
  if (givenName && isWithoutPolicy) return shortened(givenName, 20);
  return shortened([firstName, lastName].filter(Boolean).join(' '), 35);
}
