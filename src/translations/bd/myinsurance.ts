import type en from '../en/myinsurance';

export default {
  orvanta_solutions_header: 'Orvanta সমাধান / সলুশ্যন',
  heading: 'আমার বীমা',
  plans_n_riders: 'পরিকল্পনা ও রাইডার',
  be_a_policyholder: 'Orvanta পলিসি হোল্ডার হোন',
  shortcut_icon_1: 'আমার নীতি',
  shortcut_icon_2: 'প্রিমিয়াম\nপরিশোধ করুন',
  shortcut_icon_3: 'ইএফটি ডেবিট\nঅনুমোদন',
  shortcut_icon_4: 'ক্লেইম প্রক্রিয়া',
  orvanta_solutions_description:
    'একটি বীমা পোর্টফোলিও তৈরি করুন যা\nআপনার ভবিষ্যত সুরক্ষিত করার জন্য\nআপনার প্রয়োজনের সাথে মানানসই হয়।',
  discover_solutions_title: 'সমাধান/সলুশ্যন বের করুন',
  book_consultation_title: 'বিনামূল্যে পরামর্শ বুক করুন',
  book_consultation_description: 'আরও বিস্তৃত Vitalis বৈশিষ্ট্যগুলির জন্য\nআপনার সদস্যপদ আপগ্রেড করুন।',
  upgrade_membership_button: 'মেম্বারশিপ আপগ্রেড',
  policy_inquiry_title: 'পলিসি তদন্ত করুন',
  policy_inquiry_description:
    'আপনার যোগাযোগের নম্বর আমাদের সাথে\nশেয়ার করুন এবং আমরা আপনার প্রয়োজনীয়\nসহায়তা নিয়ে আমরা আপনার কাছে ফিরে আসব।',
  contact_us_button: 'আমাদের সাথে যোগাযোগ করুন',
} satisfies Record<keyof typeof en, string>;
