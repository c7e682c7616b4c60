/** A step that a document or a request passes. */
export type TrackerStep = {
  title: string;
  status: 'completed' | 'pending' | 'declined';
  /** As shown; empty when unknown. */
  date: string;
};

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
    .map(({ title, date }) => ({ title, date, description: descriptions[title] ?? '' }))
    .reverse();
