export default {
  upgrade_title: 'Get All the benefits of\nVitalis Solution',
  upgrade_card_title_1: 'Upgrade membership',
  upgrade_card_description_1:
    'I’m already a Orvanta Policy holder so I want to upgrade my membership to get full access to all Vitalis features',
  upgrade_card_title_2: 'Be a Orvanta policy holder',
  upgrade_card_description_2:
    'I want full access to all Vitalis Features along with Financial/Insurance Protection. Connect me with a Financial Associate.',
  new_policy_title: 'Enter your new policy number',
  dob_title: 'Enter your date of birth',
  quit_modal_title: 'Are you sure to quit upgrading your membership?',
  quit_modal_description: 'The information you entered will not be saved.',
  quit_modal_button: 'Proceed',
  policy_number_field: 'Policy Number',
  next_button: 'Next',
  modal_title: 'Where can I find my policy number?',
  modal_content:
    'You may find your policy number in the printed or electronic official policy document from Orvanta.\n\nAlternatively, you may check your policy number with Customer Support.',
  modal_btn_text: 'Call Customer Support',
  label_close: 'Close',
  dob_field: 'Date of Birth',
  submit_button: 'Submit',
  policy_number_field_error: 'Please enter letters and numbers only, without spaces.',
  dob_field_error: 'Please enter a valid date of birth.',
  error_text_required: 'This field is required.',
  feedback_screen_title: 'Your upgrade request has been submitted',
  feedback_screen_description: 'Please allow us 24 hours to verify your upgrade request via email.',
  go_to_home_button: 'Go to Home',
  form_title: 'Please provide us your\npersonal details',
  first_name_field: 'First Name',
  last_name_field: 'Last Name (Optional)',
  location_field: 'Location',
  mobile_number_field: 'Mobile Number',
  email_field: 'Email (Optional)',
  footer_text_submit_1: 'By clicking "Submit", I agree to the ',
  footer_text_submit_2: 'Terms & Conditions',
  footer_text_submit_3: '.',
  footer_text_terms_n_condition: 'Terms & Conditions.',
  terms_n_condition_modal_header: 'Terms & Conditions',
  search_city_button: 'Search city',
  no_result_found_title: 'No matching results',
  no_result_found_subtitle: 'Please try a different keyword.',
  feedback_whatsapp_title: 'Thank you for submitting your information',
  feedback_whatsapp_subtitle: 'One of our representatives will contact with you shortly.',
  feedback_upload_title: 'We have already received your submission for today',
  feedback_upload_subtitle_1: 'A Orvanta representative will be in touch with you as soon as possible.',
  feedback_upload_subtitle_2: 'If we do not respond after 24 hours, please send us another request.',
  error_text_name: 'Please enter letters only(A-Z,a-z).',
  error_text_number: 'Please enter a valid mobile number.',
  error_text_email: 'Please enter a valid email address.',
  terms_n_condition_modal_content:
    'By submitting this form, you agree that Orvanta may contact you about its products, special offers and life insurance services. Orvanta may do so by phone call or e-mail, through its financial associates, by direct marketing, by automated technology, by interactive voice response (IVR) or by instant message.\n\nYou may also call us at 12345, from 9 AM to 6 PM, Sunday to Thursday, except government holidays.\n\nThis General Privacy Notice is issued by the Zerodavoze branch of Orvanta Life Insurance Limited.\n\nIt covers the Personal Information of our customers, of people who ask about our products and of everyone else who deals with us. By using our services, you agree to this notice.\n\nWe are committed to protecting your Personal Information.\n\nIn this notice, these terms have the following meanings:\n',
  orvanta_group: '“Orvanta Group”',
  orvanta_group_content:
    ' means Orvanta and all the companies of its group, with their branches, subsidiaries and affiliates.',
  personal_information: '“Personal Information”',
  personal_information_content:
    ' means any information that identifies you, such as your name, address, date of birth, contact details and policy number.',
  sensitive_information: '“Sensitive Personal Information”',
  sensitive_information_content:
    ' means Personal Information that needs special care, such as information about your health, medical history, finances and biometric data.\n',
  point_1_title: '1. What Personal Information We Collect and How\n',
  point_1_content_first:
    'We may collect your name and contact details, proof of your identity, and information about your employment, your finances and your height and weight. Where we need it, we also collect Sensitive Personal Information.\n\nWe may get this information from:',
  point_1_content_middle:
    'a.  your applications, claims and other forms;\nb.  your calls, e-mails and messages to us;\nc.  your use of our websites and apps;\nd.  our financial associates and agents;\ne.  your employer, if you are covered by a group policy;\nf.  doctors, hospitals and diagnostic centers;\ng.  our business partners and service providers;\nh.  public records and authorities.\n',
  point_1_content_last:
    'If you give us information about another person, you confirm that this person has agreed to it.\n\nIf you do not give us the information we ask for, we may not be able to offer you our products or services.\n\nWe also collect anonymous statistics on how our websites and apps are used. They do not identify you.\n',
  point_2_title: '2. How We Use Personal Information\n',
  point_2_content_first: 'If you are our customer, we may use your Personal Information to:\n',
  point_2_content_middle:
    'a.  process your applications and issue your policies;\nb.  manage your policies and collect premiums;\nc.  assess and pay claims;\nd.  answer your questions, requests and complaints;\ne.  confirm your identity and keep your account secure;\nf.  provide the health services of the app;\ng.  tell you about our products, services and offers;\nh.  improve our products, services and apps;\ni.  prevent and investigate fraud;\nj.  meet our legal and regulatory duties.\n',
  point_2_content_last:
    'We will ask for your consent before we use your Personal Information for any other purpose.\n\nIf you are not our customer, we use your Personal Information only to answer you and to tell you about our products and services.\n',
  point_3_title: '3. Disclosure of Personal Information\n',
  point_3_content_first: 'For these purposes, we may share your Personal Information with:',
  point_3_content_middle:
    'a.  companies of the Orvanta Group;\nb.  our financial associates and agents;\nc.  reinsurers and other insurers;\nd.  doctors, hospitals and diagnostic centers;\ne.  providers of health services, such as Zaynax Health;\nf.  banks and payment providers;\ng.  companies that provide technology, call center and other services to us;\nh.  our auditors, lawyers and other advisers;\ni.  your employer, if you are covered by a group policy.\n',
  point_3_content_last:
    'Some of them may be outside Zerodavoze. We take care that your Personal Information stays protected there too.\n\nWe do not share your Personal Information with anyone else, except:',
  point_3_content_middle_2:
    'a.  with your consent;\nb.  if a law, a court or an authority requires it;\nc.  to prevent or investigate fraud or another crime;\nd.  to protect our rights or the safety of others;\ne.  if our business, or part of it, is transferred to another company.\n',
  point_3_content_last_2: 'Everyone who receives your Personal Information from us must keep it confidential.\n',
  point_4_title: '4. Security of Personal Information\n',
  point_4_content_first:
    'We protect your Personal Information against loss, misuse and unauthorized access. Only people who need it for their work may use it.\n',
  point_5_title: '5. Retention of Personal Information\n',
  point_5_content_first:
    'We keep your Personal Information for as long as we need it for these purposes or as the law requires.\n',
  point_6_title: '6. Your Right to Access and Correct Personal Information\n',
  point_6_content_first:
    'To see or correct your Personal Information, please call 12345 from 9:00 AM to 8:00 PM, Sunday to Thursday, except government holidays, or +880 2 0000 0000 from abroad. You will find other ways to reach us at the URL ',
  point_6_content_first_3:
    '\n\nWe may refuse access where the law requires or permits it.\n\nPlease tell us when your details change, so that we can keep your Personal Information up to date.\n',
  point_7_title: '7. Changes to This Notice\n',
  point_7_content_first: 'We will post any change to this notice on our website (URL ',
  point_7_content_first_3: ') or announce it by other means, as local laws require.\n',
  point_8_title: '8. Questions and Complaints\n',
  point_8_content_first:
    'If you have a question or a complaint about this notice or your Personal Information, please contact:',
  customer_care_title: 'Customer Care',
  customer_care_content:
    'Toll-free number: 0800 000 0000 (9:00 AM to 8:00 PM, Sunday to Thursday, except government holidays)\n\nOrvanta House, 1 Orvanta Avenue, Dhaka 1000, Zerodavoze',
};
