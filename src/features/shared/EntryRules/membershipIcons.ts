/*
 * Builds the shortcut lists, one per membership key, in the order in which the shortcuts are
 * numbered. A single table holds the Bangla title, the image and an optional tag of each shortcut
 * under its English title. The lists name shortcuts by that title, and `listed` joins title, tier
 * and table row into complete entries. This happens once, when the module loads, so importers
 * share the same arrays and objects, and a change made to one of them would be seen everywhere.
 */
import type { MembershipTier } from '@/base/profile';

/** A shortcut to a service. Its `title` determines the destination. */
export type ShortcutIcon = {
  module: 'Dashboard';
  category: 'Shortcut_icon' | 'upgrade_icon';
  subCategory?: 'Premium';
  /** The tier that this entry belongs to. */
  membership: MembershipTier;
  /**
   * The English title, which is also the key of the shortcut's row in `icons`. Rewording it
   * therefore means changing the table and the lists together.
   */
  title: string;
  titleInBd: string;
  type: 'link';
  urlType: 'internal';
  /**
   * Counts from 1 within one list. Numbers can have a gap: `kestrelMyInsurance` runs 1, 2, 3, 5,
   * 6.
   */
  position: number;
  /** A key of `dashboardIcons`. */
  image: string;
  tag?: 'NEW';
};

/**
 * `satisfies` checks each row against the entry type but keeps the exact keys, which a
 * `Record<string, ...>` annotation would widen to `string`. `Title` depends on those keys.
 */
const icons = {
  'Health Mart': { titleInBd: 'হেল্থ মার্ট', image: 'HealthMartIcon' },
  Claims: { titleInBd: 'ক্লেইম প্রক্রিয়া', image: 'claimsIcon' },
  'Daily Health Assessment': { titleInBd: 'দৈনিক স্বাস্থ্য অ্যাসেসমেন্ট', image: 'DailyHealthAssessment' },
  'All Assessments': { titleInBd: 'সকল অ্যাসেসমেন্ট', image: 'AllAssessments', tag: 'NEW' },
  'Diabetes Management': { titleInBd: 'ডায়াবেটিস ম্যানেজমেন্ট', image: 'DiabetesManagement' },
  'Best Deals': { titleInBd: 'সেরা ডিল', image: 'bestDeals' },
  'My Offers': { titleInBd: 'My Offers', image: 'MyOfferIcon' },
  'Orvanta Solutions': { titleInBd: 'অরভান্তা সলুশন', image: 'OrvantaSolutions' },
  'Specialist Consultation': { titleInBd: 'বিশেষজ্ঞ পরামর্শ', image: 'SpecialistConsultation' },
  'Life Card': { titleInBd: 'লাইফ কার্ড', image: 'LifeCard' },
  'Free Audio Consultation': { titleInBd: 'বিনামূল্যে অডিও পরামর্শ', image: 'FreeAudioConsultation' },
  'Free Video Consultation': { titleInBd: 'বিনামূল্যে ভিডিও পরামর্শ', image: 'FreeVideoConsultation' },
  'Free Chat Consultation': { titleInBd: 'বিনামূল্যে চ্যাট পরামর্শ', image: 'FreeChatConsultation' },
  'My Policy': { titleInBd: 'আমার পলিসি', image: 'MyPolicy' },
  'Pay Premium': { titleInBd: 'প্রিমিয়াম পরিশোধ করুন', image: 'PayPremium' },
  'Pay Now': { titleInBd: 'এখন প্রদান করুন', image: 'PayNow' },
  'Online Submission': { titleInBd: 'অনলাইনে আবেদন', image: 'OnlineSubmission' },
  'Premium Certificate': { titleInBd: 'প্রিমিয়াম সার্টিফিকেট', image: 'PremiumCertificate' },
  'Others Certificate': { titleInBd: 'অন্যান্য সার্টিফিকেট', image: 'OthersCertificateIcon' },
  'Last E-Receipt': { titleInBd: 'সর্বশেষ ই-রিসিট', image: 'LastEReceipt' },
} satisfies Record<string, Pick<ShortcutIcon, 'titleInBd' | 'image' | 'tag'>>;

/**
 * The union of the table's keys, so a misspelled or removed title in a list fails to compile
 * instead of giving an entry without an image.
 */
type Title = keyof typeof icons;

/**
 * The order of `titles` sets the positions, so inserting a title renumbers those after it. For
 * example, `listed('Basic', ['Health Mart', 'Claims'])` gives 'Claims' position 2 and the image
 * 'claimsIcon'. The spread adds `titleInBd`, `image` and, where the row has one, `tag`. An empty
 * list gives an empty array.
 */
export const listed = (membership: MembershipTier, titles: Title[]): ShortcutIcon[] =>
  titles.map((title, index) => ({
    module: 'Dashboard',
    category: 'Shortcut_icon',
    membership,
    title,
    type: 'link',
    urlType: 'internal',
    position: index + 1,
    ...icons[title],
  }));

/** The home tab shows the list keyed by "kestrel" plus the member's tier. */
export const membershipIcons: Record<string, ShortcutIcon[]> = {
  kestrelBasic: listed('Basic', [
    'Health Mart',
    'Claims',
    'Daily Health Assessment',
    'All Assessments',
    'Diabetes Management',
    'Best Deals',
    'My Offers',
    'Orvanta Solutions',
  ]),
  kestrelStandard: listed('Standard', [
    'Health Mart',
    'Claims',
    'Specialist Consultation',
    'Life Card',
    'All Assessments',
    'Best Deals',
    'Diabetes Management',
    'My Offers',
    'Daily Health Assessment',
    'Orvanta Solutions',
  ]),
  kestrelPremium: listed('Premium', [
    'Health Mart',
    'Claims',
    'Free Audio Consultation',
    'Free Video Consultation',
    'Free Chat Consultation',
    'Best Deals',
    'Life Card',
    'Specialist Consultation',
    'All Assessments',
    'Diabetes Management',
    'My Offers',
    'Daily Health Assessment',
    'Orvanta Solutions',
  ]),
  // Position 4 is unused.
  kestrelMyInsurance: listed('Standard', [
    'Pay Now',
    'Online Submission',
    'Premium Certificate',
    'Others Certificate',
    'Last E-Receipt',
  ]).map((icon) => (icon.position > 3 ? { ...icon, position: icon.position + 1 } : icon)),
  Basic: listed('Basic', [
    'Daily Health Assessment',
    'All Assessments',
    'Diabetes Management',
    'Health Mart',
    'My Policy',
    'Orvanta Solutions',
  ]),
  Standard: listed('Standard', [
    'My Policy',
    'Pay Premium',
    'Specialist Consultation',
    'Life Card',
    'All Assessments',
    'Diabetes Management',
    'Daily Health Assessment',
    'Health Mart',
    'Orvanta Solutions',
  ]),
  Premium: listed('Premium', [
    'Free Audio Consultation',
    'Free Video Consultation',
    'Free Chat Consultation',
    'Life Card',
    'Specialist Consultation',
    'All Assessments',
    'My Policy',
    'Pay Premium',
  ]),
};
