import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { keyValueStore } from '@/platform/keyValueStore';
import type { LocalNotification } from '@/platform/notificationTypes';
import { number, optional, type Read, record, required, text } from '../requests/readers';
import { channelId } from './channel';
import { reminderKinds } from './kinds';
import { storedJson } from './storedJson';

dayjs.extend(customParseFormat);

/** How long the reminders continue if the app never runs, within the OS limit on pending notifications. */
const DAYS_AHEAD = 14;

const bodies = [
  'Time to drink water. Remember water helps to delivery oxygen throughout your body. Tap to mark as taken',
  'Let’s get hydrated and increase your energy by drinking water.',
  'Have some water to stay hydrated. Water improves brain functions such as concentration and memory.',
  'Remember to drink water. It helps regulate your body temperature.',
  'Make sure to drink some water. Hydration is a key component to improve your immune system.',
];

const plan = record({
  /** "hh:mm A", like the next field. */
  startTime: text,
  endTime: text,
  intervalHours: number,
  /** No reminder fires until after this time: that of the save, or the end of the day whose goal was met. */
  after: required(number),
});
type WaterPlan = Read<typeof plan>;
const { planKey } = reminderKinds.water;

export const storeWaterPlan = (next: WaterPlan) => keyValueStore.set(planKey, JSON.stringify(next));
export const storedWaterPlan = () => storedJson(planKey, optional(plan));

function remindersOn(day: Dayjs, { startTime, endTime, intervalHours = 0, after }: WaterPlan) {
  const date = day.format('YYYY-MM-DD');
  const timeOf = (clock: string) => dayjs(`${date} ${clock}`, 'YYYY-MM-DD hh:mm A').valueOf();
  const end = intervalHours > 0 ? timeOf(endTime) : 0;
  const slots: number[] = [];
  for (let slot = timeOf(startTime); slot <= end; slot += intervalHours * 3_600_000) if (slot > after) slots.push(slot);
  // Slots that have passed since the save keep their numbers, so that a top-up finds the same ids pending.
  return slots.map((at, index) => ({
    id: `triggered:${index + 1}toBeTriggered:${slots.length}dateTime:${date} waterReminder`,
    title: 'Orvanta',
    body: bodies[Math.floor(Math.random() * bodies.length)] as string,
    at,
    channelId,
    pressId: 'tolmarWaterReminderNotification',
  }));
}

/** The reminders of today and the days ahead; undefined without a stored plan. */
export async function plannedWaterReminders(): Promise<LocalNotification[] | undefined> {
  const stored = await storedWaterPlan();
  return (
    stored && Array.from({ length: DAYS_AHEAD }, (_, days) => remindersOn(dayjs().add(days, 'day'), stored)).flat()
  );
}
