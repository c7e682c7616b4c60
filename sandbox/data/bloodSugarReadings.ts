import dayjs from 'dayjs';
import { resettable } from '../state';

export type Reading = {
  id: number;
  /** A member of the family; absent for the user's own. */
  associateId?: number;
  /** "YYYY-MM-DDTHH:mm" in Dhaka time, the server's zone. */
  at: string;
  level: number;
  /** The number of a medication timing. */
  timing: number;
  note: string;
};

/** Now in Dhaka, as if it were the local time. */
export const nowInDhaka = () => dayjs(new Date().toLocaleString('en-US', { timeZone: 'Asia/Dhaka' }));

/** Pseudo-random, but the same on every run. */
const spread = (seed: number) => (Math.abs(Math.sin(seed * 12.9898) * 43758.5453) % 1) - 0.5;

type Habit = { days: number; fasting: number; afterMeal: number; associateId?: number };

/** Measured before breakfast on most days and after lunch on some, up to now. */
function habitOf({ days, fasting, afterMeal, associateId }: Habit): Omit<Reading, 'id'>[] {
  const now = nowInDhaka();
  const past = Array.from({ length: days }, (_, index) => days - 1 - index).flatMap((daysAgo) => {
    const day = now.subtract(daysAgo, 'day').format('YYYY-MM-DD');
    const drift = daysAgo / 150; // it was higher some months ago
    const reading = (time: string, level: number, timing: number, note = '') => ({
      associateId,
      at: `${day}T${time}`,
      level: Math.round(level * 10) / 10,
      timing,
      note,
    });
    const isFeast = daysAgo % 17 === 4;
    return [
      ...(daysAgo % 5 === 3 ? [] : [reading('07:10', fasting + drift + spread(daysAgo), 1)]),
      ...(daysAgo % 3 !== 2 && !isFeast
        ? []
        : [
            reading(
              '14:30',
              afterMeal + drift + 2 * spread(daysAgo + 500) + (isFeast ? 2.4 : 0),
              4,
              isFeast ? 'After a family lunch' : '',
            ),
          ]),
    ];
  });
  return past.filter(({ at }) => at <= now.format('YYYY-MM-DDTHH:mm'));
}

/** Each user's readings by uuid, oldest first. */
export const readings = resettable<Record<string, Reading[]>>(() => ({
  '8b3e4c30-7b3e-11ee-8c99-0242ac120002': [
    ...habitOf({ days: 160, fasting: 5.4, afterMeal: 7.2 }),
    ...habitOf({ days: 75, fasting: 7.6, afterMeal: 10.4, associateId: 103 }),
  ].map((reading, index) => ({ ...reading, id: index + 1 })),
}));

export const readingsOf = (uuid: string, associateId?: number) =>
  (readings.now[uuid] ?? [])
    .filter((reading) => reading.associateId === associateId)
    .sort((one, other) => one.at.localeCompare(other.at));
