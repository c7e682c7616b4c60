import { formOf, isTooShort, type ReminderForm, type TimeField, withTime } from './reminderForm';

const now = new Date(2026, 2, 10, 13, 30, 45);
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

const form = { interval: 2, startTime: '08:00 AM', endTime: '10:00 PM', goesOn: true };

test('a stored reminder fills the form; without one it starts now', () => {
  const row = { id: 1, reminder: 1, reminderoffonfulfilled: 0, starttime: '08:00 AM', endtime: '10:00 PM' };
  expect(formOf({ ...row, interval: '2' }, now)).toEqual({ ...form, goesOn: false });
  expect(formOf(undefined, now)).toEqual({ startTime: '01:30 PM', endTime: '', goesOn: true });
});

test.each<[string, TimeField, [hour: number, minute: number], boolean, Partial<ReminderForm> | undefined]>([
  ['a new start time clears the end time', 'startTime', [9, 5], false, { startTime: '09:05 AM', endTime: '' }],
  ['an end time before the start time is rejected', 'endTime', [7, 59], false, undefined],
  ['an end time equal to the start time is accepted', 'endTime', [8, 0], false, { endTime: '08:00 AM' }],
  ['midnight is rejected as an end time', 'endTime', [0, 0], false, undefined],
  [
    'a lenient form keeps the end time when the start time changes',
    'startTime',
    [9, 5],
    true,
    { startTime: '09:05 AM' },
  ],
  ['a lenient form accepts an end time before the start time', 'endTime', [7, 0], true, { endTime: '07:00 AM' }],
])('picking a time: %s', (_name, field, [hour, minute], lenient, change) => {
  // Picked on a form that was opened yesterday.
  const picked = new Date(2026, 2, 9, hour, minute);
  expect(withTime(form, field, picked, lenient)).toEqual(change && { ...form, ...change });
});

test.each([
  ['08:00 AM', '10:00 AM', false],
  ['08:00 AM', '09:59 AM', true],
  ['11:00 AM', '01:00 PM', false],
  ['09:00 PM', '07:00 AM', true],
])('%s to %s is too short for a two-hour interval: %s', (startTime, endTime, expected) =>
  expect(isTooShort({ ...form, startTime, endTime })).toBe(expected),
);
