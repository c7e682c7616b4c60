import { keyValueStore } from '../../platform/keyValueStore';
import { pending } from '../../platform/phone.web';
import { onCreateTriggerNotification } from './ramadan';
import { type WaterReminderRequest, waterReminderTriggerNotification } from './water';

// The browser's stand-ins keep what is pending.
jest.mock('../../platform/phone', () => jest.requireActual('../../platform/phone.web'));
jest.mock('../../platform/localNotifications', () => jest.requireActual('../../platform/localNotifications.web'));

const at = (hour: number, minute = 0, day = 10) => new Date(2026, 2, day, hour, minute);
const clock = (time: Date) => jest.useFakeTimers({ now: time, doNotFake: ['nextTick', 'setImmediate'] });
afterEach(() => {
  jest.useRealTimers();
  pending.clear();
});

const times = () => [...pending.values()].map((reminder) => new Date(reminder.at)).sort((a, b) => +a - +b);
const daily: WaterReminderRequest = { reminder: true, startTime: '08:00 AM', endTime: '10:00 PM', interval: '2' };
const remindOf = (request: WaterReminderRequest) =>
  waterReminderTriggerNotification({ ...daily, date: new Date(), ...request });
const allDay = (day: number) => [8, 10, 12, 14, 16, 18, 20, 22].map((hour) => at(hour, 0, day));

test.each<[string, Date, WaterReminderRequest, Date[]]>([
  ['the rest of the day', at(13, 30), {}, [14, 16, 18, 20, 22].map((hour) => at(hour))],
  ['not the present moment', at(20), {}, [at(22)]],
  ['the next day after the last reminder', at(22, 1), {}, allDay(11)],
  ['a given day', at(13, 30), { date: at(13, 30, 11), type: 'deleteEvent' }, allDay(11)],
  ['none when the start is after the end', at(13, 30), { startTime: '11:00 PM' }, []],
  ['none without an interval', at(13, 30), { interval: 0 }, []],
  ['none when switched off', at(13, 30), { reminder: false }, []],
])('water: %s', async (_name, now, request, expected) => {
  clock(now);
  await remindOf(request);
  expect(times()).toEqual(expected);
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

  remindOf({});
  await remindOf({ interval: 3 });
  expect([...pending.keys()]).toEqual([
    ...ramadan,
    'triggered:1toBeTriggered:3dateTime:2026-03-10 waterReminder',
    'triggered:2toBeTriggered:3dateTime:2026-03-10 waterReminder',
    'triggered:3toBeTriggered:3dateTime:2026-03-10 waterReminder',
  ]);
  expect(times().slice(1)).toEqual([at(14), at(17), at(17, 30), at(20)]);

  onCreateTriggerNotification(true, [sehri], [iftar]);
  await onCreateTriggerNotification(false, [sehri], [iftar]);
  expect(pending.size).toBe(3);

  await remindOf({ type: 'newEvent', date: at(13, 30, 11) });
  expect(pending.size).toBe(11);
});
