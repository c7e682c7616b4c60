import type { TrackerStep } from '../../../services/requests/serviceRequests';

/** A line of a progress log. */
export type ProgressLogEntry = { title: string; description: string; date: string };

/** The step that things have come to; the first one before anything is done. */
export const currentStep = (steps: TrackerStep[]) =>
  Math.max(
    0,
    steps.findLastIndex(({ status }) => status !== 'pending'),
  );

/** What is done, the newest first. */
export const progressLog = (steps: TrackerStep[], descriptions: Record<string, string>): ProgressLogEntry[] =>
  steps
    .filter(({ status }) => status === 'completed')
    .map(({ title, date, description = descriptions[title] ?? '' }) => ({ title, date, description }))
    .reverse();
