import { registrationAnalytics } from './registrationAnalytics';
import { endTime, sessionStorage, startTime } from './tracker';

const log = jest.spyOn(console, 'log').mockImplementation(() => {});
beforeEach(() => log.mockClear());

test.each([
  [
    'policyCheckState',
    undefined,
    'Quill: Registration Start',
    {
      'orvanta.country': 'Nepal',
      'orvanta.user.id': '',
      'orvanta.user.status': 'unauthenticated',
      'orvanta.content.previouspage': 'Quill: Homepage',
      'orvanta.event.registrationStart': '1',
    },
  ],
  ['homepageState', { analyticsVisitorID: '' }, 'Quill: Homepage', { 'orvanta.content.previouspage': '' }],
  [
    'biometricSkipAction',
    { analyticsVisitorID: 'V1' },
    'Quill: Biometric Skip',
    {
      'orvanta.user.id': 'V1',
      'orvanta.user.status': 'authenticated',
      'orvanta.content.ctadetail': 'Skip for Now',
      'orvanta.event.buttonclick': 1,
    },
  ],
  ['registrationComplete', null, 'Quill: Registration Complete', { 'orvanta.event.registrationJourneyDuration': null }],
])('reports the event %s with its name and context', (event, user, name, context) => {
  registrationAnalytics(event, user);
  const events = log.mock.calls.map(([event, data]) => [event, JSON.parse(data)]);
  expect(events).toEqual([[name, expect.objectContaining(context)]]);
  expect(events[0]?.[1]['orvanta.event.buttonclick']).toBe(event.endsWith('Action') ? 1 : undefined);
});

test('an unknown event is not reported', () => {
  expect(registrationAnalytics('testingAction')).toBeNull();
  expect(log).not.toHaveBeenCalled();
});

test('a registration is measured in whole seconds', () => {
  expect(endTime()).toEqual({ totalJouneyTime: 0 });
  jest.useFakeTimers();
  startTime();
  jest.advanceTimersByTime(95_700);
  expect(endTime()).toEqual({ totalJouneyTime: 95 });
  sessionStorage.setItem('Another', '');
  expect([sessionStorage.key(1), sessionStorage.length]).toEqual(['Another', 2]);
  jest.useRealTimers();
});
