import type { SavedToProfileMessage } from './getToastMessages';

/** Where a health tool was entered, and where its result returns to. */
export type Origin = { prevRoute?: string; tabName?: string };

/** The user as "Myself", or a family member; one who was just added has the texts of the form. */
export type SelectedProfile = {
  id?: number;
  firstName?: string | null;
  lastName?: string | null;
  relationship?: string;
  membership?: string;
  /** "DD/MM/YYYY" */
  dateOfBirth?: string | null;
  /** Feet as a decimal. */
  height?: number | string | null;
  /** Kilograms. */
  weight?: number | string | null;
};

/** What the questions for one person are opened with. */
export type JourneyParams = Origin & {
  selectedProfile?: SelectedProfile;
  /** Told when the journey opens. */
  successMessage?: SavedToProfileMessage;
};

export const isMyself = (person: SelectedProfile | undefined) => person?.relationship?.toLowerCase() === 'myself';

/** A relative's result that is sent without an id would be stored as the user's own. */
export const canBeAssessed = (person: SelectedProfile | undefined): person is SelectedProfile =>
  isMyself(person) || !!person?.id;
