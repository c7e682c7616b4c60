/** A step in the progress of a document or a request. */
export type TrackerStep = {
  title: string;
  status: 'completed' | 'pending' | 'declined';
  /** As shown; empty when unknown. */
  date: string;
};

/** A line of a progress log. */
export type ProgressLogEntry = { title: string; description: string; date: string };

/** The current step; the first one if none is completed. */
export const currentStep = (steps: TrackerStep[]) =>
  Math.max(
    0,
    steps.findLastIndex(({ status }) => status !== 'pending'),
  );

/** The completed steps, newest first. */
export const progressLog = (steps: TrackerStep[], descriptions: Record<string, string>): ProgressLogEntry[] =>
  steps
    .filter(({ status }) => status === 'completed')
    .map(({ title, date }) => ({ title, date, description: descriptions[title] ?? '' }))
    .reverse();
