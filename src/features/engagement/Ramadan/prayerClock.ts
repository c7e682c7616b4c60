import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

/** "HH:mm" on the 12-hour clock. A time that is written otherwise stays as it is. */
export function prayerClock(time: string, pattern: 'h:mm a' | 'h:mm A') {
  const clock = dayjs(time, 'HH:mm');
  return clock.isValid() ? clock.format(pattern) : time;
}
