import { inTurn } from '../../base/inTurn';
import { keyValueStore } from '../../platform/keyValueStore';
import { cancelWhere, maySetExactAlarms, openAlarmSettings, schedule } from '../../platform/localNotifications';
import { channelId, createReminderChannel } from './channel';

/** One chosen time before sehri or iftar, as the timetable page stores it. */
export type SehriIftarReminderOption = {
  id: number | string;
  label: string;
  value: '30 min before' | '10 min before' | 'At exact time';
};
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

async function chosenFor({ storedOptions }: Event): Promise<SehriIftarReminderOption[]> {
  return JSON.parse((await keyValueStore.get(storedOptions)) ?? '[]');
}

const remindersOf = ({ name, soon, now }: Event, instants: number[], options: SehriIftarReminderOption[]) =>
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

const queue = inTurn();

/** Sets the reminders of the coming sehri and iftar times (epoch milliseconds) in the place of all earlier ones. */
export const onCreateTriggerNotification = (isOn: boolean, sehriTimes: number[], iftarTimes: number[]) =>
  queue(async () => {
    await cancelWhere((id) => /^(sehri|ifatri)/.test(id));
    if (!isOn) return;
    if (!(await maySetExactAlarms())) await openAlarmSettings();
    if (!sehriTimes.length || !iftarTimes.length) return;

    const now = Date.now();
    const reminders = [
      ...remindersOf(sehri, sehriTimes, await chosenFor(sehri)),
      ...remindersOf(iftar, iftarTimes, await chosenFor(iftar)),
    ].filter(({ at }) => at > now);
    await createReminderChannel();
    await Promise.allSettled(reminders.map((reminder) => schedule(reminder, { exact: true, insistent: true })));
  });
