import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { DAY_FIRST } from '@/base/dates';
import { listen } from '@/base/events';
import { type CalendarView, calendarOptions } from '@/features/shared/CalendarNavigator/calendar';
import { getBloodSugarData } from '@/services/requests/bloodSugar';
import { useAuth } from '@/state/AuthProvider';
import { useLoad } from '@/state/hooks/useLoad';
import { isFamilyMember, type TrackedPerson } from './person';

/** The date format of the tracker's API. */
export const sentDate = (date: string) => dayjs(date).format(DAY_FIRST);

/** A person's readings in a date range. Each load clears the entries first, so a failed one shows no stale reading. */
export function useReadings(person: TrackedPerson, view: CalendarView, date: string) {
  const uuid = useAuth().profile?.uuid;
  const period = calendarOptions.find(({ label }) => label === view)?.value;
  const [reloads, setReloads] = useState(0);
  const key = uuid && [uuid, person.id, isFamilyMember(person), view, date, reloads].join();
  const { data, hasFailed } = useLoad(key, async () => {
    const answer = await getBloodSugarData(uuid ?? '', period, sentDate(date), person.id, isFamilyMember(person));
    return { ...answer.data, key };
  });
  useEffect(() => listen('refreshBloodSugarReadings', () => setReloads((count) => count + 1)), []);

  return {
    entries: data && data.key === key && !hasFailed ? data.data : undefined,
    hasEarlier: !!data?.isPastRecordPresent,
    hasFailed,
    reload: () => setReloads((count) => count + 1),
  };
}
