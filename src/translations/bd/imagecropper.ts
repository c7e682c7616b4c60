import type en from '../en/imagecropper';

export default {
  label_change: 'পরিবর্তন করুন',
  label_remove: 'মুছে ফেলুন',
  update_photo_modal_text: 'আপনি কিভাবে আপনার প্রোফাইল ফটো আপডেট করতে চান?',
  label_take_photo: 'ছবি তুলুন',
  label_upload_photo: 'ছবি আপলোড করুন',
  label_go_to_settings: 'সেটিংস এ যান',
  label_noaccess_camera: 'ক্যামেরায় অ্যাক্সেস করা যাচ্ছে না',
  label_noaccess_photo_lib: 'ফটো লাইব্রেরি অ্যাক্সেস করা যাচ্ছে না',
  camera_quit_popup_title: 'আপনি কি আপনার প্রোফাইল ফটো আপডেট বাতিল করতে চান?',
  camera_quit_popup_details: 'আপনার প্রোফাইলে ছবি সংরক্ষিত হবে না।',
  label_proceed: 'এগিয়ে যান',
} satisfies Record<keyof typeof en, string>;
