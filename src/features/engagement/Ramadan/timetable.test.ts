/*
 * Checks how fasting days are labelled and filtered by the timetable helpers. The event times are
 * built from local date parts, so the expected days hold in whatever time zone the tests run.
 */
import type { FastingDay } from '@/services/requests/ramadan';
import { dateText, dayNumber, instantsAhead, isToday } from './timetable';

test('day numbers are formatted for each language', () => {
  const days = [1, 2, 3, 4, 11, 12, 13, 21, 22, 23, 30];
  expect(days.map((day) => dayNumber(day, 'en')).join(' ')).toBe('1st 2nd 3rd 4th 11th 12th 13th 21st 22nd 23rd 30th');
  expect(dayNumber(21, 'bd')).toBe('21');
  const event = { sehriTime: +new Date(2024, 2, 14, 4), iftarTime: +new Date(2024, 2, 14, 18) };
  const date = 'Tue Mar 12 2024 00:00:00 GMT+0600 (Bangladesh Standard Time)';
  expect(dateText({ date, event }, 'en')).toBe('12 Mar 2024');
  expect(dateText({ date, event }, 'bd')).toBe('12 মার্চ 2024');
  // An empty date has nothing to parse, so the day comes from sehriTime, 14 March.
  expect(dateText({ date: '', event }, 'en')).toBe('14 Mar 2024');
});

test('reminder times include all of today and no past days', () => {
  // Ten minutes before midnight both times of 12 March have passed, yet they are kept, because
  // days are compared and not hours.
  jest.useFakeTimers({ now: new Date(2024, 2, 12, 23, 50) });
  const at = (day: number, hour: number) => +new Date(2024, 2, day, hour);
  const days = [11, 12, 13].map(
    (day, index): FastingDay => ({
      date: '',
      order: index + 1,
      event: { sehriTime: at(day, 4), iftarTime: at(day, 18) },
    }),
  );
  expect(instantsAhead(days)).toEqual({ sehri: [at(12, 4), at(13, 4)], iftar: [at(12, 18), at(13, 18)] });
  expect(days.map(isToday)).toEqual([false, true, false]);
  jest.useRealTimers();
});
