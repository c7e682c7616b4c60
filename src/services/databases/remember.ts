import { logs } from '@/base/log';
import { database } from '@/platform/database';
import { failWith, noteUnopened, table } from './table';

/** The login name that the login screen fills in. */
export type RememberMeRow = { id: number; status: number; goponNam: string };
type RememberMe = { status: boolean; goponNam: string };

const db = database('remember.db');
const remembered = table<RememberMeRow>(db, 'remembermeTable', { status: 'INTEGER', goponNam: 'TEXT NOT NULL' });

export const getRememberDBConnection = () => db.opened().then(() => db);

export const createRememberMeTable = () => remembered.create();

export const getRememberMeInfo = () => remembered.read().catch(failWith('Failed to get remember me Info !!!'));

/** Adds a row: readers take the first one. */
export const saveRememberMeInfo = ({ status, goponNam }: RememberMe) =>
  remembered.insert({ status, goponNam }).catch(noteUnopened('saveRememberMeInfo'));

export const updateRememberMeInfo = ({ status, goponNam }: RememberMe, id?: number) =>
  remembered.update({ status, goponNam }, id).then(() => {}, logs('updateRememberMeInfo failed'));

export const deleteRememberMeInfo = (id?: number) => remembered.remove(id);
