export default {
  title: 'Health Mart',
  splash_content: 'Shop for medicines, health products, and diagnostics within Kestrel.',
  continue_button: 'Continue',
  quit_modal_title: 'You have quit Health Mart',
  quit_modal_content: 'All items in your cart and the information you\nentered have not been saved.',
  ok_button: 'OK',
  quit_modal_text: 'Your Health Mart information and\ncart items have been cleared.',
};
