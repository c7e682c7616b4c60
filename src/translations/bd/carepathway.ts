import type en from '../en/carepathway';

export default {
  heading: 'Vitalis',
  title: ' ৫টি যত্নের পথ',
  upgrade_membership_button: 'সদস্যপদ আপগ্রেড করুন',
  tier_n_services_title: 'স্তর / উপলব্ধ পরিষেবা',
  basic: ' প্রাথমিক',
  standard: 'স্ট্যান্ডার্ড',
  premium: 'প্রিমিয়াম',
  current_tier: 'বর্তমান স্তর',
  view_details: 'বিস্তারিত দেখুন',
} satisfies Record<keyof typeof en, string>;
