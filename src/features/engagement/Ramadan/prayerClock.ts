import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

/** Converts "HH:mm" to the 12-hour clock. Any other format is returned unchanged. */
export function prayerClock(time: string, pattern: 'h:mm a' | 'h:mm A') {
  const clock = dayjs(time, 'HH:mm');
  return clock.isValid() ? clock.format(pattern) : time;
}
