import { useState } from 'react';
import { type CalendarView, type Direction, getFormattedText, getToday, stepFrom } from './calendar';

/** The visible range of readings: a day, week, month or year, and a date within it. */
export function useCalendarNavigation(start = getToday()) {
  const [calendarOption, setCalendarOption] = useState<CalendarView>('Day');
  const [currentDate, setCurrentDate] = useState(start);
  return {
    calendarOption,
    setCalendarOption,
    currentDate,
    /** An empty date means today. */
    setCurrentDate: (date: string) => setCurrentDate(date || getToday()),
    textContent: getFormattedText(calendarOption, currentDate),
    navigateDates: (direction: Direction) => setCurrentDate(stepFrom(currentDate, calendarOption, direction)),
  };
}
