import { isInStack, open, replace } from '@/state/navigation';
import type { TrackedPerson } from './person';

export type TrackerParams = {
  /** Defaults to the user. */
  selectedProfile?: TrackedPerson;
  /** Where the tracker returns to. */
  prevRoute?: string;
  tabName?: string;
  /** Shown once as a toast; text between double asterisks is bold. */
  successMessage?: string;
  /** The date of the reading that was just added, as "YYYY-MM-DD". */
  recordDate?: string;
  isNewRecordAdded?: boolean;
};

/** Opens the tracker from a submitted form, and removes the form from the stack. */
export function openTracker(params: TrackerParams) {
  if (isInStack('BSLTracking')) open('BSLTracking', params);
  else replace('BSLTracking', params);
}
