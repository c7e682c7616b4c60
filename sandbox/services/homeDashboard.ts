/*
 * Serves the home screen: icons, task cards, health results, deals, a banner, news and links to
 * resources. The signedIn middleware is registered first, so it runs before each route here, the
 * mounted offers too. The cards are worked out anew for each request from the person's profile,
 * the onboarding progress and today's assessment, so nothing has to be updated when a task is
 * done. Deals, banner and news are fixed lists, built with the origin of the request so that their
 * links lead back to the same server.
 */
import { type Context, Hono } from 'hono';
import { helpfulResources } from '@/features/home/PreLogin/helpfulResources';
import type {
  BestDealItem,
  DashboardNotificationCard,
  OfferBannerItem,
  WhatsNewItem,
} from '@/services/requests/homeDashboard';
import { healthInformation } from '../data/healthResults';
import { picture } from '../data/pictures';
import { signedIn } from '../sessions';
import { personBy } from '../state';
import { todaysAssessment } from './dailyAssessment';
import { myOffers } from './offers';
import { onboardingProgress } from './onboarding';

/** The tenth page of the questionnaire asks nothing. */
const QUESTIONS = 9;

/** The tasks that this user has not completed yet. */
function cardsOf(uuid: string): DashboardNotificationCard[] {
  const person = personBy(uuid);
  // An unknown user gets an empty list, not an error.
  if (!person) return [];
  const { profile } = person;
  const { progressInfo, questionsAnswered } = onboardingProgress(uuid);
  // Someone without progressInfo counts as having 0 answers. With 4 answers the card below says
  // that 5 questions are left, and with 9 there is no card.
  const answered = progressInfo?.numberOfQuestionAnswered ?? 0;
  const cards: Omit<DashboardNotificationCard, 'id' | 'order' | 'type'>[] = [];
  // No assessment means that there is no card, and the icons route then reports the assessment as
  // completed. The assessment is spread last into its card, so a field of the same name would
  // replace the one written there.
  const assessment = todaysAssessment(uuid);
  if (assessment)
    cards.push({
      category: 'daily health assessment',
      image: 'DailyHealthAssessmentNotification',
      title: 'How do you feel today? Your health assessment takes two minutes.',
      titleInBd: 'আজ কেমন বোধ করছেন? স্বাস্থ্য অ্যাসেসমেন্টে দুই মিনিট লাগে।',
      link: assessment.dailyAssessmentAnsweredList.length
        ? { name: 'Continue', nameInBd: 'চালিয়ে যান' }
        : { name: 'Start', nameInBd: 'শুরু করুন' },
      ...assessment,
    });
  if (answered < QUESTIONS)
    cards.push({
      category: 'onboarding',
      image: 'CustomerOnboardingNotification',
      title: `${QUESTIONS - answered} questions are left until Kestrel knows what you need.`,
      titleInBd: 'আর কয়েকটি প্রশ্নের উত্তর দিলে Kestrel আপনার প্রয়োজন বুঝবে।',
      link: { name: 'Continue', nameInBd: 'চালিয়ে যান' },
      progressInfo: { numberOfQuestion: QUESTIONS, numberOfQuestionAnswered: answered },
      questionsAnswered,
    });
  if (profile.membership === 'Basic')
    cards.push({
      category: 'membership upgrade',
      image: 'MyPolicy',
      title: 'Do you hold a policy? Tell us its number and get more from Vitalis.',
      titleInBd: 'আপনার কি পলিসি আছে? নম্বরটি জানান এবং Vitalis থেকে আরও পান।',
      link: { name: 'Upgrade', nameInBd: 'আপগ্রেড করুন' },
    });
  // This condition does not depend on the one above: a Basic member with a policy number would get
  // both cards.
  if (profile.policyNumber)
    cards.push({
      category: 'Policy due date',
      image: 'PolicyDueDate',
      title: `The premium of policy ${profile.policyNumber} is due this month.`,
      titleInBd: `পলিসি ${profile.policyNumber}-এর প্রিমিয়াম এই মাসে দিতে হবে।`,
      link: { name: 'Pay now', nameInBd: 'এখন দিন' },
    });
  // Id and order follow the pushes above, so moving a block changes the order that the client
  // gets. They are positions, not lasting ids: the onboarding card is 2 after an assessment and 1
  // without one.
  return cards.map((card, index) => ({ ...card, id: index + 1, order: index + 1, type: 'link' }));
}

/**
 * Scheme, host and port without a slash at the end, so the paths that are appended bring their
 * own.
 */
const origin = (c: Context) => new URL(c.req.url).origin;

/**
 * The tiers name the memberships that see a deal. They are parted by single spaces, where the
 * route splits them. Basic gets deals 1 to 3, Standard 1 to 4 and Premium all five.
 */
const deals = (site: string): (BestDealItem & { tiers: string })[] => [
  {
    id: 1,
    tiers: 'Basic Standard Premium',
    image: picture('dealMedicines'),
    urlType: 'INTERNAL',
    url: `${site}/medeasy/deals`,
  },
  {
    id: 2,
    tiers: 'Basic Standard Premium',
    image: picture('dealCheckup'),
    urlType: 'INTERNAL',
    url: `${site}/lifeplus/check-up`,
  },
  { id: 3, tiers: 'Basic Standard Premium', image: picture('dealGym'), urlType: 'FEATURE', navigation: 'MyHealth' },
  {
    id: 4,
    tiers: 'Standard Premium',
    image: picture('dealGlasses'),
    urlType: 'EXTERNAL',
    url: `${site}/orvanta/glasses`,
  },
  { id: 5, tiers: 'Premium', image: picture('dealDental'), urlType: 'INTERNAL', url: `${site}/lifeplus/dental` },
];

const banner = (site: string): OfferBannerItem => ({
  id: 7,
  image: picture('offerBanner'),
  navigationType: 'INTERNAL',
  url: `${site}/orvanta/hospital-cover`,
});

/**
 * Each row is a tuple, and "as const" keeps the type of each place for the destructuring in map.
 * The id is the row's place counted from 1, so a row inserted in the middle shifts the ids after
 * it.
 */
const news = (site: string): WhatsNewItem[] =>
  (
    [
      [
        'Hospitalization Coverage',
        'newsCoverage',
        'Days in hospital, paid from the first night.',
        'হাসপাতালে থাকার খরচ, প্রথম রাত থেকেই।',
        'orvanta/hospital',
        true,
      ],
      [
        'Accidental Coverage',
        'newsAccident',
        'Support for you after an accident.',
        'দুর্ঘটনার পরে আপনার পাশে।',
        'orvanta/accident',
        true,
      ],
      [
        'Health Content from Doctors',
        'newsDoctors',
        'Advice that you can trust, every week.',
        'নির্ভরযোগ্য পরামর্শ, প্রতি সপ্তাহে।',
        'lifeplus/articles',
        false,
      ],
      ['Smart TaxTech', 'newsTax', 'Help with your tax return.', 'আয়কর রিটার্নে সহায়তা।', 'orvanta/tax', false],
    ] as const
  ).map(([name, image, summary, summaryInBd, page, isButtonAvailable], index) => ({
    id: index + 1,
    name,
    image: `${site}/pictures/${image}.png`,
    summary,
    summaryInBd,
    link: { url: `${site}/${page}` },
    isButtonAvailable,
  }));

const success = { success: true };

export const homeDashboard = new Hono()
  .basePath('/home-dashboard/v2')
  .use(signedIn)
  .get('/prerequisite/icons/:uuid', (c) =>
    c.json({ data: { isRamadanCardShow: true, dailyAssessmentCompleted: !todaysAssessment(c.req.param('uuid')) } }),
  )
  .get('/notifications/latest/:uuid', (c) => c.json({ notifications: cardsOf(c.req.param('uuid')) }))
  .get('/my-health', (c) =>
    c.json({ healthInformation: healthInformation((c.req.query('uuid') ?? '').replace('version3_', '')) }),
  )
  .get('/best-deals/app', (c) => {
    const tier = c.req.query('membership') ?? '';
    // Whole names are compared, so a missing or unknown membership gets an empty list. The tiers
    // stay in the response.
    return c.json({ data: deals(origin(c)).filter(({ tiers }) => tiers.split(' ').includes(tier)) });
  })
  .get('/offer-banner/app', (c) => c.json({ data: banner(origin(c)) }))
  .post('/offer-banner/save-activity-log', async (c) => {
    const { isClickConsultNow } = await c.req.json<{ isClickConsultNow: boolean }>();
    // The click is only echoed, not stored.
    return c.json({ ...success, data: { consultNow: isClickConsultNow } });
  })
  .route('/my-offers', myOffers)
  .get('/whats-new', (c) => c.json({ newOffers: news(origin(c)) }))
  .get('/external-resources', (c) => c.json({ externalResources: helpfulResources(`${origin(c)}/orvanta`) }));
