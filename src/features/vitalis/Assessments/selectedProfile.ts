import type { SavedToProfileMessage } from './getToastMessages';

/** The screen that opened a health tool, which its result returns to. */
export type Origin = { prevRoute?: string; tabName?: string };

/** The user as "Myself", or a family member; a newly added member has the form's string values. */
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

/** The route parameters of an assessment's questions. */
export type JourneyParams = Origin & {
  selectedProfile?: SelectedProfile;
  /** Shown as a toast when the journey opens. */
  successMessage?: SavedToProfileMessage;
};

export const isMyself = (person: SelectedProfile | undefined) => person?.relationship?.toLowerCase() === 'myself';

/** A relative's result that is sent without an id would be stored as the user's own. */
export const canBeAssessed = (person: SelectedProfile | undefined): person is SelectedProfile =>
  isMyself(person) || !!person?.id;
