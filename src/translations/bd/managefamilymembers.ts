import type en from '../en/managefamilymembers';

export default {
  manageFamilymembers_text: 'পরিবারের সদস্যদের বিবরণ',
  update_modal_title: 'আপনি কীভাবে আপনার পরিবারের সদস্যের ব্যক্তিগত বিবরণ আপডেট করতে চান?',
  remove_button: 'মুছে ফেলুন',
  change_button: 'পরিবর্তন',
  remove_family_details_toast: 'আপনার পরিবারের সদস্যের ব্যক্তিগত বিবরণ মুছে ফেলা হয়েছে।',
  addYourFamily_title: 'পরিবারের সদস্যদের Vitalis-এ যোগ করুন',
  addYourFamily_instruction: 'আপনার পরিবারকে অন্তর্ভুক্ত করুন যাতে তারাও Orvanta এর Vitalis সেবা উপভোগ করতে পারে৷',
  addFamily_btn: 'পরিবারের সদস্যদের  যোগ করুন',
  updatefamilydetails_Header: 'পরিবারের সদস্যের ব্যক্তিগত তথ্য আপডেট করুন',
  updatefamilydetails_firstname: 'নামের প্রথম অংশ',
  updatefamilydetails_lastname: 'নামের শেষ অংশ (ঐচ্ছিক)',
  updatefamilydetails_dob: 'জন্ম তারিখ',
  updatefamilydetails_relationship: 'সম্পর্ক',
  updatefamilydetails_gender: 'লিঙ্গ',
  updatefamilydetails_save: 'সেভ করুন',
  'updatefamilydetails_save&continue': 'সেভ করুন ও চালিয়ে যান',
  quit_modal_title: 'আপনি কি নিশ্চিত যে পরিবারের সদস্যের বিবরণ ত্যাগ করতে চান?',
  quit_modal_text: 'প্রোফাইলের বিবরণ সংরক্ষণ করা হবে না।',
  proceed_button: 'অগ্রসর',
} satisfies Record<keyof typeof en, string>;
