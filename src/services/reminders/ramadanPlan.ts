import { keyValueStore } from '@/platform/keyValueStore';
import type { LocalNotification } from '@/platform/notificationTypes';
import { list, number, oneOf, optional, type Read, record, required, text, textOrNumber } from '../requests/readers';
import { channelId } from './channel';
import { reminderKinds } from './kinds';
import { storedJson } from './storedJson';

const leadTime = required(oneOf('30 min before', '10 min before', 'At exact time'));
const leadTimes = list(record({ value: leadTime }));

/** One chosen time before sehri or iftar, as the timetable page stores it. */
const option = record({
  id: required(textOrNumber),
  label: text,
  value: leadTime,
});
export const reminderOptions = list(option);
export type SehriIftarReminderOption = Read<typeof option>;

type Event = {
  name: 'sehri' | 'ifatri';
  storedOptions: '@sehriReminder' | '@iftarReminder';
  soon: { title: string; body: string };
  now: { title: string; body: string };
};

const sehri: Event = {
  name: 'sehri',
  storedOptions: '@sehriReminder',
  soon: {
    title: 'minutes until Sehri',
    body: 'Get ready to fast. Make sure to take enough food and water for your fast',
  },
  now: {
    title: 'Sehri time has ended',
    body: 'May Allah grant you His grace and fill you with wisdom. Ramadan Mubarak',
  },
};
const iftar: Event = {
  name: 'ifatri',
  storedOptions: '@iftarReminder',
  soon: {
    title: 'minutes until iftar',
    body: 'Get ready to break you fast. Keep calm and hold on a little longer.',
  },
  now: { title: 'Iftar has begun', body: 'May your iftar be filled with peace, joy, and love. Iftar Mubarak' },
};

const minutesBefore = (value: string) => [10, 30].find((minutes) => value.includes(String(minutes))) ?? 0;

const remindersOf = ({ name, soon, now }: Event, instants: number[], options: Read<typeof leadTimes>) =>
  instants.flatMap((instant) =>
    options.map(({ value }) => {
      const minutes = minutesBefore(value);
      return {
        ...(minutes ? { ...soon, title: `${minutes} ${soon.title}` } : now),
        id: `${name}${instant}${value}`,
        at: instant - minutes * 60_000,
        channelId,
        pressId: 'tolmarRamadanPushNotification',
      };
    }),
  );

/** The times of the timetable that was last received, in epoch milliseconds. */
const plan = record({ sehriTimes: list(number), iftarTimes: list(number) });
const { planKey } = reminderKinds.ramadan;

export const storeRamadanPlan = (times: Read<typeof plan>) => keyValueStore.set(planKey, JSON.stringify(times));

/** All reminders of the stored timetable; undefined without one. */
export async function plannedRamadanReminders(): Promise<LocalNotification[] | undefined> {
  const times = await storedJson(planKey, optional(plan));
  if (!times) return undefined;
  const { sehriTimes, iftarTimes } = times;
  // Once Ramadan is over, later app starts have nothing to top up.
  if (Math.max(...sehriTimes, ...iftarTimes) < Date.now()) await keyValueStore.remove(planKey);
  return [
    ...remindersOf(sehri, sehriTimes, await storedJson(sehri.storedOptions, leadTimes)),
    ...remindersOf(iftar, iftarTimes, await storedJson(iftar.storedOptions, leadTimes)),
  ];
}
