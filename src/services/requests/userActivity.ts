/*
 * Records what a user did, and reads the promos, profile settings and prayer times that concern
 * the user. The requests name an endpoint of the `userActivity` or `userAudit` group for `call`,
 * except `getPrayers`, which extends an endpoint's address with the day and goes through `send`.
 * The exported types of the answers are derived from their readers with `Read`, so a change to a
 * reader changes the type too.
 */
import { getUrl } from '../endpoints';
import { call, send } from './call';
import { flag, list, oneOf, optional, type Read, record, required, text, textOrNumber } from './readers';

export type ActivityClick = {
  id: number;
  feature:
    | 'bmi_calculator'
    | 'calorie_calculator'
    | 'blood_suger'
    | 'cardiac_assesment'
    | 'diabetes_assesment'
    | 'pay_premium'
    | 'ramadan_activity'
    | 'free_video_consultation';
  service: 'health' | 'policy_service';
};

const promoContent = record(
  {
    id: textOrNumber,
    header: optional(text),
    content: optional(text),
    /** A PNG image as bare base64. */
    image: optional(text),
    buttonTitle: optional(text),
    isExternalContent: flag,
    /** A URL when external, else a route or feature. */
    contentPath: text,
  },
  ['header', 'content', 'image', 'contentPath'],
);
export type PromoContent = Read<typeof promoContent>;

/**
 * The type is used for reading and for saving, so a new category has to be added here before
 * either can carry it.
 */
const profileSetting = record({ activityCategory: required(oneOf('Prayer', 'Tasbih')), enabled: flag });
export type ProfileSetting = Read<typeof profileSetting>;
export type ProfileSettings = { uuid?: string; profileSettingsCategory: ProfileSetting[] };

/** `prayerTime` is "HH:mm". */
const prayer = optional(record({ prayerName: required(text), prayerTime: text }));
/**
 * `data` and each of the two prayers may be missing independently, so a user of this type has to
 * check both levels.
 */
const prayerTiming = record({ data: optional(record({ currentPrayerTiming: prayer, nextPrayerTiming: prayer })) });
export type PrayerTiming = Read<typeof prayerTiming>;

/**
 * `image` is one of five fixed names, not an address. Their spelling has to stay as it is for an
 * answer to match.
 */
const prayerWaqt = record(
  {
    id: textOrNumber,
    image: oneOf('Fazr', 'Duhr', 'Asar', 'Magrib', 'Isha'),
    waqtName: text,
    startTime: text,
  },
  ['waqtName', 'startTime'],
);
export type PrayerWaqt = Read<typeof prayerWaqt>;

/** A feature's first visit. */
export type UserActivityVisit = { uuid?: string; activityCategory: string; activitySubCategory: string };

/**
 * The user goes into the path and only the click into the body.
 */
export const getUserActivityClick = (uuid: string, body: ActivityClick) =>
  call('POST', 'userActivity', 'getUserActivityCount', { path: { uuid }, body });

/**
 * An empty `uuid` is passed on as undefined rather than as an empty text. An answer without `data`
 * is valid and means that there is no promo to show.
 */
export const getPromo = (type: 'DASHBOARD' | 'LOGIN', uuid?: string) =>
  call('GET', 'userActivity', 'getUserSpecificPromo', {
    query: { type, uuid: uuid || undefined },
    read: record({ success: flag, data: optional(promoContent) }),
  });

/**
 * The promo's id is sent twice, in the query and in the body, but the user only in the query.
 */
export const PromoBannerActivityClick = (uuid: string, promoContentId: string | number) =>
  call('POST', 'userActivity', 'savePromoActivityClicked', {
    query: { uuid, promoContentId },
    body: { promoContentId },
    read: record({ success: flag }),
  });

/** The response has `status` "success". The service rejects a second visit with "Activity already visited.". */
export const saveUserctivity = (body: Partial<UserActivityVisit> = {}) =>
  call('POST', 'userActivity', 'saveUserActivity', { body, read: record({ status: text }) });

/** The calorie calculator's own name for it. */
export const saveCUserctivity = saveUserctivity;

export const getProfileSettings = (uuid: string) =>
  call('GET', 'userAudit', 'getProfileSettings', { path: { uuid }, read: record({ data: list(profileSetting) }) });

/**
 * The user is named inside the body here, while `getProfileSettings` takes the id in its path.
 */
export const saveProfileSettings = (body: ProfileSettings) =>
  call('POST', 'userAudit', 'saveProfileSettings', { body });

export const getPrayerTiming = () => call('GET', 'userAudit', 'getPrayerTiming', { read: prayerTiming });

/** `day` is "YYYY-MM-DD". */
export const getPrayers = (day: string) =>
  send('GET', `${getUrl('userAudit', 'getPrayers')}:day`, { path: { day }, read: record({ data: list(prayerWaqt) }) });

export const saveUserAudit = (body: object) => call('POST', 'userAudit', 'saveUserAudit', { body });
