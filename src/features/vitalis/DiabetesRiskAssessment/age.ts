import dayjs from 'dayjs';
import { dayOf } from '@/base/dates';

/** By completed years; the date is "MM/DD/YYYY". */
export function getPoints(dateOfBirth: string) {
  const age = dayjs().diff(dayOf(dateOfBirth), 'year');
  return [35, 45, 55, 65].filter((limit) => age >= limit).length * 2;
}
