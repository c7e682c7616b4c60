/** A paragraph or a list. Double asterisks mark bold text. */
export type PrivacySection = { heading: string; body: (string | string[])[] };

/** The second market's privacy statement, except its last section, which has links. English only. */
export const secondMarketPrivacy: PrivacySection[] = [
  {
    heading: 'Overview',
    body: [
      'This statement explains how we collect, use, share and protect your personal data when you use our app, our websites and our services.',
      'In this statement, the following words have these meanings:',
      [
        '**“Orvanta”** means the Nepal branch of the Orvanta Group, which is also called “we” and “us”.',
        '**“Personal Information”** means any information that identifies you, such as your name, address, date of birth, contact details and policy number. It is also called “personal data”.',
        '**“Sensitive Personal Information”** means Personal Information that needs special care, such as information about your health, your finances and biometric data.',
      ],
      'By using the app, you agree to this statement.',
    ],
  },
  {
    heading: 'The Purposes of Collecting, Using, Transferring, Disclosing and Retaining Your Personal Data',
    body: [
      'We need your personal data to offer you insurance and the services of the app.',
      'You decide which data you give us. Without the data that we ask for, we may not be able to provide a product or service.',
      'We use, share and keep your personal data only for the purposes in this statement, for purposes that you agree to, or as the law requires.',
      'If you give us data about another person, please make sure that this person agrees.',
    ],
  },
  {
    heading: 'How we obtain your Personal Data',
    body: [
      'Most of your personal data comes from you.',
      'We may obtain it from these sources:',
      [
        'your applications, claims and other forms;',
        'your calls, emails and messages to us;',
        'your use of our app and websites;',
        'our agents and other representatives;',
        'your employer, if a group policy covers you;',
        'doctors, hospitals and laboratories;',
        'our business partners and service providers;',
        'public records and authorities.',
      ],
      'The app and our websites also record technical data, such as the type of your device and the pages that you open.',
      'We collect Sensitive Personal Information only when we need it for a product or service.',
    ],
  },
  {
    heading: 'Use of your Personal Data',
    body: [
      'We use the personal data of everyone who uses the app to:',
      [
        'create and manage your account;',
        'confirm your identity;',
        'provide the health tools and services of the app;',
        'send you reminders that you have set;',
        'answer your questions and requests;',
        'keep the app secure;',
        'find and correct errors in the app;',
        'improve the app and develop new services.',
      ],
      'We may also use aggregated data, which does not identify you. If you are our customer, we further use your data to:',
      [
        'assess your application for insurance;',
        'calculate your premium;',
        'issue and renew your policy;',
        'collect your premiums;',
        'send you receipts and certificates;',
        'manage changes to your policy;',
        'pay policy loans and withdrawals;',
        'assess and pay claims;',
        'pay benefits to your beneficiaries;',
        'arrange reinsurance;',
        'arrange medical examinations;',
        'provide the benefits of your membership;',
        'tell you about your policy and your account;',
        'tell you about products and offers, if you agree;',
        'ask for your opinion about our services;',
        'handle complaints;',
        'train our staff and check the quality of our service;',
        'prepare statistics and reports;',
        'prevent and investigate fraud and other crimes;',
        'audit our business;',
        'establish, exercise or defend legal claims;',
        'meet the requirements of laws, courts and authorities.',
      ],
      'We will ask for your consent before we use your personal data for any other purpose.',
    ],
  },
  {
    heading: 'Disclosure of Your Personal Data',
    body: [
      'For these purposes, we may disclose your personal data to:',
      [
        'other companies of the Orvanta Group;',
        'our agents and other representatives;',
        'reinsurers;',
        'other insurers that are involved in a claim;',
        'associations of insurers;',
        'your employer, if a group policy covers you;',
        'your beneficiaries and legal representatives;',
        'doctors, hospitals and laboratories;',
        'providers of the health services in the app;',
        'banks and payment providers;',
        'companies that run our technology;',
        'call centers and mailing services;',
        'companies that store our records;',
        'auditors, lawyers and other advisers;',
        'claims investigators;',
        'courts, regulators and other authorities;',
        'a company that takes over our business or part of it.',
      ],
    ],
  },
  {
    heading: 'Your Personal Data may be Transferred to a Place Outside Nepal',
    body: [
      'We take care that your personal data stays protected there as well. We may transfer it abroad when:',
      [
        'another company of the Orvanta Group or a service provider works for us there;',
        'you receive a service there, such as a medical treatment;',
        'a law or an authority requires it.',
      ],
    ],
  },
  {
    heading: 'Retention of your Personal Data',
    body: [
      'We keep your personal data for as long as we need it for the purposes in this statement or as the law requires.',
      'To keep no more than we need, we:',
      [
        'set a retention period for each kind of record;',
        'review our records regularly;',
        'delete electronic records that we no longer need;',
        'shred paper records that we no longer need;',
        'require our service providers to do the same.',
      ],
    ],
  },
  {
    heading: 'Security of Your Personal Data',
    body: [
      'We protect your personal data against loss, misuse and unauthorized access. Only people who need it for their work may use it. Please keep your password and your one-time passwords secret.',
    ],
  },
  {
    heading:
      'Your Choice About the Disclosure of Your Personal Data and Its Use for Marketing Our Products and Services',
    body: [
      'We use your personal data for marketing, and disclose it for this purpose, only if you agree.',
      'Please note:',
      [
        'You can withdraw your consent at any time, free of charge.',
        'Without it, you still receive messages about your policy and your account.',
        'To withdraw it, please write to our Data Privacy Officer.',
      ],
    ],
  },
  {
    heading: 'Outsourcing Arrangements',
    body: [
      'Some companies process personal data on our behalf. They may use it only for the work that we give them, and they must protect it as we do.',
    ],
  },
  {
    heading: 'Foreign Tax Reporting Obligations',
    body: [
      'If you are liable to tax in another country, the law may require us to report information about you and your policy to tax authorities. We may ask you for the details that we need for this.',
    ],
  },
  {
    heading:
      'Additional Information About the App and Your Device: Access to Your Location, Built-in Camera and Your Photo Folders',
    body: [
      'With your permission, the app uses the location of your device to show hospitals and other places near you. You can withdraw this permission in the settings of your device.',
      '• Built in camera and folders',
      'With your permission, the app uses the camera and the photo folders of your device, so that you can add a profile photo or send us documents. It opens only the photos and files that you choose.',
    ],
  },
  {
    heading: 'Revisions to the Privacy Policy Statement',
    body: ['We may revise this statement from time to time. The current version is always available in the app.'],
  },
];

export const accessRights = {
  heading: 'Your Rights to Access and Correct Personal Data',
  request: 'To see or correct your personal data, please write to:',
  addressee: 'Orvanta Nepal, c/o Data Privacy Officer',
  address: 'Orvanta House, Kathmandu, Nepal',
  /** The carrier of the toll-free number. */
  carrier: 'Himal Telecom',
  notes: [
    'In a request for a correction, please state your name, your policy number, the data that is wrong and the correct data.',
    'The law may allow or require us to withhold access. In that case, we will tell you the reason.',
    'Please tell us when your details change, so that we can keep your personal data up to date.',
    'If you have questions about this statement or no longer wish to receive direct marketing, please write to the Data Privacy Officer at the address above.',
  ],
};
