/*
 * Fetches the Ramadan regions, timetables and next event, and keeps a user's dzikr cards. A region
 * from the first request is the argument for the two requests for times. Cards can be read without
 * a profile, but creating, changing or deleting one passes through `owner`, which insists on a
 * uuid. Most requests name their operation for `call`; two use `send`, because they add a
 * placeholder to the operation's address.
 */
import { getUrl, UUID } from '../endpoints';
import { call, send } from './call';
import { flag, list, number, optional, type Read, record, required, text, textOrNumber } from './readers';

type Id = string | number;

/**
 * A card without an id is dropped, as it could be neither changed nor deleted. The count "33"
 * becomes 33, while a missing count stays undefined and not 0.
 */
const dzikrCard = record({
  id: required(textOrNumber),
  dzikrName: text,
  dzikrCount: number,
  /** ISO 8601 */
  updatedDateTime: textOrNumber,
});
export type DzikrCard = Read<typeof dzikrCard>;

/** The coming event of the day and its clock time, both as shown. */
const nextEvent = record({ success: flag, data: optional(record({ event: required(text), time: text })) });
export type RamadanNextEvent = Read<typeof nextEvent>;

/** One day of Ramadan. */
const fastingDay = record({
  /** Weekday, month, day and year in English, and further words after " GMT". */
  date: text,
  /** 1 for the first day. */
  order: number,
  /** Epoch milliseconds. */
  event: required(record({ sehriTime: number, iftarTime: number }, ['sehriTime', 'iftarTime'])),
});
export type FastingDay = Read<typeof fastingDay>;

/** The timetable of one region. */
const timings = record({ isRamadan: flag, ramadanTimingResponse: list(fastingDay) });
export type RamadanTimings = Read<typeof timings>;

const country = { countryCode: 'bd' };

/**
 * The two `required` do different work: the outer one fails the request when there is no list, the
 * inner one drops null and "" from it.
 */
export const getRamadanRegions = () =>
  call('GET', 'ramadanService', 'getRegions', {
    query: country,
    read: record({ regions: required(list(required(text))) }),
  });

/**
 * The region is sent in lower case, "Dhaka" as "dhaka"; `ramadanGetTiming` sends it as given.
 */
export const getRamadanTimings = (region: string) =>
  call('GET', 'ramadanService', 'getTimings', { query: { ...country, region: region.toLowerCase() }, read: timings });

/**
 * Without a profile, or with an empty uuid, the constant `UUID` takes its place. This is for
 * reading only.
 */
export const ramadanGetAllDzikr = (uuid?: string) =>
  call('GET', 'ramadanService', 'getAllDzikr', {
    path: { uuid: uuid || UUID },
    read: record({ dzikrCards: list(dzikrCard) }),
  });

export const ramadanGetTiming = (region: string) =>
  send('GET', `${getUrl('ramadanService', 'getRamadanTiming')}/:region`, { path: { region }, read: nextEvent });

/** A card saved without its owner would land in a stranger's list. */
function owner(uuid: string | undefined) {
  // Catches "" as well as undefined, before a request is made.
  if (!uuid) throw new Error('no profile to save the card for');
  return uuid;
}

/**
 * `owner` throws while the arguments are being built. `async` turns that into a rejected promise,
 * so callers handle it like a failed request.
 */
export const ramadanCreateDzikr = async (uuid: string | undefined, body: { dzikrName: string }) =>
  call('POST', 'ramadanService', 'createDzikr', { path: { uuid: owner(uuid) }, body });

export const ramadanUpdateDzikrName = async (uuid: string | undefined, body: { id: Id; dzikrName: string }) =>
  call('PUT', 'ramadanService', 'updateDzikrName', { path: { uuid: owner(uuid) }, body });

export const ramadanUpdateDzikrCount = async (
  uuid: string | undefined,
  body: { id: Id; dzikrCount: number | string },
) => call('PUT', 'ramadanService', 'updateDzikrCount', { path: { uuid: owner(uuid) }, body });

/**
 * The card's id fills the added `:id`, whereas the two updates send it in the body.
 */
export const ramadanDeleteDzikr = async (uuid: string | undefined, id: Id) =>
  send('DELETE', `${getUrl('ramadanService', 'deleteDzikr')}/:id`, { path: { uuid: owner(uuid), id } });
