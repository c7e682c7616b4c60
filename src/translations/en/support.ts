export default {
  subTitle: 'Hello:username!\nWe are happy to help.',
  title_FAQ_Card: 'Frequently Asked Questions',
  description_FAQ_Card: 'Find the answers to the most common questions we get.',
  footer_FAQ_Card: 'View FAQ',
  label_orvanta_hotline: 'Orvanta Hotline (Toll-Free)',
  orvanta_hotline_description: 'Get general support from 9AM to 8PM, or policy and claim assistance 24/7.',
  orvanta_hotline_link: 'Call hotline',
  contactUs_title: 'Contact Us',
  contactUs_description: 'Message us your questions about Orvanta products, services, or features anytime.',
  contactUs_link: 'Send message',
  orvantatouchpoint_title: "Find the Closest Orvanta Zerodavoze's Customer Touch Point",
  select_location_label: 'Select location',
};
