import type en from '../en/prelogin';

export default {
  aboutUs: 'আমাদের সম্পর্কে',
  diabetes_management_title: 'ডায়াবেটিস ম্যানেজমেন্ট প্রোগ্রাম',
} satisfies Record<keyof typeof en, string>;
