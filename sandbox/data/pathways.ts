/*
 * Builds the bilingual description of the Vitalis care pathways: an introduction that names the
 * four pathways, then one entry for each with its text, image and three membership tiers. Services
 * are written as short pairs of English and Bangla text, and `tiers` passes each list through
 * `listed` to turn the pairs into objects. The whole result is built once, when the module loads,
 * so every importer shares the same object. Whether a service gets a url depends on the identity
 * of its pair, not on its text.
 */
import type { CarePathway, CarePathways, PathwayService } from '@/services/requests/carePathways';

/**
 * Without this annotation a pair would be inferred as `string[]`, and the order of the two
 * languages would no longer be part of the type.
 */
type Service = [name: string, nameInBd: string];

const doctors: Service = [
  'Free Doctor Consultation via chat, call and video call',
  'চ্যাট, কল ও ভিডিও কলে বিনামূল্যে ডাক্তারের পরামর্শ',
];
const specialists: Service = [
  'Specialist Consultation via appointment booking',
  'অ্যাপয়েন্টমেন্ট নিয়ে বিশেষজ্ঞ ডাক্তারের পরামর্শ',
];
const lifeCard: Service = ['Life Card', 'লাইফ কার্ড'];
/** These open the feature. */
const links = [doctors, specialists, lifeCard];

/**
 * `includes` compares by reference, so a service gets the url only if the list holds the very
 * constant that stands in `links`. A fresh pair with the same words as `lifeCard` would come out
 * with `url: undefined`. The input arrays are only read, which lets several tiers share one.
 */
const listed = (services: Service[]): PathwayService[] =>
  services.map((service) => {
    const [name, nameInBd] = service;
    return { name, nameInBd, url: links.includes(service) ? 'vitalis' : undefined };
  });

/** The higher tiers list a link to their plans too. */
const viewDetails: Service = ['View Details', 'বিস্তারিত দেখুন'];

/**
 * Tiers don't inherit from each other: each argument must be the full list for its level, so a
 * service added to Basic has to be added to the higher ones too. `viewDetails` is appended here
 * and must not be passed in, or it would show twice.
 */
const tiers = (basic: Service[], standard: Service[], premium: Service[]): CarePathway['tier'] => [
  { name: 'Basic', services: listed(basic) },
  { name: 'Standard', services: listed([...standard, viewDetails]) },
  { name: 'Premium', services: listed([...premium, viewDetails]) },
];

/**
 * Spread into the higher tiers of the prevention pathway, so an entry added here appears in all
 * three.
 */
const assessments: Service[] = [
  ['Daily health assessment', 'দৈনিক স্বাস্থ্য অ্যাসেসমেন্ট'],
  ['Cardiac and diabetes risk assessments', 'হৃদরোগ ও ডায়াবেটিসের ঝুঁকি যাচাই'],
  ['BMI and calorie calculators', 'বিএমআই ও ক্যালরি ক্যালকুলেটর'],
];
const checkUps: Service = ['Discounts on health check-ups at partner hospitals', 'পার্টনার হাসপাতালে স্বাস্থ্য পরীক্ষায় ছাড়'];
const trackers: Service[] = [
  ['Blood sugar tracker', 'ব্লাড সুগার ট্র্যাকার'],
  ['Medicine and water reminders', 'ঔষধ ও পানি পানের রিমাইন্ডার'],
];
const healthMart: Service = ['Medicines and tests at home from Health Mart', 'হেল্থ মার্ট থেকে ঘরে বসে ঔষধ ও পরীক্ষা'];
const offers: Service = ['Offers of our partners', 'পার্টনারদের অফার'];
const hospital: Service = ['Insurance cover for days in hospital', 'হাসপাতালে থাকার দিনগুলোর জন্য বীমা কভারেজ'];

/**
 * Kept apart from `pathways` because each pair is used twice: in the list of the introduction and
 * as the heading of its own entry. The order of the keys is the order of that list.
 */
const titles = {
  prevention: { title: 'Prevention & Early Diagnosis', titleInBd: 'প্রতিরোধ ও দ্রুত রোগ নির্ণয়' },
  access: { title: 'Access to Treatments', titleInBd: 'চিকিৎসার সুযোগ' },
  ongoing: { title: 'Ongoing Care', titleInBd: 'চলমান যত্ন' },
  financial: { title: 'Financial Support', titleInBd: 'আর্থিক সহায়তা' },
};

/**
 * The introduction has no tiers, only names taken from `titles`. As an example of the tiers, the
 * premium one of `AccessToTreatments` ends up with four services: `healthMart` without a url,
 * `specialists` and `doctors` with one, and the appended details entry last.
 */
export const pathways: CarePathways = {
  about: {
    title: 'What is Vitalis?',
    titleInBd: 'Vitalis কী?',
    summary:
      'One programme for your whole health. Vitalis is at your side before you fall ill, when you need a doctor and while you recover. The higher your membership, the more of it is yours. Choose a pathway to see what it holds for you.',
    summaryInBd:
      'আপনার পুরো স্বাস্থ্যের জন্য একটি প্রোগ্রাম। অসুস্থ হওয়ার আগে, ডাক্তারের প্রয়োজনে এবং সেরে ওঠার সময় Vitalis আপনার পাশে থাকে। আপনার মেম্বারশিপ যত উঁচু, সুবিধা তত বেশি। কোন পথে আপনার জন্য কী আছে, তা দেখতে একটি বেছে নিন।',
    image: 'AllVitalis',
    pathways: Object.values(titles).map(({ title, titleInBd }) => ({ name: title, nameInBd: titleInBd })),
  },
  PreventionEarlyDiagnosis: {
    ...titles.prevention,
    summary: 'Know your risks and find an illness early, when it is easiest to treat.',
    summaryInBd: 'আপনার ঝুঁকিগুলো জানুন এবং রোগ শুরুতেই ধরুন, যখন চিকিৎসা সবচেয়ে সহজ।',
    image: 'PreventionEarlyDignosis',
    tier: tiers(assessments, [...assessments, checkUps], [...assessments, checkUps]),
  },
  AccessToTreatments: {
    ...titles.access,
    summary: 'Speak to a doctor from home, or see the right specialist without a long wait.',
    summaryInBd: 'ঘরে বসেই ডাক্তারের সাথে কথা বলুন, অথবা দীর্ঘ অপেক্ষা ছাড়াই সঠিক বিশেষজ্ঞ দেখান।',
    image: 'AccessToTreatment',
    tier: tiers([healthMart], [healthMart, specialists], [healthMart, specialists, doctors]),
  },
  OngoingCare: {
    ...titles.ongoing,
    summary: 'Keep an eye on your values and never miss a dose, for yourself and your family.',
    summaryInBd: 'নিজের ও পরিবারের স্বাস্থ্যের দিকে নজর রাখুন, কোনো ঔষধ যেন বাদ না পড়ে।',
    image: 'OngoingCare',
    tier: tiers(trackers, trackers, [...trackers, ['Prescriptions of your consultations', 'আপনার পরামর্শের প্রেসক্রিপশন']]),
  },
  FinancialSupport: {
    ...titles.financial,
    summary: 'Treatment costs money. Discounts and insurance cover keep it within reach.',
    summaryInBd: 'চিকিৎসায় খরচ আছে। ছাড় ও বীমা কভারেজ তা নাগালের মধ্যে রাখে।',
    image: 'FinancialSupport',
    tier: tiers(
      [offers],
      [offers, lifeCard, hospital],
      [offers, lifeCard, hospital, ['Insurance cover for critical illness', 'গুরুতর অসুস্থতার জন্য বীমা কভারেজ']],
    ),
  },
};
