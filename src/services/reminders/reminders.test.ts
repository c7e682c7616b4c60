/*
 * Checks which sehri, iftar and water reminders are pending, and for what times, after a save, a
 * top-up or a restart. The notification modules are replaced by their web versions, so the outcome
 * can be read from the shared `pending` collection. A test first stops the clock, then calls the
 * real entry points, which store a plan and schedule from it. Because plans stay in
 * `keyValueStore` until the test ends, a top-up at a later clock time continues from what was
 * saved earlier.
 */
import { keyValueStore } from '@/platform/keyValueStore';
import * as notifications from '@/platform/localNotifications';
import { pending } from '@/platform/phone.web';
import { createReminderTimeTable, saveUserReminderInfo } from '../databases/reminder';
import { onCreateTriggerNotification } from './ramadan';
import { topUpReminders } from './topUp';
import { type WaterReminderRequest, waterReminderTriggerNotification } from './water';

// The web implementations keep track of pending notifications.
jest.mock('@/platform/phone', () => jest.requireActual('@/platform/phone.web'));
jest.mock('@/platform/localNotifications', () => jest.requireActual('@/platform/localNotifications.web'));

/**
 * Month index 2 is March. Values out of range roll over: `at(4, -30, 11)` is 03:30 on the 11th,
 * and `at(18, 0, 40)` is 18:00 on 9 April.
 */
const at = (hour: number, minute = 0, day = 10) => new Date(2026, 2, day, hour, minute);
/**
 * Time stands still until the next call. The two exceptions stay real, so that asynchronous work
 * waiting on them can still finish.
 */
const clock = (time: Date) => jest.useFakeTimers({ now: time, doNotFake: ['nextTick', 'setImmediate'] });
afterEach(async () => {
  jest.restoreAllMocks();
  jest.useRealTimers();
  pending.clear();
  await keyValueStore.removeMany([...(await keyValueStore.keys())]);
});

const WATER = /waterReminder$/;
const FASTING = /^(sehri|ifatri)/;
const times = (kind = /./) =>
  [...pending.values()]
    .filter(({ id }) => kind.test(id))
    .map((reminder) => new Date(reminder.at))
    .sort((a, b) => +a - +b);
const daily: WaterReminderRequest = { reminder: true, startTime: '08:00 AM', endTime: '10:00 PM', interval: '2' };
const remindOf = (request: WaterReminderRequest) =>
  waterReminderTriggerNotification({ ...daily, date: new Date(), ...request });
const firstDay = (all: Date[]) => all.filter((time) => time.getDate() === all[0]?.getDate());
const allDay = (day: number) => [8, 10, 12, 14, 16, 18, 20, 22].map((hour) => at(hour, 0, day));

// A slot must lie after the time of the save, so at 20:00 sharp the 20:00 slot drops out and 22:00
// is left. With an interval of 0 the end becomes 0, so the slot loop does not start; otherwise it
// would never advance.
test.each<[string, Date, WaterReminderRequest, Date[]]>([
  ['cover the rest of today', at(13, 30), {}, [14, 16, 18, 20, 22].map((hour) => at(hour))],
  ['skip one that is due right now', at(20), {}, [at(22)]],
  ['start tomorrow once the last time today has passed', at(22, 1), {}, allDay(11)],
  ['start on the given day', at(13, 30), { date: at(13, 30, 11), type: 'deleteEvent' }, allDay(11)],
  ['are not scheduled when the start is after the end', at(13, 30), { startTime: '11:00 PM' }, []],
  ['are not scheduled without an interval', at(13, 30), { interval: 0 }, []],
  ['are not scheduled when switched off', at(13, 30), { reminder: false }, []],
])('the first water reminders %s', async (_name, now, request, expected) => {
  clock(now);
  await remindOf(request);
  expect(firstDay(times())).toEqual(expected);
});

test('a run cancels earlier reminders of its own kind only, also while another run is under way', async () => {
  clock(at(13, 30));
  await keyValueStore.set('@sehriReminder', JSON.stringify([{ value: 'At exact time' }, { value: '10 min before' }]));
  await keyValueStore.set('@iftarReminder', JSON.stringify([{ value: '30 min before' }]));
  const sehri = +at(13, 35);
  const iftar = +at(18);
  await onCreateTriggerNotification(true, [sehri], [iftar]);
  const ramadan = [`sehri${sehri}At exact time`, `ifatri${iftar}30 min before`];
  expect([...pending.keys()]).toEqual(ramadan);
  expect(pending.get(ramadan[1] ?? '')).toMatchObject({ title: '30 minutes until iftar', at: +at(17, 30) });

  // Not awaited, so that the next call arrives while this run is unfinished. Being a save, the
  // next one cancels the water ids of this run before it schedules its own.
  remindOf({});
  await remindOf({ interval: 3 });
  // Three-hour slots from 08:00 fall at 8, 11, 14, 17 and 20. After 13:30 three are left today,
  // hence `toBeTriggered:3`, while tomorrow has five.
  expect([...pending.keys()].slice(0, 6)).toEqual([
    ...ramadan,
    'triggered:1toBeTriggered:3dateTime:2026-03-10 waterReminder',
    'triggered:2toBeTriggered:3dateTime:2026-03-10 waterReminder',
    'triggered:3toBeTriggered:3dateTime:2026-03-10 waterReminder',
    'triggered:1toBeTriggered:5dateTime:2026-03-11 waterReminder',
  ]);
  expect(firstDay(times()).slice(1)).toEqual([at(14), at(17), at(17, 30), at(20)]);

  onCreateTriggerNotification(true, [sehri], [iftar]);
  await onCreateTriggerNotification(false, [sehri], [iftar]);
  // Water has 3 slots today and 5 on each of the 13 further days, 68 together, so it fills the
  // limit once fasting is off.
  expect([times(FASTING).length, times(WATER).length]).toEqual([0, 64]);
});

describe('with the stored row of the water reminder', () => {
  beforeAll(async () => {
    await createReminderTimeTable();
    await saveUserReminderInfo([
      { reminder: true, reminderoffonfulfilled: false, starttime: '08:00 AM', endtime: '10:00 PM', interval: '2' },
    ]);
  });
  async function fastForAMonth() {
    const all = JSON.stringify(['30 min before', '10 min before', 'At exact time'].map((value) => ({ value })));
    for (const key of ['@sehriReminder', '@iftarReminder'] as const) await keyValueStore.set(key, all);
    const daysAt = (hour: number) => Array.from({ length: 30 }, (_, day) => +at(hour, 0, 11 + day));
    await onCreateTriggerNotification(true, daysAt(4), daysAt(18));
  }
  const fastingDay = (day: number) => [4, 18].flatMap((hour) => [-30, -10, 0].map((minute) => at(hour, minute, day)));

  test("both kinds share iOS's limit of 64 notifications, soonest first, and are topped up weeks later", async () => {
    clock(at(13, 30));
    await fastForAMonth();
    expect(pending.size).toBe(64);
    await remindOf({});
    // Water offers 5 slots today and 13 × 8 later, 109 together. Fasting may therefore take 64 −
    // min(109, 32) = 32 places, and water gets the rest.
    expect([times(FASTING).length, times(WATER).length]).toEqual([32, 32]);
    expect(times(FASTING).slice(0, 30)).toEqual([11, 12, 13, 14, 15].flatMap(fastingDay));

    clock(at(0, 30, 30));
    await topUpReminders();
    expect([times(FASTING).length, times(WATER).length]).toEqual([32, 32]);
    expect([firstDay(times(FASTING)), firstDay(times(WATER))]).toEqual([fastingDay(30), allDay(30)]);

    clock(at(0, 30, 45));
    await topUpReminders();
    expect([times(FASTING).length, times(WATER).length]).toEqual([0, 64]);
  });

  test('a new process sets every alarm again, because a force stop leaves them listed as pending', async () => {
    clock(at(13, 30));
    await fastForAMonth();
    await remindOf({});
    const schedule = jest.spyOn(notifications, 'schedule').mockRejectedValueOnce(new Error('No alarm'));
    let restarted = {} as typeof import('./schedule');
    // A fresh copy of the module starts with an empty `scheduledHere`, as a new process would. It
    // is handed the same storage and notification objects, so it finds the stored plans and the
    // spy counts its calls.
    jest.isolateModules(() => {
      jest.doMock('@/platform/keyValueStore', () => ({ keyValueStore }));
      jest.doMock('@/platform/localNotifications', () => notifications);
      restarted = require('./schedule');
    });
    await restarted.schedulePlanned();
    expect(schedule).toHaveBeenCalledTimes(64);
    await restarted.schedulePlanned();
    expect(schedule).toHaveBeenCalledTimes(65); // only the one that failed
  });

  test('a run without a timetable keeps the pending reminders', async () => {
    clock(at(13, 30));
    await fastForAMonth();
    const before = times();
    await onCreateTriggerNotification(true, [], []);
    expect(times()).toEqual(before);
  });

  test('a top-up schedules nothing for a day whose goal was met, and only a save asks for permission', async () => {
    const ask = jest.spyOn(notifications, 'mayNotify');
    clock(at(13, 30));
    await remindOf({});
    // Moves `after` to one millisecond before the 11th begins. The top-up takes that value over
    // from the stored plan, so the 10th stays empty.
    await remindOf({ date: at(13, 30, 11), type: 'deleteEvent' });
    await topUpReminders();
    expect(firstDay(times())).toEqual(allDay(11));
    expect(ask).toHaveBeenCalledTimes(1);
  });

  test('a top-up keeps pending reminders, including one that the phone delivers late', async () => {
    clock(at(13, 30));
    await remindOf({});
    const schedule = jest.spyOn(notifications, 'schedule');
    // The 14:00 reminder is five minutes late, within the hour that `schedulePlanned` allows, so
    // it keeps its place. Slots are still numbered from the time of the save, so 16:00 remains 2
    // of 5 instead of becoming 1 of 4, and nothing needs scheduling again.
    clock(at(14, 5));
    await topUpReminders();
    expect(times()[0]).toEqual(at(14));
    expect(schedule).not.toHaveBeenCalled();
  });
});
