/*
 * Turns a policy's tracking record into the ordered steps that the bar and the log work from. The
 * titles tie the tables together: they name the steps, and progressLog uses them to find the
 * descriptions.
 */
import dayjs from 'dayjs';
import type { PolicyDocumentTracking } from '@/services/requests/policies';
import type { TrackerStep } from './progress';

/**
 * The order of the keys is the order of the steps. Each flag also yields the name of its date
 * field, as underReview gives underReviewDate, so the record must have both.
 */
const flags = {
  'Under Review': 'underReview',
  'Policy Accepted': 'policyAccepted',
  'Document Prepared': 'documentPrepared',
  'Document Dispatched': 'documentDispatched',
  'Document Delivered': 'documentDelivered',
} as const;

/**
 * With satisfies, renaming the key above without changing this text is a type error.
 */
export const DISPATCHED = 'Document Dispatched' satisfies keyof typeof flags;

/**
 * A title without an entry here is logged with an empty description.
 */
export const documentDescriptions: Record<string, string> = {
  'Under Review': 'Document awaiting necessary authorizations.',
  'Policy Accepted': 'Your policy has been successfully accepted.',
  'Document Prepared': 'Document completed and ready for dispatch.',
  [DISPATCHED]: 'Document successfully dispatched to your address.',
  'Document Delivered': 'Document has been delivered to your address.',
};

/** "5 March, 2024", with the month's name in the phone's language. */
function dayText(date: string | number | null | undefined) {
  // dayjs takes undefined as the present moment, so a missing date would read as today. NaN makes
  // the day invalid instead, and null, 0 and an empty string end the same way.
  const day = dayjs(date || Number.NaN);
  if (!day.isValid()) return '';
  return `${day.date()} ${day.toDate().toLocaleString(undefined, { month: 'long' })}, ${day.year()}`;
}

/** The delivery steps of the printed policy. */
export const documentSteps = (record: PolicyDocumentTracking): TrackerStep[] =>
  Object.entries(flags).map(([title, flag]) => ({
    title,
    status: record[flag] ? 'completed' : 'pending',
    date: dayText(record[`${flag}Date`]),
  }));
