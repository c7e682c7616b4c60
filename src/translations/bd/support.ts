import type en from '../en/support';

export default {
  subTitle: 'হ্যালো:username!\nসাহায্য করতে পেরে আমরা আনন্দিত।',
  title_FAQ_Card: 'বহুল জিজ্ঞাসিত প্রশ্নসমূহ',
  description_FAQ_Card: 'বহুল জিজ্ঞাসিত প্রশ্নসমূহের উত্তর খুঁজুন।',
  footer_FAQ_Card: 'দেখুন',
  label_orvanta_hotline: 'Orvanta হটলাইন (টোল-ফ্রি)',
  orvanta_hotline_description: 'সকাল ৯ টা - রাত ৮ টা যেকোন প্রয়োজন অথবা ২৪/৭ পলিসি ও ক্লেইম বিষয়ে সাহায্যের জন্য যোগাযোগ করুন।',
  orvanta_hotline_link: 'হটলাইনে কল করুন',
  contactUs_title: 'যোগাযোগ করুন',
  contactUs_description: 'Orvanta-এর পণ্য, সেবা, বা বৈশিষ্ট্য সম্পর্কে আপনার প্রশ্নগুলো যেকোন সময় আমাদেরকে মেসেজ করুন।',
  contactUs_link: 'মেসেজ পাঠান',
  orvantatouchpoint_title: 'নিকটবর্তী Orvanta বাংলাদেশের কাস্টমার টাচ পয়েন্ট খুঁজুন',
  select_location_label: 'স্থান নির্বাচন করুন',
} satisfies Record<keyof typeof en, string>;
