import { useLocalization } from '../state/LocalizationProvider';

/** What a screen reader says for controls that show only a picture. */
const en = {
  back: 'Back',
  clear: 'Clear',
  close: 'Close',
  done: 'Done',
  hideText: 'Hide text',
  moreInformation: 'More information',
  nextMonth: 'Next month',
  openCalendar: 'Open calendar',
  previousMonth: 'Previous month',
  search: 'Search',
  showText: 'Show text',
  verificationCode: 'Verification code',
};
const bd: typeof en = {
  back: 'পেছনে',
  clear: 'মুছুন',
  close: 'বন্ধ করুন',
  done: 'সম্পন্ন',
  hideText: 'লেখা লুকান',
  moreInformation: 'আরও তথ্য',
  nextMonth: 'পরের মাস',
  openCalendar: 'ক্যালেন্ডার খুলুন',
  previousMonth: 'আগের মাস',
  search: 'খুঁজুন',
  showText: 'লেখা দেখান',
  verificationCode: 'ভেরিফিকেশন কোড',
};

export const useWords = () => (useLocalization().language === 'bd' ? bd : en);
