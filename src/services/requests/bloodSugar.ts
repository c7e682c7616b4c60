/*
 * Saves, lists and deletes blood sugar readings, and keeps track of whose readings were last
 * looked at. Requests go through `call`, which fills in the URL and, where a reader is given,
 * parses the response with it. The answer types are derived from those readers, so a change to a
 * reader changes the type that callers see. For a family member the read and delete requests carry
 * an `associateId`; for the user it is undefined and `call` leaves it out.
 */
import { call } from './call';
import {
  anything,
  flag,
  list,
  nullable,
  number,
  optional,
  type Read,
  type Reader,
  record,
  required,
  text,
  textOrNumber,
} from './readers';

type Id = string | number;
/**
 * Goes into the URL as `type` and also picks the reader for the answer. A yearly list is requested
 * without a date.
 */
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

/** An empty body counts as a failure. */
const withContent = <Value>({ fits, read }: Reader<Value>) =>
  required({ read, fits: (body) => fits(body) && Object.keys(body as object).length > 0 });

const medicationTiming = record({ value: number, label: text, labelInBd: text }, ['label', 'labelInBd']);
export type MedicationTiming = Read<typeof medicationTiming>;

/**
 * The level comes back as a number, although `BloodSugarRecord` sends it as text.
 */
const reading = record({
  id: textOrNumber,
  bloodSugarLevel: required(number),
  recordedTime: text,
  takeMedicationTime: text,
  takeMedicationTimeInBd: text,
  note: optional(text),
});
export type BloodSugarReading = Read<typeof reading>;

/** Null or 0 without readings. */
const level = nullable(number);
const range = { bloodSugarLevelMin: level, bloodSugarLevelMax: level };
/**
 * The yearly answer uses other key names than the weekly and monthly ones, so `range` cannot be
 * reused for it.
 */
const yearRange = { bloodSugarLevelRangeMin: level, bloodSugarLevelRangeMax: level };
const dated = { date: required(text), note: optional(text) };
/** `records` takes precedence over `data`. */
const rows = <Row>(row: Reader<Row>) => ({ records: optional(list(row)), data: optional(list(row)) });

const daySummary = record({ date: text, summary: record({ ...range, day: text }), ...rows(reading) });
export type BloodSugarDaySummary = Read<typeof daySummary>;

const weekSummary = record({
  weekNo: text,
  monthlySummary: record({ ...range, weekStartDate: text, weekEndDate: text }),
  ...rows(record({ ...range, ...dated })),
});
export type BloodSugarWeekSummary = Read<typeof weekSummary>;

const monthSummary = record({
  month: text,
  date: text,
  summary: record(yearRange),
  ...rows(record({ ...yearRange, ...dated, week: text })),
});
export type BloodSugarMonthSummary = Read<typeof monthSummary>;

/**
 * An entry is one step finer than its period: a weekly list holds days, a monthly one weeks and a
 * yearly one months.
 */
const entries = { daily: reading, weekly: daySummary, monthly: weekSummary, yearly: monthSummary };
/**
 * The period is known only at run time, so an entry is typed as the union of the four shapes. A
 * caller has to tell them apart by the period it asked for.
 */
const listAnswer = (period: Period) =>
  withContent(record({ data: list<Read<(typeof entries)[Period]>>(entries[period]), isPastRecordPresent: flag }));
export type BloodSugarListAnswer = Read<ReturnType<typeof listAnswer>>;

const removalAnswer = withContent(
  record({
    /** An ISO 8601 date, or empty. */
    nearestDateHavingData: textOrNumber,
    isPastRecordPresent: flag,
    isFutureRecordPresent: flag,
  }),
);
export type BloodSugarRemovalAnswer = Read<typeof removalAnswer>;

/** It also arrives as `bloodSugarTracker` of the profile. */
export const bloodSugarTrackerSummary = record({
  /** `associateId` is null for the user, and absent when nobody was looked at. */
  latestVisitedProfile: nullable(record({ associateId: nullable(textOrNumber), isFamilyMember: flag })),
  recordCountForOnlyMyself: number,
  recordCountForOnlyFamily: number,
});
export type BloodSugarTrackerSummary = Read<typeof bloodSugarTrackerSummary>;

export const getFormDataList = () =>
  call('GET', 'bloodSugar', 'formDataList', {
    read: record({ data: record({ medication_timing: list(medicationTiming) }) }),
  });

/**
 * No particular field is expected, but the body must have at least one key: `{}` counts as a
 * failure.
 */
export const saveBloodSugar = (body: Partial<BloodSugarRecord> = {}) =>
  call('POST', 'bloodSugar', 'saveBloodSugar', { body, read: withContent(record({})) });

/** `date` is "DD/MM/YYYY", here and below. */
export const getBloodSugarData = (
  uuid: string,
  period: Period = 'daily',
  date?: string,
  memberId?: Id | null,
  isFamilyMember = false,
) =>
  call('GET', 'bloodSugar', 'bloodSugarList', {
    read: listAnswer(period),
    path: { type: period },
    query: {
      uuid,
      date: period === 'yearly' ? undefined : date,
      associateId: isFamilyMember ? memberId : undefined,
    },
  });

/**
 * Shares its endpoint with saving and with `getBloodSugarDataByUser`; the HTTP method tells them
 * apart. A `memberId` has no effect unless `isFamilyMember` is true.
 */
export const deleteBloodSugarRecord = (
  id: Id,
  uuid = '',
  isFamilyMember = false,
  memberId: Id | null | undefined = undefined,
  date = '',
) =>
  call('DELETE', 'bloodSugar', 'saveBloodSugar', {
    read: removalAnswer,
    query: { id, uuid, date, associateId: isFamilyMember ? memberId : undefined },
  });

/** A response without `bloodSugar` means that there are no readings yet. */
export const getBloodSugarDataByUser = (uuid = '', isFamilyMember = false, memberId?: Id | null) =>
  call('GET', 'bloodSugar', 'saveBloodSugar', {
    read: record({ bloodSugar: anything }),
    query: { profileId: uuid, associateId: isFamilyMember ? memberId : undefined },
  });

export const saveLastVisitedProfile = (body: { uuid?: string; associateId?: string }) =>
  call('POST', 'bloodSugar', 'saveLastVisitedProfile', { body });

/** Takes the profile's numeric id, not its uuid. */
export async function getBloodSugarDataById(id: number | null = null) {
  // Without this check, null would be encoded as the path segment "null". Since the function is
  // async, the caller gets a rejected promise, as with a failed request. An id of 0 passes.
  if (id === null) throw new Error('The profile has no id');
  return call('GET', 'bloodSugar', 'getBloodSugarData', { path: { id }, read: optional(bloodSugarTrackerSummary) });
}
