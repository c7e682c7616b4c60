export default {
  label_change: 'Change',
  label_remove: 'Remove',
  update_photo_modal_text: 'How would you like to update your profile photo?',
  label_take_photo: 'Take Photo',
  label_upload_photo: 'Upload Photo',
  label_go_to_settings: 'Go to Settings',
  label_noaccess_camera: 'Unable to access camera',
  label_noaccess_photo_lib: 'Unable to access photo library',
  camera_quit_popup_title: 'Are you sure to quit updating your profile photo?',
  camera_quit_popup_details: 'Your profile photo will not be saved.',
  label_proceed: 'Proceed',
};
