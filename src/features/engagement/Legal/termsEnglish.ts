import { config } from '@/config';
import type { Block, Item, TermsPart } from './termsTypes';

const provider = (service: string) =>
  `${service} is provided by Zaynax Health (“Zaynax”). By using it, you accept these terms.`;
const primaryAdvice = 'It gives primary medical advice for conditions that are not emergencies.';
const emergencies = (service: string) =>
  `Do not use or rely on ${service} in an emergency or for a serious condition. Go to the nearest hospital at once.`;
const noSubstitute = 'The advice does not replace any other examination, diagnosis or treatment.';
const unsuitable = (service: string) =>
  `${service} does not suit every case. Please see a doctor in person if you need an examination or specialized care.`;

const logIn = (service: string) => `You must log in to Kestrel to use ${service}.`;
const internet = 'You need an internet connection.';
const fastInternet = 'You need a high-speed internet connection.';
const mobileData = 'Your mobile network operator may charge you for the data you use.';
const fees = 'Fees and charges may be revised at any time.';
const fifteenMinutes = 'A session lasts 15 minutes at most.';
const conduct = 'A doctor may end the session if your conduct or language is unacceptable.';

const available = 'Sessions are attended by the doctors who are available.';
const degree = 'All doctors hold an MBBS degree and a BMDC license.';
const credentials = 'Zaynax verifies the professional credentials of its doctors.';

const privacy = [
  'You give personal, sensitive and medical information so that a doctor can advise you. With your explicit consent, Zaynax collects and records it and shares it with third parties, including Orvanta.',
  'Zaynax may use this information, aggregated or anonymized, to improve the service.',
  'You agree that Zaynax may contact you about the service.',
  'Your information is protected under the information security and privacy policy of Zaynax.',
];
const liability =
  'The doctors are not employees of Zaynax. Zaynax only connects you with a doctor. You act on the advice at your own risk, and the liability of Zaynax is limited to refunding the fee that you paid.';

type Consultation = { about: Block[]; use: string[]; doctors: string[]; legal: Block[]; after?: string };

const consultation = (service: string, { about, use, doctors, legal, after }: Consultation): Item => ({
  heading: service,
  content: [
    { section: `About ${service}.`, content: about },
    { section: `Log in & Use of ${service}.`, content: [{ numbers: use }] },
    { section: `Doctors of ${service}.`, content: [{ numbers: doctors }] },
    { section: 'Privacy & Legal.', content: legal },
    ...(after ? [after] : []),
  ],
});

export const termsEnglish: TermsPart[] = [
  {
    header: 'User Terms and Conditions',
    items: [
      {
        heading: 'What is Kestrel?',
        content: [
          'Kestrel is the mobile app of Orvanta. It serves the owners of individual and corporate policies in Zerodavoze, and people who are not customers. Customers can view their policies, pay premiums and submit requests. Kestrel also offers value-added health services: health tools, discounts with the Life Card, Health Mart, and online consultations with doctors by chat, voice or video from Zaynax Health and other providers. Some services are free and others are paid. Orvanta may close the registration at any time. When you delete your account, the app’s data about you is removed, except data about prospective customers that you gave us.',
        ],
      },
      {
        heading: 'Is Kestrel a new product or insurance plan?',
        content: [
          'No. Kestrel is neither a product nor an insurance plan. It is an app for policy and health services.',
        ],
      },
      {
        heading: 'What do I need to download Kestrel and use its services?',
        content: [
          'You need an Android smartphone with a stable internet connection. Kestrel is available in the app store. The policy services are also available in a web version.',
        ],
      },
      {
        heading: 'Which terms apply?',
        content: [
          'Your registration is subject to your acceptance of these terms. The terms and the services may change without notice. We post revised terms in the app.',
        ],
      },
      {
        heading: 'Who is eligible?',
        content: [
          {
            bullets: [
              'Anyone may register and use the value-added features. The policy services are for customers of Orvanta.',
              'Basic plan: people without a policy, and employees covered by the group policy of their employer.',
              'Standard plan: owners of an individual policy that does not qualify for the Premium plan, such as the Secure Savings Plan, the Child Education Plan or the Takaful Savings Plan with any face amount, or the Hospital Care Plan with a face amount below BDT 500,000.',
              'Premium plan: owners of the Hospital Care Plan, the Critical Illness Plan, the Retirement Savings Plan or the Life Growth Plan (Gold) with a face amount of at least BDT 500,000, of the Life Growth Plan (Platinum) with at least BDT 420,000, or of the Family Protection Plan with at least BDT 5,000.',
            ],
          },
        ],
      },
      {
        heading: 'My employer’s group policy covers me. May I use the services?',
        content: [
          'Yes, on the Basic plan. Whether you can use the other plans depends on the group policy of your employer.',
        ],
      },
      {
        heading: 'How do I register?',
        content: ['Download Kestrel from the app store, open it and follow the instructions.'],
      },
      {
        heading: 'What do I need to register?',
        content: [
          'If you are not a customer:',
          { bullets: ['Name', 'Phone number', 'Email address', 'Date of birth'] },
          'If you own an individual policy:',
          {
            bullets: [
              'Policy number',
              'A valid phone number that is registered in the policy, to receive the one-time password',
              'Email address',
              'Date of birth',
            ],
          },
          'If you are covered by a corporate policy:',
          { bullets: ['Name', 'Policy number', 'Employee ID', 'Phone number', 'Email address', 'Date of birth'] },
        ],
      },
    ],
  },
  {
    header: 'Service Terms and Conditions by Zaynax Health',
    items: [
      {
        heading: 'Who provides the doctor chat, the doctor video call and the symptom checker?',
        content: [
          'Zaynax Health provides these services. Your access to them is subject to your acceptance of the terms below.',
          'Orvanta is not responsible for these services. Any legal liability that arises from them lies with Zaynax Health.',
        ],
      },
      consultation('Doctor Chat', {
        about: [
          {
            numbers: [
              provider('Doctor Chat'),
              primaryAdvice,
              emergencies('Doctor Chat'),
              noSubstitute,
              unsuitable('Doctor Chat'),
            ],
          },
        ],
        use: [logIn('Doctor Chat'), internet, mobileData, fees, conduct],
        doctors: [available, degree, credentials],
        legal: [{ numbers: [...privacy, liability] }],
      }),
      consultation('Doctor Call', {
        about: [
          { heading: provider('Doctor Call') },
          { numbers: [primaryAdvice, emergencies('Doctor Call'), noSubstitute, unsuitable('Doctor Call')] },
        ],
        use: [logIn('Doctor Call'), `Dial ${config.DOCTOR_HOTLINE} from your mobile phone.`, fees, conduct],
        doctors: [available, degree, credentials],
        legal: [{ numbers: [...privacy, liability] }],
      }),
      consultation('Doctor Video Call', {
        about: [
          {
            numbers: [
              provider('Doctor Video Call'),
              primaryAdvice,
              emergencies('Doctor Video Call'),
              noSubstitute,
              unsuitable('Doctor Video Call'),
            ],
          },
        ],
        use: [logIn('Doctor Video Call'), fastInternet, mobileData, fees, fifteenMinutes, conduct],
        doctors: [available, degree, credentials],
        legal: [{ numbers: privacy }],
        after: liability,
      }),
      consultation('Specialist Consultation', {
        about: [
          {
            numbers: [
              provider('Specialist Consultation'),
              'It gives specialist medical advice for conditions that are not emergencies.',
              noSubstitute,
              'Specialist Consultation does not suit every case. Please see a specialist in person if you need an examination.',
            ],
          },
        ],
        use: [logIn('Specialist Consultation'), fastInternet, mobileData, fees, fifteenMinutes, conduct],
        doctors: [available, credentials],
        legal: [{ numbers: privacy }, liability],
      }),
      {
        heading: 'Lifecard',
        content: [
          {
            emphasis:
              'Orvanta is not liable if a medical partner, such as a hospital or a diagnostic center, refuses a promised discount or benefit.\nYou are eligible for the Life Card if you own one of these policies:',
          },
          {
            letter: 'A',
            content: [
              'An ordinary life policy that meets one of these criteria:',
              {
                numbers: [
                  'a coverage of at least BDT 100,000;',
                  'a coverage of at least BDT 50,000 with the riders Hospital Coverage and Critical Illness Coverage.',
                ],
              },
            ],
          },
          {
            letter: 'B',
            content: [
              'A universal life policy: the Flexible Savings Plan, takaful or non-takaful, with an annual premium of at least BDT 12,000.',
            ],
          },
          { letter: 'C', content: ['The Critical Illness Plan with a coverage of at least BDT 100,000.'] },
        ],
      },
      {
        heading: 'Health Mart',
        content: [
          {
            numbers: [
              'Health Mart offers medicines, health and wellness products and diagnostic tests from Zaynax and other providers, such as Arogga, MedEasy and LifePlus.',
              'The products come from outside providers.',
              'The providers are responsible for the delivery. Zaynax only connects you with them and endorses none of them. You order at your own risk.',
              'Zaynax neither controls nor guarantees the availability, quality, delivery or description of the products.',
              'Please send your complaints directly to the provider.',
              'As far as the law permits, Zaynax is not liable for any loss or damage that arises from your order.',
              'Health Mart is not for medical emergencies.',
            ],
          },
        ],
      },
    ],
  },
];
