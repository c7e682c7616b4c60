/*
 * Runs tracking records through documentSteps and checks what currentStep and progressLog make of
 * the result. The expected dates hold an English month name, so the tests need an English default
 * locale.
 */
import type { PolicyDocumentTracking } from '@/services/requests/policies';
import { documentDescriptions, documentSteps } from './documentSteps';
import { currentStep, progressLog } from './progress';

/**
 * Says nothing of Document Prepared, which makes that the skipped step in the last case.
 */
const accepted = { underReview: true, underReviewDate: '2024-03-05', policyAccepted: true };

// In the last case Document Dispatched has index 3, so it is current although index 2 is pending.
test.each<[string, PolicyDocumentTracking, number, [title: string, date: string][]]>([
  ['nothing done', {}, 0, []],
  ['one step', { underReview: true, underReviewDate: '2024-03-05' }, 0, [['Under Review', '5 March, 2024']]],
  [
    'a skipped step, dates missing or unreadable',
    { ...accepted, policyAcceptedDate: 'soon', documentDispatched: true, documentDispatchedDate: '' },
    3,
    [
      ['Document Dispatched', ''],
      ['Policy Accepted', ''],
      ['Under Review', '5 March, 2024'],
    ],
  ],
])('derives the current step and the log: %s', (_name, record, current, log) => {
  const steps = documentSteps(record);
  expect(currentStep(steps)).toBe(current);
  expect(progressLog(steps, documentDescriptions).map(({ title, date }) => [title, date])).toEqual(log);
});
