import type en from '../en/healthmart';

export default {
  title: 'হেলথ মার্ট',
  splash_content: 'Kestrel অ্যাপের মধ্যেই ওষুধ, স্বাস্থ্য পণ্য এবং ডায়াগনস্টিক সেবা কিনুন।',
  continue_button: 'চালিয়ে যান',
  quit_modal_title: 'আপনি হেলথ মার্ট ত্যাগ করেছেন',
  quit_modal_content: 'আপনার কার্টের সমস্ত আইটেম এবং আপনার\nপ্রবেশ করা তথ্য সংরক্ষণ করা হয়নি।',
  ok_button: 'ঠিক আছে',
  quit_modal_text: 'আপনার হেলথ মার্ট তথ্য এবং কার্ট\nআইটেমগুলি মুছে ফেলা হয়েছে',
} satisfies Record<keyof typeof en, string>;
