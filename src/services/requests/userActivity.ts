import { getUrl } from '../endpoints';
import { call, send } from './call';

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
export type PromoContent = {
  id: string | number;
  header?: string;
  content?: string;
  /** A PNG picture as bare base64. */
  image?: string;
  buttonTitle?: string;
  isExternalContent: boolean;
  /** A web address when external, else a route or feature. */
  contentPath: string;
};
export type ProfileSetting = { activityCategory: 'Prayer' | 'Tasbih'; enabled: boolean };
export type ProfileSettings = { uuid?: string; profileSettingsCategory: ProfileSetting[] };
/** `prayerTime` is "HH:mm". */
type Prayer = { prayerName: string; prayerTime: string } | null;
export type PrayerTiming = { data?: { currentPrayerTiming?: Prayer; nextPrayerTiming?: Prayer } };
export type PrayerWaqt = {
  id: string | number;
  image: 'Fazr' | 'Duhr' | 'Asar' | 'Magrib' | 'Isha';
  waqtName: string;
  startTime: string;
};
/** A feature's first visit. */
export type UserActivityVisit = { uuid?: string; activityCategory: string; activitySubCategory: string };

export const getUserActivityClick = (uuid: string, body: ActivityClick) =>
  call('POST', 'userActivity', 'getUserActivityCount', { path: { uuid }, body });

export const getPromo = (type: 'DASHBOARD' | 'LOGIN', uuid?: string) =>
  call<{ success: boolean; data?: PromoContent }>('GET', 'userActivity', 'getUserSpecificPromo', {
    query: { type, uuid: uuid || undefined },
  });

export const PromoBannerActivityClick = (uuid: string, promoContentId: string | number) =>
  call<{ success: boolean; message?: string }>('POST', 'userActivity', 'savePromoActivityClicked', {
    query: { uuid, promoContentId },
    body: { promoContentId },
  });

/** `status` "success" in the answer. The service refuses a second visit with "Activity already visited.". */
export const saveUserctivity = (body: Partial<UserActivityVisit> = {}) =>
  call<{ status?: string; message?: string }>('POST', 'userActivity', 'saveUserActivity', { body });

/** The calorie calculator's own name for it. */
export const saveCUserctivity = saveUserctivity;

export const getProfileSettings = (uuid: string) =>
  call<{ data?: ProfileSetting[] }>('GET', 'userAudit', 'getProfileSettings', { path: { uuid } });

export const saveProfileSettings = (body: ProfileSettings) =>
  call('POST', 'userAudit', 'saveProfileSettings', { body });

export const getPrayerTiming = () => call<PrayerTiming>('GET', 'userAudit', 'getPrayerTiming');

/** `day` is "YYYY-MM-DD". */
export const getPrayers = (day: string) =>
  send<{ data?: PrayerWaqt[] }>('GET', `${getUrl('userAudit', 'getPrayers')}:day`, { path: { day } });
