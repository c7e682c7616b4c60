import dayjs from 'dayjs';
import { DAY_FIRST } from '../../../base/dates';
import { getBloodSugarData } from '../../../services/requests/bloodSugar';
import { useAuth } from '../../../state/AuthProvider';
import { useLoad } from '../../../state/useLoad';
import { type CalendarView, calendarOptions } from './calendar';
import { isFamilyMember, type TrackedPerson } from './person';

/** How servers write a day of the tracker. */
export const sentDate = (date: string) => dayjs(date).format(DAY_FIRST);

/** A person's readings in a window. There are no entries until those of this very window have come. */
export function useReadings(person: TrackedPerson, view: CalendarView, date: string) {
  const uuid = useAuth().profile?.uuid;
  const period = calendarOptions.find(({ label }) => label === view)?.value;
  const key = uuid && [uuid, person.id, isFamilyMember(person), view, date].join();
  const { data, ...rest } = useLoad(key, async () => {
    const answer = await getBloodSugarData(uuid ?? '', period, sentDate(date), person.id, isFamilyMember(person));
    return { ...answer.data, key };
  });
  const isThere = !!data && data.key === key;
  return { ...rest, entries: isThere ? (data.data ?? []) : undefined, hasEarlier: !!data?.isPastRecordPresent };
}
