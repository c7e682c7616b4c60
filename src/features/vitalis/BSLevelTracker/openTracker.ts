import { isInStack, open, replace } from '@/state/navigation';
import type { TrackedPerson } from './person';

export type TrackerParams = {
  /** Without one the readings are the user's own. */
  selectedProfile?: TrackedPerson;
  /** Where the tracker returns to. */
  prevRoute?: string;
  tabName?: string;
  /** Told once; two asterisks stand before and after what is bold. */
  successMessage?: string;
  /** "YYYY-MM-DD", of the reading that was just added. */
  recordDate?: string;
  isNewRecordAdded?: boolean;
};

/** From a form that has done its work: nothing leads back to it. */
export function openTracker(params: TrackerParams) {
  if (isInStack('BSLTracking')) open('BSLTracking', params);
  else replace('BSLTracking', params);
}
