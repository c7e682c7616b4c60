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

export const ramadanGetAllDzikr = (uuid?: string) =>
  call<{ dzikrCards?: DzikrCard[] }>('GET', 'ramadanService', 'getAllDzikr', ['uuid'], [uuid || UUID]);

export const ramadanGetTiming = (region: string) =>
  send<RamadanNextEvent>('GET', `${getUrl('ramadanService', 'getRamadanTiming')}/${encodeURIComponent(region)}`);

/** A card saved without its owner would land in a stranger's list. */
function owner(uuid: string | undefined) {
  if (!uuid) throw new Error('no profile to save the card for');
  return uuid;
}

export const ramadanCreateDzikr = async (uuid: string | undefined, body: { dzikrName: string }) =>
  call('POST', 'ramadanService', 'createDzikr', ['uuid'], [owner(uuid)], { body });

export const ramadanUpdateDzikrName = async (uuid: string | undefined, body: { id: Id; dzikrName: string }) =>
  call('PUT', 'ramadanService', 'updateDzikrName', ['uuid'], [owner(uuid)], { body });

export const ramadanUpdateDzikrCount = async (uuid: string | undefined, body: { id: Id; dzikrCount: number }) =>
  call('PUT', 'ramadanService', 'updateDzikrCount', ['uuid'], [owner(uuid)], { body });

export const ramadanDeleteDzikr = async (uuid: string | undefined, id: Id) =>
  send('DELETE', `${getUrl('ramadanService', 'deleteDzikr', ['uuid'], [owner(uuid)])}/${id}`);
