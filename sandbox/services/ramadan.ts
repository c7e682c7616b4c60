/*
 * Gives the fasting times of a place and keeps each user's dzikr counters. Times start as minutes
 * of a day in fastOf and are then turned into instants for comparing and sending, or into clock
 * text for display. The counters are lists in a map by uuid, and the counter routes reach them
 * through `own`, which compares the uuid in the URL with that of the token.
 */
import { type Context, Hono } from 'hono';
import type { DzikrCard, RamadanTimings } from '@/services/requests/ramadan';
import { clock12, dayNumber, instantOf, places, prayerMinutes } from '../data/prayerTimes';
import { signedIn, uuidOfToken } from '../sessions';
import { resettable } from '../state';

/**
 * Upper and lower case do not matter. A missing region becomes empty text and is looked up like an
 * unknown one, giving undefined.
 */
const placeOf = (region = '') =>
  Object.entries(places).find(([name]) => name.toLowerCase() === region.toLowerCase())?.[1];

/** Sehri ends a little before the first prayer begins. */
function fastOf(day: number, place: [number, number]) {
  const { fajr, maghrib } = prayerMinutes(day, place);
  return { sehri: fajr - 4, iftar: maghrib };
}

const DAYS = 30;
/**
 * Today is index 9 and so has order 10; 20 of the 30 days come after it.
 */
const DAYS_BEFORE_TODAY = 9;

/** Here it is always the tenth day of Ramadan. */
function timings(place: [number, number]): RamadanTimings {
  const first = dayNumber() - DAYS_BEFORE_TODAY;
  const ramadanTimingResponse = Array.from({ length: DAYS }, (_, index) => {
    const day = first + index;
    const { sehri, iftar } = fastOf(day, place);
    // The UTC text reads weekday, comma, day, month, year, time. Splitting at a space with or
    // without a comma before it gives these as separate parts, and the first four are put together
    // again with the month ahead of the day.
    const [weekday, date, month, year] = new Date(instantOf(day, 360)).toUTCString().split(/,? /);
    return {
      date: `${weekday} ${month} ${date} ${year} 00:00:00 GMT+0600 (Bangladesh Standard Time)`,
      order: index + 1,
      event: { sehriTime: instantOf(day, sehri), iftarTime: instantOf(day, iftar) },
    };
  });
  return { isRamadan: true, ramadanTimingResponse };
}

function nextEvent(place: [number, number]) {
  const today = dayNumber();
  // Tomorrow is included so that something is still to come after today's iftar. The events are in
  // order of time, so the first one later than now is the next.
  const events = [today, today + 1].flatMap((day) => {
    const { sehri, iftar } = fastOf(day, place);
    return [
      { event: 'Sehri ends', at: instantOf(day, sehri), time: clock12(sehri) },
      { event: 'Iftar', at: instantOf(day, iftar), time: clock12(iftar) },
    ];
  });
  const { event, time } = events.find(({ at }) => at > Date.now()) ?? {};
  return { event, time };
}

const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();

/** By uuid. */
const cards = resettable(
  () =>
    new Map<string | undefined, DzikrCard[]>([
      [
        '8b3e4c30-7b3e-11ee-8c99-0242ac120002',
        [
          { id: 1, dzikrName: 'Subhanallah', dzikrCount: 33, updatedDateTime: hoursAgo(5) },
          { id: 2, dzikrName: 'Alhamdulillah', dzikrCount: 33, updatedDateTime: hoursAgo(5) },
          { id: 3, dzikrName: 'Astaghfirullah', dzikrCount: 1250, updatedDateTime: hoursAgo(30) },
        ],
      ],
    ]),
);

/** Nobody sees or changes the counters of others. */
function own(c: Context) {
  const uuid = uuidOfToken(c.req.header('Authorization'));
  // An empty list means a user without counters, undefined means someone else's uuid. Callers
  // depend on the difference: a first counter can be added to the former, while the latter is
  // refused.
  return c.req.param('uuid') === uuid ? (cards.now.get(uuid) ?? []) : undefined;
}
const unknown = (c: Context) => c.json({ message: 'Unknown user or counter.' }, 404);

export const ramadan = new Hono()
  .basePath('/ramadan-service/v1')
  .use(signedIn)
  .get('/regions', (c) => c.json({ regions: Object.keys(places) }))
  .get('/timings', (c) => {
    const place = placeOf(c.req.query('region'));
    return place ? c.json(timings(place)) : c.json({ message: 'Unknown region.' }, 404);
  })
  .get('/ramadan-timing/:region', (c) => {
    const place = placeOf(c.req.param('region'));
    return c.json(place ? { success: true, data: nextEvent(place) } : { success: false });
  })
  .get('/:uuid/dzikr-cards', (c) => c.json({ dzikrCards: own(c) ?? [] }))
  .post('/:uuid/dzikr-card', async (c) => {
    const list = own(c);
    const { dzikrName } = await c.req.json();
    if (!list || !dzikrName) return unknown(c);
    // Ids are unique across users: with 1 to 3 taken, the next is 4. The 0 makes the first id 1
    // when no counters are left.
    const id = Math.max(0, ...[...cards.now.values()].flat().map((card) => Number(card.id))) + 1;
    const card = { id, dzikrName, dzikrCount: 0, updatedDateTime: hoursAgo(0) };
    // The list has to be set again, because the empty one that `own` returns for a new user is not
    // in the map.
    cards.now.set(c.req.param('uuid'), [...list, card]);
    return c.json(card);
  })
  .put('/:uuid/dzikr-card', async (c) => {
    const { id, dzikrName, dzikrCount } = await c.req.json();
    const card = own(c)?.find((known) => known.id === id);
    if (!card) return unknown(c);
    // The pattern takes a number or its text, from 0 to 99999; 100000 and -1 are refused. It
    // stands ahead of the assignments, so a refused request changes nothing. The card is the
    // stored object itself, and changing it is enough to save it.
    if (dzikrCount !== undefined && !/^\d{1,5}$/.test(dzikrCount)) return c.json({ message: 'No such count.' }, 400);
    card.updatedDateTime = hoursAgo(0);
    if (dzikrName) card.dzikrName = dzikrName;
    if (dzikrCount !== undefined) card.dzikrCount = Number(dzikrCount);
    return c.json(card);
  })
  .delete('/:uuid/dzikr-card/:id', (c) => {
    const list = own(c);
    const others = list?.filter(({ id }) => String(id) !== c.req.param('id'));
    // An unchanged length means that no counter had this id.
    if (!others || others.length === list?.length) return unknown(c);
    cards.now.set(c.req.param('uuid'), others);
    return c.json({ success: true });
  });
