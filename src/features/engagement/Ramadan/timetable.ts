import dayjs from 'dayjs';
import type { FastingDay } from '@/services/requests/ramadan';
import { useDateTimeTol as inBangla } from '@/state/hooks/useDateTimeTol';

const endings = ['th', 'st', 'nd', 'rd'];

/** The day of Ramadan. Only English numbers have an ordinal suffix. */
export function dayNumber(order: number, language: string) {
  if (language === 'bd') return `${order}`;
  const isTeen = order % 100 > 10 && order % 100 < 14;
  return order + ((!isTeen && endings[order % 10]) || 'th');
}

const dayOf = ({ sehriTime, iftarTime }: FastingDay['event']) => dayjs(sehriTime ?? iftarTime);

/** "12 Mar 2024" for "Tue Mar 12 2024 00:00:00 GMT+0600". A day without such a text is dated by its times. */
export function dateText({ date, event }: FastingDay, language: string) {
  const [, month, day, year] = /^\w+ (\w{3}) (\d\d?) (\d{4})/.exec(date) ?? [];
  const text = year ? `${day} ${month} ${year}` : dayOf(event).format('DD MMM YYYY');
  return language === 'bd' ? inBangla(text, 'DD MMM YYYY', 'D MMM YYYY') : text;
}

export const isToday = ({ event }: FastingDay) => dayOf(event).isSame(dayjs(), 'day');

/** The sehri and iftar times of today and the coming days. */
export function instantsAhead(days: FastingDay[]) {
  const ahead = days.filter(({ event }) => !dayOf(event).isBefore(dayjs(), 'day'));
  return {
    sehri: ahead.flatMap(({ event }) => event.sehriTime ?? []),
    iftar: ahead.flatMap(({ event }) => event.iftarTime ?? []),
  };
}
