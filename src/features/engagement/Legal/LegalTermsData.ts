type Section = { title: string; content: string };
type Note = {
  title: string;
  content: string | string[] | { subSection: string; children: string[]; type: 'unordered' }[];
  display?: 'unordered';
  type?: 'flat' | 'nested';
};
type RegionTerms = { np: Section[] } | { bd: { section: string; notes: Note[] }[] };

const list = (subSection: string, ...children: string[]) => ({ subSection, children, type: 'unordered' as const });

/** The terms by region, in English. The home market's page shows its own full document in place of its entry here. */
export const LegalTermsData: RegionTerms[] = [
  {
    np: [
      {
        title: 'Conditions of Use',
        content:
          'By using this app, you accept these terms of use. We may revise them at any time, so please read them from time to time.',
      },
      {
        title: 'Disclaimer',
        content:
          'The materials in this app are provided as they are. We give no warranty, express or implied, that they are complete, correct or fit for a particular purpose, or that the app works without interruption or errors.',
      },
      {
        title: 'Limitation of Liability',
        content:
          'As far as the law permits, Orvanta is not liable for any damage that arises from using the app or from not being able to use it.\n\nIn any case, our liability is limited to the amount that you paid for using the app.\n\nWe may change or end any feature of the app at any time.',
      },
      {
        title: 'Health Practitioner Services',
        content:
          'Some services in the app are given by independent health practitioners. They are not employees of Orvanta and are responsible for their own advice and treatment.',
      },
      {
        title: 'General Health and Wellbeing Information',
        content:
          'The health information in the app is general and is not medical advice. Please ask a doctor before you act on it, and never put off seeing a doctor because of it.',
      },
      {
        title: 'Restrictions On Use of Materials',
        content:
          'You may not copy, change, publish or redistribute any material of the app without our written consent. You may download material for your personal, non-commercial use only.',
      },
      {
        title: 'Jurisdictional Issues',
        content:
          'The products and services in the app are not available in every place.\n\nNothing in the app is an offer to anyone in a place where such an offer would be unlawful.',
      },
      {
        title: 'Ownership of Information',
        content:
          'What you send us through the app, other than personal data, is not confidential and becomes the property of Orvanta. Our privacy statement protects your personal data.',
      },
      {
        title: 'Trademarks and Copyrights',
        content:
          'The trademarks, logos and service marks in the app belong to Orvanta or to their respective owners.\n\nThe texts and images in the app are protected by copyright. You may not use them without our written consent.',
      },
      {
        title: 'Software Licenses',
        content:
          'Software from this app is subject to export control laws. You may not download or export it where these laws forbid it.',
      },
      {
        title: 'Changes to Our Terms of Use',
        content: 'We post every change to these terms in the app. It applies from the day on which it is posted.',
      },
    ],
  },
  {
    bd: [
      {
        section: 'User Terms & Conditions',
        notes: [
          { title: 'What is Kestrel?', content: 'The app of Orvanta for policy and health services.' },
          { title: 'Is it a new insurance product?', content: 'No.' },
          { title: 'What do I need to install it?', content: 'A smartphone with an internet connection.' },
          { title: 'Which terms apply?', content: 'Those that you accept when you register, as revised in the app.' },
          {
            title: 'Who may join which plan?',
            content: [
              'Basic: everyone.',
              'Standard: owners of an individual policy.',
              'Premium: owners of a policy with a higher face amount.',
            ],
            display: 'unordered',
            type: 'flat',
          },
          { title: 'Does it serve employees under a group policy?', content: 'Yes, on the Basic plan.' },
          { title: 'How do I sign up?', content: 'Download the app and follow the instructions.' },
          {
            title: 'What does sign-up ask for?',
            content: [
              list('Without a policy', 'Name', 'Phone number', 'Email address', 'Date of birth'),
              list('Individual policy', 'Name', 'Phone number', 'Email address', 'Date of birth', 'Policy number'),
              list(
                'Corporate policy',
                'Name',
                'Phone number',
                'Email address',
                'Date of birth',
                'Policy number',
                'Employee ID',
              ),
            ],
            type: 'nested',
          },
        ],
      },
      { section: 'Service Terms and Conditions by Zaynax Health', notes: [] },
    ],
  },
];
