/*
 * Holds the catalogue that the insurer offers: policies, riders to add to them, and the answers
 * and keywords from which a recommendation can start. Texts that several offers share are
 * constants, and `rider` and `options` fill in what their entries have in common. Everything is
 * built when the module loads, including the images, which `picture` reads from disk at that
 * moment; a missing image file therefore makes the import itself fail.
 */
import type { Product, RecommendationKeyword, RecommendationQuestion } from '@/services/requests/products';
import { picture } from './pictures';

/** What the insurer sells. A rider is bought together with a policy. */
export type Offer = Product & { benefits: [icon: string, title: string, text: string][]; conditions: string[] };

/**
 * `cover` and `tax` are placed in the offers by reference, so a new wording reaches every offer
 * that uses them.
 */
const cover: Offer['benefits'][number] = ['benefitCover', 'Cover', 'Your family gets the full face amount.'];
const tax: Offer['benefits'][number] = ['benefitTax', 'Tax', 'What you pay lowers your income tax.'];
/**
 * Some offers use this array itself as their `conditions`, while others spread it after a
 * condition of their own. Adding to the `conditions` of one offer in place would change the others
 * that share the array.
 */
const adults = ['You are between 18 and 60 years old.', 'You live in Zerodavoze.'];

/**
 * The ids of products and riders don't overlap, so an id identifies an offer in both lists
 * together. Some titles also stand as plan names in the policies, as separate texts: `givePolicy`
 * writes 'Lifelong Protection' with a premium of 1800, the same as here, and a change to one
 * doesn't reach the other.
 */
export const products: Offer[] = [
  {
    id: 1,
    productCategory: 'Savings',
    title: 'Three Payment Plan',
    premium: 2400,
    productDescription: 'Money back at three moments of your life, and cover all along.',
    productImage: picture('productSavings'),
    benefits: [
      ['benefitMoney', 'Money back', 'A quarter after five years, a quarter after ten, the rest at the end.'],
      cover,
      tax,
    ],
    conditions: adults,
  },
  {
    id: 2,
    productCategory: 'Education',
    title: 'Education Plan',
    premium: 3150,
    productDescription: 'Your child studies on, whatever happens to you.',
    productImage: picture('productEducation'),
    benefits: [
      ['benefitMoney', 'A monthly allowance', 'For the years of study, from the first day.'],
      ['benefitFamily', 'No more premiums', 'We pay them when you no longer can.'],
      cover,
    ],
    conditions: ['Your child is younger than 15 years.', ...adults],
  },
  {
    id: 3,
    productCategory: 'Pension',
    title: 'Pension Scheme',
    premium: 4000,
    productDescription: 'A monthly income for the years after work.',
    productImage: picture('productPension'),
    benefits: [
      ['benefitTerm', 'A pension for life', 'Every month from the age that you choose, 55 at the earliest.'],
      ['benefitMoney', 'Half at once', 'If you wish, we pay half of your savings when you retire.'],
      tax,
    ],
    conditions: adults,
  },
  {
    id: 4,
    productCategory: 'Protection',
    title: 'Lifelong Protection',
    premium: 1800,
    productDescription: 'Cover for your whole life, for premiums of twelve years.',
    productImage: picture('productProtection'),
    benefits: [cover, ['benefitTerm', 'Twelve years', 'After them you pay nothing more.'], tax],
    conditions: adults,
  },
  {
    id: 5,
    productCategory: 'Health',
    title: 'Hospital Care',
    premium: 950,
    productDescription: 'We settle the hospital’s bill, in Zerodavoze and abroad.',
    productImage: picture('productHealth'),
    benefits: [
      ['benefitCover', 'Up to ৳500,000 a year', 'For rooms, operations and medicines.'],
      ['benefitFamily', 'The whole family', 'Your spouse and up to three children are covered too.'],
    ],
    conditions: ['You answer five questions about your health.', ...adults],
  },
  {
    id: 6,
    productCategory: 'Takaful',
    title: 'Takaful Savings',
    premium: 2000,
    productDescription: 'Savings and mutual help in line with Islamic principles.',
    productImage: picture('productTakaful'),
    benefits: [
      ['benefitFamily', 'A shared fund', 'Its members help each other in hard times.'],
      ['benefitMoney', 'A share of the surplus', 'What the fund does not need goes back to its members.'],
    ],
    conditions: adults,
  },
];

/**
 * Riders differ only in these six values. The category, the condition and the icon and title of
 * the single benefit are the same for each, so a rider that needs a second benefit can't be made
 * with this function.
 */
const rider = (
  id: number,
  title: string,
  premium: number,
  productDescription: string,
  image: string,
  benefit: string,
): Offer => ({
  id,
  productCategory: 'Rider',
  title,
  premium,
  productDescription,
  productImage: picture(image),
  benefits: [['benefitCover', 'One payment', benefit]],
  conditions: ['You hold a policy of ours, or take one out now.'],
});

/**
 * Numbered from 21, which leaves room for more policies below. The answers to the third question
 * use the same numbers, but they are a separate list.
 */
export const riders = [
  rider(
    21,
    'Accident Cover',
    120,
    'Double the face amount after an accident.',
    'riderAccident',
    'Within 30 days of your claim.',
  ),
  rider(22, 'Critical Illness', 260, 'Help with the costs of 18 illnesses.', 'riderIllness', 'As soon as it is found.'),
  rider(
    23,
    'Waiver of Premium',
    90,
    'We pay your premiums when you cannot work.',
    'riderPremium',
    'Of all premiums due.',
  ),
];

/** Answers as people here fill them in: in both languages. */
const options = (first: number, answers: string[]) => answers.map((answer, index) => ({ id: first + index, answer }));

/**
 * One entry for each question, with only its answers. Each block starts ten higher than the one
 * before: the first has ids 1 to 5, the second 11 to 14 and the third 21 to 24. A block can grow
 * to ten answers before its ids run into the next. An answer put in the middle shifts the ids
 * after it.
 */
export const questions: RecommendationQuestion[] = [
  {
    answer: options(1, [
      'Single · অবিবাহিত',
      'Married · বিবাহিত',
      'With young children · ছোট সন্তান আছে',
      'With grown children · বড় সন্তান আছে',
      'Retired · অবসরপ্রাপ্ত',
    ]),
  },
  {
    answer: options(11, [
      'Protect my family · পরিবারের সুরক্ষা',
      'Save for studies · শিক্ষার জন্য সঞ্চয়',
      'A monthly pension · মাসিক পেনশন',
      'Let my savings grow · সঞ্চয় বৃদ্ধি',
    ]),
  },
  {
    answer: options(21, [
      'Hospital stays · হাসপাতালে ভর্তি',
      'Critical illness · জটিল রোগ',
      'Accidents · দুর্ঘটনা',
      'I am covered already · আমার কভারেজ আছে',
    ]),
  },
];

/**
 * The ids run from 31 to 40, following on the blocks of the answers, so that a chosen id means
 * either an answer or a keyword. They depend on the position: new keywords belong at the end if
 * the existing ids are to stay the same.
 */
export const keywords: RecommendationKeyword[] = [
  'Heart · হৃদ্‌যন্ত্র',
  'Diabetes · ডায়াবেটিস',
  'Fitness · ফিটনেস',
  'Nutrition · পুষ্টি',
  'Sleep · ঘুম',
  'Stress · মানসিক চাপ',
  'Children · শিশু',
  'Pregnancy · গর্ভাবস্থা',
  'Check-ups · চেক-আপ',
  'Medicines · ওষুধ',
].map((keyword, index) => ({ id: 31 + index, keyword }));
