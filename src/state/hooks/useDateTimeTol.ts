import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

/** Full name, short name, initial. */
const months = [
  ['জানুয়ারি', 'জানু', 'জা'],
  ['ফেব্রুয়ারি', 'ফেব্রু', 'ফে'],
  ['মার্চ', 'মার্চ', 'মা'],
  ['এপ্রিল', 'এপ্রিল', 'এ'],
  ['মে', 'মে', 'মে'],
  ['জুন', 'জুন', 'জু'],
  ['জুলাই', 'জুলাই', 'জু'],
  ['আগস্ট', 'আগস্ট', 'আ'],
  ['সেপ্টেম্বর', 'সেপ্ট', 'সে'],
  ['অক্টোবর', 'অক্টো', 'অ'],
  ['নভেম্বর', 'নভে', 'ন'],
  ['ডিসেম্বর', 'ডিসে', 'ডি'],
] as const;

/** Sunday first. */
const weekdays = [
  ['রবিবার', 'রবি'],
  ['সোমবার', 'সোম'],
  ['মঙ্গলবার', 'মঙ্গল'],
  ['বুধবার', 'বুধ'],
  ['বৃহস্পতিবার', 'বৃহস্পতি'],
  ['শুক্রবার', 'শুক্র'],
  ['শনিবার', 'শনি'],
] as const;

const englishWeekdays = ['sun', 'mon', 'tue', 'wed', 'thu', 'fri', 'sat'];

/** The date library cannot read a weekday's name: any day of that name will do. */
function parsed(text: string, format: string) {
  if (!/^d{3,4}$/.test(format)) return dayjs(text, format);
  const weekday = englishWeekdays.indexOf(text.slice(0, 3).toLowerCase());
  return weekday < 0 ? dayjs(null) : dayjs('2024-09-01').add(weekday, 'day');
}

/**
 * A date with Bangla names and the digits 0 to 9, in one of the patterns below; "" for any other pattern and for a
 * text that is no date.
 */
export function dateInBangla(text: string, pattern: string, inputFormat = 'DD/MM/YYYY'): string {
  if (pattern === 'week') return text && `সপ্তাহ ${text.split(' ')[1] ?? ''}`.trim();
  const date = parsed(text, inputFormat);
  const month = months[date.month()];
  const weekday = weekdays[date.day()];
  if (!month || !weekday) return '';
  const [monthName, monthShort, monthInitial] = month;
  const [dayName, dayShort] = weekday;
  const day = date.format('DD');
  const year = date.format('YYYY');
  const texts: Record<string, string> = {
    ddd: dayShort,
    dddd: dayName,
    MM: monthInitial,
    MMMM: monthName,
    'MMMM YYYY': `${monthName} ${year}`,
    'MMMM, YYYY': `${monthName}, ${year}`,
    'DD MMM': `${day} ${monthShort}`,
    'DD MMMM': `${day} ${monthName}`,
    'DD MMM YYYY': `${day} ${monthShort} ${year}`,
    'DD MMMM, YYYY': `${day} ${monthName}, ${year}`,
    'dddd, DD MMM YYYY': `${dayName}, ${day} ${monthShort} ${year}`,
  };
  return Object.hasOwn(texts, pattern) ? (texts[pattern] ?? '') : '';
}

/** An alias, and no hook. Components call `dateInBangla`: the React Compiler skips them otherwise. */
export const useDateTimeTol = dateInBangla;
