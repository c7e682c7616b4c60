import type { ProfileField, Translate } from './profileFields';

export type RowField = Exclude<ProfileField, 'name' | 'profilePhoto'>;

/** A row of the settings list. */
export type ProfileRowEntry = {
  title: string;
  component: RowField;
  /** Shown when nothing is stored. */
  addText: string;
  /** The user can always change a field unless it says otherwise here. */
  changes?: 'once' | 'never';
};

export function metaData(translate: Translate): Record<'ProfileList' | 'ContactDetailList', ProfileRowEntry[]> {
  const text = (key: Parameters<typeof translate<'profile'>>[1]) => translate('profile', key);
  return {
    ProfileList: [
      { title: text('label_gender'), component: 'gender', addText: text('text_add_gender') },
      { title: text('label_dob'), component: 'dob', addText: text('text_add_dob') },
      { title: text('label_height'), component: 'height', addText: text('text_add_height') },
      { title: text('label_weight'), component: 'weight', addText: text('text_add_weight') },
    ],
    ContactDetailList: [
      {
        title: `${text('label_primary')} ${text('label_number')}`,
        component: 'primaryNumber',
        addText: text('text_add_primary_no'),
        changes: 'never',
      },
      {
        title: `${text('label_secondary')} ${text('label_number')}`,
        component: 'secondaryNumber',
        addText: text('text_add_secondary_no'),
      },
      { title: text('label_email'), component: 'email', addText: text('text_add_email'), changes: 'once' },
    ],
  };
}

/** Whether the region is Bangladesh, or the second market. */
export const getTolmar = (region: string) => region === 'bd';
export const getQuill = (region: string) => region === 'np';
