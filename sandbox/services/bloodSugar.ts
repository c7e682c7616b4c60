import dayjs, { type Dayjs } from 'dayjs';
import { Hono } from 'hono';
import { DAY_FIRST } from '@/base/dates';
import { monthIntervalOf } from '@/features/shared/CalendarNavigator/calendar';
import type {
  BloodSugarDaySummary,
  BloodSugarMonthSummary,
  BloodSugarReading,
  BloodSugarRecord,
  BloodSugarTrackerSummary,
  BloodSugarWeekSummary,
  MedicationTiming,
} from '@/services/requests/bloodSugar';
import { nowInDhaka, type Reading, readings, readingsOf } from '../data/bloodSugarReadings';
import { signedIn } from '../sessions';
import { people, resettable } from '../state';

const timings: MedicationTiming[] = [
  ['Before Breakfast', 'নাস্তার আগে'],
  ['After Breakfast', 'নাস্তার পরে'],
  ['Before Lunch', 'দুপুরের খাবারের আগে'],
  ['After Lunch', 'দুপুরের খাবারের পরে'],
  ['Before Dinner', 'রাতের খাবারের আগে'],
  ['After Dinner', 'রাতের খাবারের পরে'],
  ['Before Bed', 'ঘুমানোর আগে'],
].map(([label = '', labelInBd = ''], index) => ({ value: index + 1, label, labelInBd }));

const listed = ({ id, at, level, timing, note }: Reading): BloodSugarReading => {
  const { label = '', labelInBd = '' } = timings[timing - 1] ?? {};
  return {
    id,
    bloodSugarLevel: level,
    recordedTime: dayjs(at).format('hh:mm A'),
    takeMedicationTime: label,
    takeMedicationTimeInBd: labelInBd,
    note,
  };
};

const between = (all: Reading[], from: Dayjs, to: Dayjs) =>
  all.filter(({ at }) => !dayjs(at).isBefore(from, 'day') && !dayjs(at).isAfter(to, 'day'));
const levels = (some: Reading[]) => some.map(({ level }) => level);
const lowest = (some: Reading[]) => (some.length ? Math.min(...levels(some)) : null);
const highest = (some: Reading[]) => (some.length ? Math.max(...levels(some)) : null);
const noteOf = (some: Reading[]) => some.findLast(({ note }) => note)?.note ?? '';

/** Stretches of seven days; the last one may be shorter. */
function weeksOf(from: Dayjs, to: Dayjs) {
  const count = Math.ceil((to.diff(from, 'day') + 1) / 7);
  return Array.from({ length: count }, (_, index) => {
    const start = from.add(7 * index, 'day');
    const end = start.add(6, 'day');
    return { name: `Week ${index + 1}`, start, end: end.isAfter(to) ? to : end };
  });
}
const daysOf = (from: Dayjs, to: Dayjs) =>
  Array.from({ length: to.diff(from, 'day') + 1 }, (_, index) => from.add(index, 'day'));

const windows = {
  daily: (all: Reading[], date: Dayjs) => ({ from: date, entries: between(all, date, date).map(listed) }),
  weekly(all: Reading[], date: Dayjs) {
    const from = date.startOf('week');
    const entries = daysOf(from, from.add(6, 'day')).map((day): BloodSugarDaySummary => {
      const some = between(all, day, day);
      return {
        date: day.format(DAY_FIRST),
        summary: { day: day.format('ddd'), bloodSugarLevelMin: lowest(some), bloodSugarLevelMax: highest(some) },
        records: some.map(listed),
      };
    });
    return { from, entries };
  },
  monthly(all: Reading[], date: Dayjs) {
    const { interval } = monthIntervalOf(date.format('YYYY-MM-DD'));
    const from = dayjs(interval?.end).add(1, 'day');
    const entries = weeksOf(from, dayjs(interval?.start)).map(({ name, start, end }): BloodSugarWeekSummary => {
      const week = between(all, start, end);
      return {
        weekNo: name,
        monthlySummary: {
          weekStartDate: start.format(DAY_FIRST),
          weekEndDate: end.format(DAY_FIRST),
          bloodSugarLevelMin: lowest(week),
          bloodSugarLevelMax: highest(week),
        },
        records: daysOf(start, end).map((day) => {
          const some = between(all, day, day);
          return {
            date: day.format(DAY_FIRST),
            bloodSugarLevelMin: lowest(some) ?? 0,
            bloodSugarLevelMax: highest(some) ?? 0,
            note: noteOf(some),
          };
        }),
      };
    });
    return { from, entries };
  },
  yearly(all: Reading[]) {
    const from = nowInDhaka().startOf('month').subtract(11, 'month');
    const entries = Array.from({ length: 12 }, (_, index): BloodSugarMonthSummary => {
      const month = from.add(index, 'month');
      const some = between(all, month, month.endOf('month'));
      return {
        month: month.format('MMMM'),
        date: month.format(DAY_FIRST),
        summary: { bloodSugarLevelRangeMin: lowest(some), bloodSugarLevelRangeMax: highest(some) },
        records: weeksOf(month, month.endOf('month').startOf('day')).map(({ name, start, end }) => {
          const week = between(all, start, end);
          return {
            week: name,
            date: start.format(DAY_FIRST),
            bloodSugarLevelRangeMin: lowest(week) ?? 0,
            bloodSugarLevelRangeMax: highest(week) ?? 0,
            note: noteOf(week),
          };
        }),
      };
    });
    return { from, entries };
  },
};

/** Whose readings each user looked at last, by uuid. */
const lastVisited = resettable<Record<string, number | null>>(() => ({ '8b3e4c30-7b3e-11ee-8c99-0242ac120002': null }));

export function trackerSummary(uuid: string): BloodSugarTrackerSummary {
  const all = readings.now[uuid] ?? [];
  const ofFamily = all.filter(({ associateId }) => associateId).length;
  const associateId = lastVisited.now[uuid];
  return {
    latestVisitedProfile: associateId === undefined ? null : { associateId, isFamilyMember: associateId !== null },
    recordCountForOnlyMyself: all.length - ofFamily,
    recordCountForOnlyFamily: ofFamily,
  };
}

const memberIn = ({ associateId }: { associateId?: unknown }) => Number(associateId) || undefined;
let lastId = 10_000;

export const bloodSugar = new Hono()
  .basePath('/diabetic-service/v1')
  .use(signedIn)
  .get('/blood-sugar/form-datalist', (c) => c.json({ data: { medication_timing: timings } }))
  .get('/blood-sugar', (c) => {
    const latest = readingsOf(c.req.query('profileId') ?? '', memberIn(c.req.query())).at(-1);
    return c.json(latest ? { bloodSugar: listed(latest) } : {});
  })
  .post('/blood-sugar', async (c) => {
    const body = await c.req.json<Partial<BloodSugarRecord>>();
    const { uuid = '', recordDate, recordTime, bloodSugarLevel, takeMedicationTimeId = 0, note = '' } = body;
    const moment = dayjs(`${recordDate} ${recordTime}`, `${DAY_FIRST} hh:mm A`, true);
    const level = Number(bloodSugarLevel);
    const isKnown = people.now.some(({ profile }) => profile.uuid === uuid);
    if (!isKnown || !moment.isValid() || !(level >= 1 && level <= 40) || !timings[takeMedicationTimeId - 1])
      return c.json({ message: 'The record is not complete.' }, 400);
    const associateId = memberIn(body);
    const at = moment.format('YYYY-MM-DDTHH:mm');
    if (readingsOf(uuid, associateId).some((reading) => reading.at === at))
      return c.json({ message: 'There is already a record for this date and time.' }, 400);
    const reading = { id: ++lastId, associateId, at, level, timing: takeMedicationTimeId, note };
    readings.now[uuid] = [...(readings.now[uuid] ?? []), reading];
    return c.json({ success: true });
  })
  .delete('/blood-sugar', (c) => {
    const { id, uuid = '', date = '', ...rest } = c.req.query();
    const own = readingsOf(uuid, memberIn(rest));
    if (!own.some((reading) => reading.id === Number(id))) return c.json({ message: 'Unknown record.' }, 404);
    readings.now[uuid] = (readings.now[uuid] ?? []).filter((reading) => reading.id !== Number(id));
    const shown = dayjs(date, DAY_FIRST);
    const days = own
      .filter((reading) => reading.id !== Number(id))
      .map(({ at }) => dayjs(at).startOf('day').diff(shown, 'day'));
    const nearest = days.sort((one, other) => Math.abs(one) - Math.abs(other))[0];
    return c.json({
      nearestDateHavingData: nearest === undefined ? null : shown.add(nearest, 'day').format('YYYY-MM-DDT00:00:00'),
      isPastRecordPresent: days.some((day) => day < 0),
      isFutureRecordPresent: days.some((day) => day > 0),
    });
  })
  .get('/blood-sugar-list/:type', (c) => {
    const type = c.req.param('type');
    if (!Object.hasOwn(windows, type)) return c.json({ message: 'Unknown list.' }, 400);
    const all = readingsOf(c.req.query('uuid') ?? '', memberIn(c.req.query()));
    const date = dayjs(c.req.query('date'), DAY_FIRST);
    const { from, entries } = windows[type as keyof typeof windows](all, date);
    return c.json({ data: entries, isPastRecordPresent: all.some(({ at }) => dayjs(at).isBefore(from, 'day')) });
  })
  .post('/latest-visited-profile', async (c) => {
    const { uuid = '', associateId } = await c.req.json<{ uuid?: string; associateId?: string }>();
    lastVisited.now[uuid] = memberIn({ associateId }) ?? null;
    return c.json({ success: true });
  })
  .get('/:id/blood-sugar-tracker', (c) => {
    const person = people.now.find(({ profile }) => profile.id === Number(c.req.param('id')));
    return person ? c.json(trackerSummary(person.profile.uuid)) : c.json({ message: 'Unknown user.' }, 404);
  });
