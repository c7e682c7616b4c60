import type en from '../en/caloriecalculator';

export default {
  splash_page_title: 'Calorie Calculator',
  label_close: 'Close',
  select_profile_title: 'Select a profile for the Calorie calculator',
  exit_modal_header: 'Are you sure to quit family member details?',
  exit_modal_description: 'The profile details will not be saved.',
  quit_modal_button: 'Proceed',
  quit_modal_header: 'Are you sure to quit Calorie Calculator?',
  quit_modal_description: 'The information you entered will not be saved.',
  dob_field: 'Date of Birth',
  label_save_to_profile: 'Save to Profile',
  label_next: 'Next',
  label_dos: 'Dos',
} satisfies Record<keyof typeof en, string>;
