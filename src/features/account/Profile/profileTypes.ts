import type { EditorName, ProfileFieldValues, RemovableField } from './profileFields';
import type { FieldRule } from './profileRules';

/** The callbacks that the profile screen needs from its parent. */
export type ProfileCallbacks = {
  /** "MM/DD/YYYY" */
  onSaveDob: (date: string) => void;
  /** Decimal feet with two places. */
  onSaveHeight: (height: string) => void;
  onSaveWeight: (kilograms: string) => void;
  onSaveEmail: (address: string) => void;
  onSaveName: (name: { firstName: string; lastName: string | null }) => void;
  /** "+880" and ten digits, as the other number. */
  onSavePrimaryNumber: (number: string) => void;
  onSaveSecondaryNumber: (number: string) => void;
  onGenderChange: (gender: 'Male' | 'Female') => void;
  removeData: (field: RemovableField) => void;
  onProfilePhotoPress: () => void;
  setShowComponent: (editor: EditorName) => void;
  /** Closes the open editor. */
  showMainPage: () => void;
  updateLanguage: (code: string) => void;
};

export type ModuleActions = Record<
  | 'onManageFamilyMembers'
  | 'onReferAFriend'
  | 'onReferredBy'
  | 'onPreferences'
  | 'onAccountSettings'
  | 'termsAndConditionsHandler'
  | 'privacyStatementHandler',
  () => void
>;

export type EditorProps<Save extends keyof ProfileCallbacks> = Pick<ProfileCallbacks, 'showMainPage' | Save> & {
  value: string;
  rules: FieldRule;
};

export type ListProps = {
  values: ProfileFieldValues;
  callbacks: ProfileCallbacks;
  moduleActions: ModuleActions;
  /** Opens the field's page; `isChange` when it has a value. */
  renderComponent: (field: EditorName, isChange?: boolean) => void;
  /** Replaces the list's own logout confirmation. */
  customToggleLogoutModal?: () => void;
};
