import { getUrl, UUID } from '../endpoints';
import { call, send } from './call';

type Id = string | number;

export type DzikrCard = {
  id: Id;
  dzikrName: string;
  dzikrCount?: number;
  /** ISO 8601 */
  updatedDateTime: string;
};
/** The coming event of the day and its clock time, both as shown. */
export type RamadanNextEvent = { success: boolean; data?: { event: string; time: string } };

/** One day of Ramadan. */
export type FastingDay = {
  /** Weekday, month, day and year in English, and further words after " GMT". */
  date: string;
  /** 1 for the first day. */
  order: number;
  /** Epoch milliseconds. */
  event: { sehriTime: number; iftarTime: number };
};
/** The timetable of one region. */
export type RamadanTimings = { isRamadan: boolean; ramadanTimingResponse?: FastingDay[] };

const country = { countryCode: 'bd' };

export const getRamadanRegions = () =>
  call<{ regions?: string[] }>('GET', 'ramadanService', 'getRegions', { query: country });

export const getRamadanTimings = (region: string) =>
  call<RamadanTimings>('GET', 'ramadanService', 'getTimings', { query: { ...country, region: region.toLowerCase() } });

export const ramadanGetAllDzikr = (uuid?: string) =>
  call<{ dzikrCards?: DzikrCard[] }>('GET', 'ramadanService', 'getAllDzikr', { path: { uuid: uuid || UUID } });

export const ramadanGetTiming = (region: string) =>
  send<RamadanNextEvent>('GET', `${getUrl('ramadanService', 'getRamadanTiming')}/:region`, { path: { region } });

/** A card saved without its owner would land in a stranger's list. */
function owner(uuid: string | undefined) {
  if (!uuid) throw new Error('no profile to save the card for');
  return uuid;
}

export const ramadanCreateDzikr = async (uuid: string | undefined, body: { dzikrName: string }) =>
  call('POST', 'ramadanService', 'createDzikr', { path: { uuid: owner(uuid) }, body });

export const ramadanUpdateDzikrName = async (uuid: string | undefined, body: { id: Id; dzikrName: string }) =>
  call('PUT', 'ramadanService', 'updateDzikrName', { path: { uuid: owner(uuid) }, body });

export const ramadanUpdateDzikrCount = async (
  uuid: string | undefined,
  body: { id: Id; dzikrCount: number | string },
) => call('PUT', 'ramadanService', 'updateDzikrCount', { path: { uuid: owner(uuid) }, body });

export const ramadanDeleteDzikr = async (uuid: string | undefined, id: Id) =>
  send('DELETE', `${getUrl('ramadanService', 'deleteDzikr')}/:id`, { path: { uuid: owner(uuid), id } });
