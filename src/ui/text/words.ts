import { useOwnTexts } from '@/state/hooks/useOwnTexts';

/** The accessibility label of controls that show only an icon. */
const en = {
  back: 'Back',
  cancel: 'Cancel',
  clear: 'Clear',
  close: 'Close',
  dialog: 'Dialog',
  done: 'Done',
  hideText: 'Hide text',
  moreInformation: 'More information',
  myProfile: 'My profile',
  nextMonth: 'Next month',
  notifications: 'Notifications',
  openCalendar: 'Open calendar',
  previousMonth: 'Previous month',
  remove: 'Remove',
  search: 'Search',
  showText: 'Show text',
  unreadNotifications: 'Notifications, some unread',
  verificationCode: 'Verification code',
};
const bd: typeof en = {
  back: 'পেছনে',
  cancel: 'বাতিল',
  clear: 'মুছুন',
  close: 'বন্ধ করুন',
  dialog: 'ডায়ালগ',
  done: 'সম্পন্ন',
  hideText: 'লেখা লুকান',
  moreInformation: 'আরও তথ্য',
  myProfile: 'আমার প্রোফাইল',
  nextMonth: 'পরের মাস',
  notifications: 'বিজ্ঞপ্তি',
  openCalendar: 'ক্যালেন্ডার খুলুন',
  previousMonth: 'আগের মাস',
  remove: 'সরান',
  search: 'খুঁজুন',
  showText: 'লেখা দেখান',
  unreadNotifications: 'বিজ্ঞপ্তি, কিছু পড়া হয়নি',
  verificationCode: 'ভেরিফিকেশন কোড',
};

export const useWords = () => useOwnTexts({ en, bd });
