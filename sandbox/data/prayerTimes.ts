/*
 * Computes the five daily prayer times from the position of the sun, without a table or a service.
 * `sun` gives the declination and the sundial's offset for a day, `prayerMinutes` turns them into
 * minutes after local midnight for a place, and the clock functions format those. `prayersOf` and
 * `prayersNow` apply this to the capital. Days are plain numbers in a fixed six-hour zone, so the
 * time zone of the machine has no influence.
 */
import type { PrayerWaqt } from '@/services/requests/userActivity';

/** Latitude and longitude. */
export const places: Record<string, [number, number]> = {
  Barishal: [22.7, 90.37],
  Bogura: [24.85, 89.37],
  Chattogram: [22.33, 91.83],
  "Cox's Bazar": [21.43, 91.97],
  Cumilla: [23.46, 91.18],
  Dhaka: [23.81, 90.41],
  Faridpur: [23.6, 89.84],
  Jashore: [23.17, 89.21],
  Khulna: [22.82, 89.55],
  Kushtia: [23.9, 89.12],
  Mymensingh: [24.75, 90.4],
  Noakhali: [22.87, 91.1],
  Rajshahi: [24.37, 88.6],
  Rangpur: [25.75, 89.25],
  Sylhet: [24.9, 91.87],
  Tangail: [24.25, 89.92],
};

const HOUR_MS = 3_600_000;
const DAY_MS = 24 * HOUR_MS;
const ZONE_HOURS = 6;

/** Days are counted from 1 January 1970, in the country's own time. */
export const dayNumber = (at = Date.now()) => Math.floor((at + ZONE_HOURS * HOUR_MS) / DAY_MS);
/**
 * The inverse of `dayNumber`: day 1 at minute 0 is 18:00 UTC on 1 January 1970, and `dayNumber` of
 * that instant is 1 again.
 */
export const instantOf = (day: number, minutes: number) => day * DAY_MS - ZONE_HOURS * HOUR_MS + minutes * 60_000;

const rad = Math.PI / 180;
const sin = (degrees: number) => Math.sin(degrees * rad);
const cos = (degrees: number) => Math.cos(degrees * rad);
const tan = (degrees: number) => Math.tan(degrees * rad);

/** The sun's declination in degrees, and by how many hours a sundial is ahead of the clock. */
function sun(day: number) {
  // The quarter day moves the calculation to local noon, six hours before noon in Greenwich. One
  // position serves for the whole day.
  const sinceEpoch = day - 10957.25; // 2000-01-01, noon in Greenwich
  const anomaly = 357.529 + 0.98560028 * sinceEpoch;
  const mean = 280.459 + 0.98564736 * sinceEpoch;
  const longitude = mean + 1.915 * sin(anomaly) + 0.02 * sin(2 * anomaly);
  const tilt = 23.439;
  const ascension = Math.atan2(cos(tilt) * sin(longitude), cos(longitude)) / rad;
  // `mean` grows without limit while `atan2` stays within -180 and 180, so the difference must be
  // wrapped. The second `% 360` is needed because the remainder of a negative number is negative
  // in JavaScript. A difference of 721 becomes 181 here, then 1 degree, or four minutes.
  const ahead = (((mean - ascension + 180) % 360) + 360) % 360;
  return { declination: Math.asin(sin(tilt) * sin(longitude)) / rad, dialHours: (ahead - 180) / 15 };
}

/** When the five prayers begin, in minutes after midnight. */
export function prayerMinutes(day: number, [latitude, longitude]: [number, number]) {
  const { declination, dialHours } = sun(day);
  // The sun moves 15 degrees an hour. For longitude 90.41 this is 18 - 6.03 = 11.97 hours, about
  // 11:58, before the sundial's offset.
  const noon = 12 + ZONE_HOURS - longitude / 15 - dialHours;
  /** Hours between noon and the moment when the sun is at this altitude. */
  const hoursTo = (height: number) =>
    Math.acos((sin(height) - sin(latitude) * sin(declination)) / (cos(latitude) * cos(declination))) / rad / 15;
  // The sun's altitude when a shadow is twice as long as its object, plus the length that it had
  // at noon. With the sun overhead at noon this is atan(1/2), about 26.6 degrees.
  const longShadow = Math.atan(1 / (2 + tan(Math.abs(latitude - declination)))) / rad;
  // The extra minutes are added after rounding: 11.97 hours with 3 added gives 718 + 3 = 721.
  const minutes = (hours: number, added = 0) => Math.round(hours * 60) + added;
  return {
    fajr: minutes(noon - hoursTo(-18)),
    dhuhr: minutes(noon, 3),
    asr: minutes(noon + hoursTo(longShadow)),
    maghrib: minutes(noon + hoursTo(-0.833), 3),
    isha: minutes(noon + hoursTo(-18)),
  };
}

const two = (number: number) => String(number).padStart(2, '0');
export const clock24 = (minutes: number) => `${two(Math.floor(minutes / 60))}:${two(minutes % 60)}`;
/**
 * The hours 0 and 12 both leave 0, which `|| 12` shows as 12: minute 0 is 12:00 AM and minute 721
 * is 12:01 PM.
 */
export const clock12 = (minutes: number) =>
  `${Math.floor(minutes / 60) % 12 || 12}:${two(minutes % 60)} ${minutes < 720 ? 'AM' : 'PM'}`;

/**
 * The key in `prayerMinutes`, the name to show and the image, whose spelling differs on purpose of
 * the lookup and must be kept. The order is that of the day; the ids and the search in
 * `prayersNow` rely on it.
 */
const names = [
  ['fajr', 'Fajr', 'Fazr'],
  ['dhuhr', 'Dhuhr', 'Duhr'],
  ['asr', 'Asr', 'Asar'],
  ['maghrib', 'Maghrib', 'Magrib'],
  ['isha', 'Isha', 'Isha'],
] as const;

const capital = places.Dhaka as [number, number];

/** The prayers of a day in the capital. */
export function prayersOf(day: number): PrayerWaqt[] {
  const times = prayerMinutes(day, capital);
  return names.map(([key, waqtName, image], index) => ({
    id: index + 1,
    image,
    waqtName,
    startTime: clock12(times[key]),
  }));
}

/** The prayer whose time it is, and the one after it. */
export function prayersNow() {
  const today = dayNumber();
  // Three days are needed for the edges: before Fajr the current prayer is yesterday's Isha, and
  // after Isha the next one is tomorrow's Fajr.
  const prayers = [today - 1, today, today + 1].flatMap((day) => {
    const times = prayerMinutes(day, capital);
    return names.map(([key, prayerName]) => ({
      prayerName,
      prayerTime: clock24(times[key]),
      at: instantOf(day, times[key]),
    }));
  });
  // At 03:00 this finds index 5, today's Fajr, and the slice takes indexes 4 and 5. Yesterday's
  // five prayers are over by then, so `next - 1` doesn't fall below 0. A prayer that begins at
  // this very moment counts as current.
  const next = prayers.findIndex(({ at }) => at > Date.now());
  const [currentPrayerTiming, nextPrayerTiming] = prayers
    .slice(next - 1, next + 1)
    .map(({ prayerName, prayerTime }) => ({ prayerName, prayerTime }));
  return { currentPrayerTiming, nextPrayerTiming };
}
