import { listen } from '@/base/events';
import { pending } from '@/platform/phone.web';
import { getUserReminderInfo, getUserWaterIntakeInfo } from '@/services/databases/reminder';
import { reminderQueue } from '@/services/reminders/schedule';
import { withGoal, withOneMore } from './glasses';
import { changeToday, readReminder, readToday, removeReminder, saveReminder } from './records';

// The web implementations record the pending notifications.
jest.mock('@/platform/phone', () => jest.requireActual('@/platform/phone.web'));
jest.mock('@/platform/localNotifications', () => jest.requireActual('@/platform/localNotifications.web'));

const clock = (day: number, hour: number, minute = 0) =>
  jest.useFakeTimers({ now: new Date(2026, 2, day, hour, minute), doNotFake: ['nextTick', 'setImmediate'] });
afterEach(() => jest.useRealTimers());

const settled = () => new Promise((resolve) => setImmediate(resolve));
/** The pending reminder times of the first day that has any. */
async function pendingTimes() {
  await settled(); // the app awaits neither the scheduler nor the read before it
  await reminderQueue(async () => {});
  const times = [...pending.values()].map(({ at }) => new Date(at));
  return times.filter((at) => at.getDate() === times[0]?.getDate()).map((at) => `${at.getDate()}, ${at.getHours()}`);
}
const daily = { interval: 6, startTime: '08:00 AM', endTime: '08:00 PM', goesOn: false };

test('concurrent changes update the same row, and a new day starts from the defaults', async () => {
  clock(10, 23, 59);
  const told = jest.fn();
  const stop = listen('refreshWaterReminder', told);
  await readToday();
  await Promise.all([changeToday(withOneMore), changeToday(withOneMore), changeToday(withGoal(5))]);
  expect(await getUserWaterIntakeInfo()).toEqual([{ id: 1, watergoal: 5, consumption: '2', date: '2026-03-10' }]);

  clock(11, 0, 1);
  await changeToday(withOneMore);
  expect(await readToday()).toEqual({ drunk: 1, goal: 8 });
  expect(told).toHaveBeenCalledTimes(4);
  stop();
});

test('double taps store one reminder; meeting the goal postpones it to tomorrow', async () => {
  clock(12, 13, 30);
  await Promise.all([saveReminder(daily), saveReminder(daily)]);
  expect(await getUserReminderInfo()).toHaveLength(1);
  expect(await pendingTimes()).toEqual(['12, 14', '12, 20']);

  await changeToday(withGoal(2));
  await changeToday(withOneMore);
  expect(await pendingTimes()).toEqual(['12, 14', '12, 20']);
  await changeToday(withOneMore);
  expect(await pendingTimes()).toEqual(['13, 8', '13, 14', '13, 20']);

  // Reminders with `goesOn` ignore the goal.
  await saveReminder({ ...daily, interval: 3, goesOn: true });
  await changeToday(withGoal(3));
  await changeToday(withOneMore);
  expect(await pendingTimes()).toEqual(['12, 14', '12, 17', '12, 20']);

  await removeReminder((await readReminder())?.id ?? 0);
  expect(await pendingTimes()).toEqual([]);
  expect(await readReminder()).toBeNull();
});
