import { call } from './call';

type Id = string | number;
type Period = 'daily' | 'weekly' | 'monthly' | 'yearly';

export type BloodSugarRecord = {
  /** mmol/L as typed. */
  bloodSugarLevel: string;
  note: string;
  /** "DD/MM/YYYY" */
  recordDate: string;
  /** "hh:mm A" */
  recordTime: string;
  /** The `value` of a `MedicationTiming`. */
  takeMedicationTimeId: number;
  uuid?: string;
  associateId?: Id;
};
export type MedicationTiming = { value: number; label: string; labelInBd: string };
export type BloodSugarReading = {
  id: Id;
  bloodSugarLevel: number;
  recordedTime: string;
  takeMedicationTime: string;
  takeMedicationTimeInBd: string;
  note?: string | null;
};
type Range = { bloodSugarLevelMin: number | null; bloodSugarLevelMax: number | null };
type YearRange = { bloodSugarLevelRangeMin: number | null; bloodSugarLevelRangeMax: number | null };
/** `records` goes before `data`. */
type Rows<Row> = { records?: Row[]; data?: Row[] };
export type BloodSugarDaySummary = { date: string; summary: Range & { day: string } } & Rows<BloodSugarReading>;
export type BloodSugarWeekSummary = {
  weekNo: string;
  monthlySummary: Range & { weekStartDate: string; weekEndDate: string };
} & Rows<Range & { date: string; note?: string | null }>;
export type BloodSugarMonthSummary = { month: string; date: string; summary: YearRange } & Rows<
  YearRange & { week: string; date: string; note?: string | null }
>;
type Entries = {
  daily: BloodSugarReading;
  weekly: BloodSugarDaySummary;
  monthly: BloodSugarWeekSummary;
  yearly: BloodSugarMonthSummary;
};
export type BloodSugarListAnswer<Of extends Period> = { data?: Entries[Of][]; isPastRecordPresent?: boolean };
export type BloodSugarRemovalAnswer = {
  /** An ISO 8601 date, or empty. */
  nearestDateHavingData?: string | null;
  isPastRecordPresent?: boolean;
  isFutureRecordPresent?: boolean;
};
export type BloodSugarTrackerSummary = {
  latestVisitedProfile?: { associateId?: Id | null; isFamilyMember?: boolean } | null;
  recordCountForOnlyMyself?: number;
  recordCountForOnlyFamily?: number;
};

export const getFormDataList = () =>
  call<{ data?: { medication_timing?: MedicationTiming[] } }>('GET', 'bloodSugar', 'formDataList');

export const saveBloodSugar = (body: Partial<BloodSugarRecord> = {}) =>
  call('POST', 'bloodSugar', 'saveBloodSugar', { body });

/** `date` is "DD/MM/YYYY", here and below. */
export const getBloodSugarData = <Of extends Period = 'daily'>(
  uuid: string,
  period = 'daily' as Of,
  date?: string,
  memberId?: Id | null,
  isFamilyMember = false,
) =>
  call<BloodSugarListAnswer<Of>>('GET', 'bloodSugar', 'bloodSugarList', {
    path: { type: period },
    query: {
      uuid,
      date: period === 'yearly' ? undefined : date,
      associateId: isFamilyMember ? memberId : undefined,
    },
  });

export const deleteBloodSugarRecord = (
  id: Id,
  uuid = '',
  isFamilyMember = false,
  memberId: Id | null | undefined = undefined,
  date = '',
) =>
  call<BloodSugarRemovalAnswer>('DELETE', 'bloodSugar', 'saveBloodSugar', {
    query: { id, uuid, date, associateId: isFamilyMember ? memberId : undefined },
  });

/** No `bloodSugar` in the answer: no readings yet. */
export const getBloodSugarDataByUser = (uuid = '', isFamilyMember = false, memberId?: Id | null) =>
  call<{ bloodSugar?: unknown }>('GET', 'bloodSugar', 'saveBloodSugar', {
    query: { profileId: uuid, associateId: isFamilyMember ? memberId : undefined },
  });

export const saveLastVisitedProfile = (body: { uuid?: string; associateId?: string }) =>
  call('POST', 'bloodSugar', 'saveLastVisitedProfile', { body });

/** By the profile's number, not its uuid. */
export const getBloodSugarDataById = (id: number | null = null) =>
  call<BloodSugarTrackerSummary>('GET', 'bloodSugar', 'getBloodSugarData', { path: { id: String(id) } });
