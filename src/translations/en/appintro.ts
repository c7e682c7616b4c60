export default {
  welcome_title: 'Welcome to Vitalis',
  welcome_content: 'Your daily health partner',
  choose_language: 'Please choose your preferred language:',
  continue_button: 'Continue',
  consult_doctor_title: 'Virtually consult doctors and specialists',
  consult_doctor_content: 'Conveniently connect with doctors and specialists at your preferred place and time.',
  health_risk_title: 'Understand and manage your health risks',
  health_risk_content: 'Make use of different health tools to assess, monitor, and mitigate your health risks.',
  medication_title: 'Enjoy Health Mart for your medications and healthcare needs',
  medication_content: 'Get medications and healthcare products delivered to you from our in-app Health Mart.',
  sticky_note: 'Please select "Register" if you do not have a\nOrvanta policy or account yet',
  register_button: 'Register',
  login_button: 'Login',
  declaration_n_disclamer_button: 'Declaration & Disclaimer',
  accept_n_continue_button: 'Accept and Continue',
  disclamer_para:
    'The Orvanta Vitalis app gives customers of Orvanta and others digital access to value-added health services, such as consultations with primary care doctors.\n\nThese services come from service providers, including Zaynax Health.\n\nBy signing up, you give your explicit consent to Orvanta and its representatives to collect, store, process, use and share your Personal Information.\n\nYour Personal Information is safeguarded under Orvanta’s information security and privacy policy.\n\nThis General Privacy Notice is issued by the Zerodavoze branch of Orvanta Life Insurance Limited.\n\nIt explains what Personal Information we collect and about whom. By using our websites, products or services, you agree to this notice.\n\nWe use your Personal Information only for the purposes stated here, for purposes to which you have agreed, or as the laws of Zerodavoze permit.\n\nIn this notice, these terms have the following meanings:\n',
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
  logged_out_toast_msg: 'You have logged out.',
};
