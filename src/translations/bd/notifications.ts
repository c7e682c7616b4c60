import type en from '../en/notifications';

export default {
  notifications: 'নোটিফিকেশন',
  unread: 'অপঠিত {data}',
  all: 'সকল ',
  my_insurance: 'আমার বীমা ',
  vitalis: 'Vitalis ',
  others: 'অন্যান্য ',
  no_notifications: 'কোনও নোটিফিকেশন নেই',
  no_notifications_content: 'আপনি কোনও বিজ্ঞপ্তি পাননি।',
  message: 'বার্তা',
  call_for_support: 'সমর্থনের জন্য আহ্বান',
  upgrade_membership_button: 'সদস্যপদ আপগ্রেড করুন',
  birthday_myOffer_button: 'Visit My Offer ',
  submit_interest_button: 'আপনার আগ্রহ সাবমিট করুন',
  interested_in: 'আগ্রহী',
  policy_details: 'পলিসি বিবরণ',
  policy: 'পলিসি',
  policy_number: 'পলিসি নম্বর',
  premium_membership: 'প্রিমিয়াম মেম্বারশিপ',
  NoPolicyAlert_text: 'No content available right now.\nPlease wait or try again later.',
} satisfies Record<keyof typeof en, string>;
