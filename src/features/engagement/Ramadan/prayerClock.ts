import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

/** "HH:mm" on the 12-hour clock. */
export const prayerClock = (time: string, pattern: 'h:mm a' | 'h:mm A') => dayjs(time, 'HH:mm').format(pattern);
