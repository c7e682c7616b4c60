import { logs } from '@/base/log';
import { database } from '@/platform/database';
import { failWith, noteUnopened, table } from './table';

export type OtpRow = { id: number; otpID: string };

const db = database('otp.db');
const codes = table<OtpRow>(db, 'otpTable', { otpID: 'TEXT NOT NULL' });

export const getOtpDBConnection = () => db.opened().then(() => db);

export const createOtpTable = () => codes.create();

export const getOtpInfo = () => codes.read().catch(failWith('Failed to get sqlite OTP Info !!!'));

export const saveOtpInfo = ({ otpID }: { otpID: string }) => codes.insert({ otpID }).catch(noteUnopened('saveOtpInfo'));

export const updateOtpInfo = ({ otpID }: { otpID: string }, id?: number) =>
  codes.update({ otpID }, id).then(() => {}, logs('updateOtpInfo failed'));

export const deleteOtpInfo = (id?: number) => codes.remove(id);
