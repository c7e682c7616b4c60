/*
 * Holds the notifications that a sandbox user starts with and fits them to an account. The
 * templates carry neither id nor, mostly, an age; noticesOf drops those that name a policy if the
 * profile has no policy number, and only then numbers and dates the rest. The same template can
 * therefore have another id and age for another user: the birthday greeting is "n2", 32 hours old,
 * for a policy holder, but "n1", 3 hours old, for a user without a policy.
 */
import type { NotificationCategory } from '@/services/requests/notifications';
import type { Account } from './accounts';

/**
 * A break inside a body is written as a backslash followed by the letter n, two characters in the
 * string and not a real line break.
 */
type Texts = [title: string, body: string];
export type Notice = {
  /** A user's own notifications have the ids "n1", "n2", … */
  uuid: string;
  category: NotificationCategory;
  /**
   * For insurance notices this is the same string as the category; the others have a type of their
   * own.
   */
  notificationType: string;
  en: Texts;
  bd: Texts;
  /** When it took effect, in hours before now. */
  hoursAgo: number;
  /**
   * Set to true on the older notices and left out, not false, on the newer ones.
   */
  isRead?: boolean;
  /** Names the person's policy. */
  namesPolicy?: boolean;
  /** A page of the sandbox. */
  page?: string;
};

/**
 * Takes the optional fields last, so most templates need no more than their texts. An age given
 * here wins over the computed one, which is 3 hours plus 29 for each place in the user's list. The
 * premium receipts use this to lie 720, 1440 and 2160 hours back. The eleventh notice is 293 hours
 * old, so the order stays newest first; a computed age would pass 720 only from the 26th place on.
 */
const notice = (
  category: NotificationCategory,
  notificationType: string,
  en: Texts,
  bd: Texts,
  rest: Partial<Notice> = {},
) => ({ category, notificationType, en, bd, ...rest });

/**
 * Serves as both category and type of the insurance notices.
 */
const insurance = 'CAT_MY_INSURANCE';
const vitalis = 'CAT_VITALIS';
const others = 'CAT_OTHERS';

/** Newest first: one of each type, plus enough to fill a second page. */
const notices = [
  notice(
    insurance,
    insurance,
    ['Due Payment', 'Your premium is due next week.\\nPay it online in a minute.'],
    ['প্রিমিয়াম পরিশোধের সময়', 'আপনার প্রিমিয়াম আগামী সপ্তাহে দিতে হবে।\\nঅনলাইনে এক মিনিটেই পরিশোধ করুন।'],
    { namesPolicy: true, page: '/orvanta/pay-premium' },
  ),
  notice(
    vitalis,
    'TYPE_GENERAL_OFFER',
    ['Happy Birthday!!', 'We wish you a healthy year.\\nA present waits for you in My Offers.'],
    ['Happy Birthday!! শুভ জন্মদিন', 'আপনার সুস্থ একটি বছর কামনা করি।\\nআমার অফারে আপনার জন্য একটি উপহার আছে।'],
  ),
  notice(
    insurance,
    insurance,
    ['Annual Statement is available now', 'See how your policy did last year.'],
    ['বার্ষিক বিবরণী প্রস্তুত', 'গত বছর আপনার পলিসি কেমন করেছে তা দেখুন।'],
    { namesPolicy: true, page: '/orvanta/my-policy' },
  ),
  notice(
    vitalis,
    'TYPE_MEMBERSHIP_UPGRADE_SUCCESSFUL',
    ['Welcome to the next tier', 'Your membership has been upgraded.\\nSee what is new for you on the Vitalis tab.'],
    ['পরবর্তী স্তরে স্বাগতম', 'আপনার মেম্বারশিপ আপগ্রেড হয়েছে।\\nভাইটালিস ট্যাবে নতুন কী আছে দেখুন।'],
    { namesPolicy: true },
  ),
  notice(
    others,
    'TYPE_EVENT_BASED_PUSH_NOTIFICATION',
    ['A talk on healthy hearts', 'Join our doctors on Friday evening.'],
    ['সুস্থ হৃদয় নিয়ে আলোচনা', 'শুক্রবার সন্ধ্যায় আমাদের ডাক্তারদের সাথে যোগ দিন।'],
    { page: '/forms/healthy-hearts' },
  ),
  notice(
    others,
    'TYPE_LEAD_GEN_INCOMPLETE_24HR',
    ['You were about to ask us something', 'Tell us what you are interested in, and we call you back.'],
    ['আপনি কিছু জানতে চেয়েছিলেন', 'আপনি কোন বিষয়ে আগ্রহী তা জানান, আমরা আপনাকে কল করব।'],
  ),
  notice(
    vitalis,
    'TYPE_MEMBERSHIP_UPGRADE_INCOMPLETE',
    ['Your upgrade is not complete', 'Two details are missing: your policy number and your date of birth.'],
    ['আপনার আপগ্রেড সম্পূর্ণ হয়নি', 'দুটি তথ্য বাকি: আপনার পলিসি নম্বর ও জন্ম তারিখ।'],
  ),
  notice(
    vitalis,
    'TYPE_MEMBERSHIP_UPGRADE_UNSUCCESSFUL',
    ['We could not upgrade your membership', 'The policy number does not belong to your date of birth.'],
    ['আপনার মেম্বারশিপ আপগ্রেড করা যায়নি', 'পলিসি নম্বরটি আপনার জন্ম তারিখের সাথে মেলে না।'],
    { isRead: true, namesPolicy: true },
  ),
  notice(
    vitalis,
    'TYPE_NON_POLICY_MEMBERSHIP_UPGRADE_SUCCESSFUL',
    ['Your new policy brings you further', 'You are a Standard member from today.'],
    ['আপনার নতুন পলিসি আপনাকে এগিয়ে দিল', 'আজ থেকে আপনি স্ট্যান্ডার্ড মেম্বার।'],
    { isRead: true, namesPolicy: true },
  ),
  notice(
    others,
    'TYPE_USER_SPECIFIC',
    ['A check-up near you', 'Three hospitals in your district offer it at half the price.'],
    ['আপনার কাছেই স্বাস্থ্য পরীক্ষা', 'আপনার জেলার তিনটি হাসপাতালে অর্ধেক মূল্যে।'],
    { isRead: true, page: '/orvanta/check-up' },
  ),
  notice(
    others,
    'TYPE_GENERAL_OFFER',
    ['Half price on vitamins', 'This week at the Health Mart.'],
    ['ভিটামিনে অর্ধেক মূল্য', 'এই সপ্তাহে হেলথ মার্টে।'],
    { isRead: true, page: '/orvanta/offers' },
  ),
  ...[1, 2, 3].map((month) =>
    notice(
      insurance,
      insurance,
      ['Premium received', 'Thank you. Your receipt is ready.'],
      ['প্রিমিয়াম পাওয়া গেছে', 'ধন্যবাদ। আপনার রসিদ প্রস্তুত।'],
      { hoursAgo: 720 * month, isRead: true, namesPolicy: true, page: '/orvanta/my-policy' },
    ),
  ),
];

/** A user without a policy gets no policy notifications. */
export const noticesOf = ({ profile }: Account): Notice[] =>
  notices
    .filter(({ namesPolicy }) => profile.policyNumber || !namesPolicy)
    .map((known, index) => ({ hoursAgo: 3 + 29 * index, ...known, uuid: `n${index + 1}` }));
