import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { inTurn } from '../../base/inTurn';
import { cancelWhere, mayNotify, schedule } from '../../platform/localNotifications';
import { channelId, createReminderChannel } from './channel';

dayjs.extend(customParseFormat);

export type WaterReminderRequest = {
  reminder?: boolean;
  /** The day to remind on. */
  date?: Date | string | number;
  /** "hh:mm A", as the next one. */
  startTime?: string;
  endTime?: string;
  /** Hours. */
  interval?: number | string;
  /** "newEvent" keeps what is already scheduled. */
  type?: 'newEvent' | 'deleteEvent';
};

const bodies = [
  'Time to drink water. Remember water helps to delivery oxygen throughout your body. Tap to mark as taken',
  'Let’s get hydrated and increase your energy by drinking water.',
  'Have some water to stay hydrated. Water improves brain functions such as concentration and memory.',
  'Remember to drink water. It helps regulate your body temperature.',
  'Make sure to drink some water. Hydration is a key component to improve your immune system.',
];

function slotsAhead(day: Dayjs, { startTime, endTime, interval }: WaterReminderRequest) {
  const timeOf = (clock?: string) => dayjs(`${day.format('YYYY-MM-DD')} ${clock}`, 'YYYY-MM-DD hh:mm A').valueOf();
  const step = Number(interval) * 3_600_000;
  const end = step > 0 ? timeOf(endTime) : 0;
  const slots = [];
  for (let slot = timeOf(startTime); slot <= end; slot += step) slots.push(slot);
  return slots.filter((slot) => slot > Date.now());
}

const queue = inTurn();

/** Sets a day's water reminders; those of the next day when the day has none left. */
export const waterReminderTriggerNotification = (request: WaterReminderRequest) =>
  queue(async () => {
    if (request.type !== 'newEvent') await cancelWhere((id) => id.endsWith('waterReminder'));
    if (!request.reminder) return;

    await mayNotify().catch(() => {});
    await createReminderChannel();
    const day = dayjs(request.date);
    const today = slotsAhead(day, request);
    const slots = today.length ? today : slotsAhead(day.add(1, 'day'), request);
    for (const [index, at] of slots.entries()) {
      if (at <= Date.now()) continue; // passed meanwhile
      await schedule({
        // The last reminder of a day is known by its id, and sets those of the next day.
        id: `triggered:${index + 1}toBeTriggered:${slots.length}dateTime:${dayjs(at).format('YYYY-MM-DD')} waterReminder`,
        title: 'Orvanta',
        body: bodies[Math.floor(Math.random() * bodies.length)] as string,
        at,
        channelId,
        pressId: 'tolmarWaterReminderNotification',
      });
    }
  });
