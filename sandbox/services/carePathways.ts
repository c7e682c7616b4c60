/*
 * Serves the cards of the health services, the care pathways and the plan details. The table of
 * services is the source of the cards: cardsOf turns a group's rows into cards, which are arranged
 * twice, by membership tier and by group. This happens once, when the module loads, so each
 * request gets the same cards, and the uuid in the path is not read.
 */
import { Hono } from 'hono';
import type { MembershipTier } from '@/base/profile';
import { COLORS } from '@/base/theme/palette';
import { pathways } from '../data/pathways';
import { planDetails } from '../data/planDetails';
import { signedIn } from '../sessions';

type Service = [tier: MembershipTier, url: string, title: string, titleInBd: string, image: string, newTag?: boolean];

/**
 * satisfies checks the rows yet keeps the group names as literal keys, from which Group is
 * derived. An annotation of Record<string, Service[]> would widen Group to string.
 */
const services = {
  'Health Tools': [
    ['Basic', 'daily_health_assessment', 'Daily Health Assessment', 'দৈনিক স্বাস্থ্য অ্যাসেসমেন্ট', 'DailyHealthAssessment'],
    ['Basic', 'bmi_calculator', 'BMI Calculator', 'বিএমআই ক্যালকুলেটর', 'BMICalculator'],
    ['Basic', 'calorie_calculator', 'Calorie Calculator', 'ক্যালরি ক্যালকুলেটর', 'CalorieCalculatorHealth'],
    ['Basic', 'cardiac_assessment', 'Cardiac Assessment', 'কার্ডিয়াক অ্যাসেসমেন্ট', 'CardiacAssessment'],
    ['Basic', 'diabetes_management', 'Diabetes Management', 'ডায়াবেটিস ম্যানেজমেন্ট', 'DiabetesManagement'],
    ['Basic', 'medicine_reminder', 'Medicine Reminder', 'ঔষধের রিমাইন্ডার', 'MedicineReminder'],
    ['Basic', 'water_reminder_tracker', 'Water Reminder', 'পানি পানের রিমাইন্ডার', 'WaterReminderTracker', true],
  ],
  'Doctor Services': [
    ['Premium', 'free_video_consultation', 'Free Video Consultation', 'বিনামূল্যে ভিডিও পরামর্শ', 'FreeVideoConsultation'],
    ['Premium', 'free_audio_consultation', 'Free Audio Consultation', 'বিনামূল্যে অডিও পরামর্শ', 'FreeAudioConsultation'],
    ['Premium', 'free_chat_consultation', 'Free Chat Consultation', 'বিনামূল্যে চ্যাট পরামর্শ', 'FreeChatConsultation'],
    ['Standard', 'specialist_consultation', 'Specialist Consultation', 'বিশেষজ্ঞ পরামর্শ', 'SpecialistConsultation'],
    ['Premium', 'prescription_history', 'Prescription History', 'প্রেসক্রিপশনের ইতিহাস', 'PrescriptionHistory', true],
  ],
  'Health Mart': [
    ['Basic', 'health_mart', 'Health Mart', 'হেল্থ মার্ট', 'HealthMartIcon'],
    ['Basic', 'order_history', 'Order History', 'অর্ডারের ইতিহাস', 'OrderHistory'],
    ['Basic', 'medicine_cost_calculator', 'Medicine Cost Calculator', 'ঔষধের খরচ ক্যালকুলেটর', 'Medicines'],
  ],
  'Member Perks': [['Standard', 'life_card', 'Life Card', 'লাইফ কার্ড', 'LifeCard']],
} satisfies Record<string, Service[]>;

type Group = keyof typeof services;
/**
 * Object.keys follows the order in which the groups are written, so moving a group changes the ids
 * and the order of cards in the tier lists.
 */
const groups = Object.keys(services) as Group[];

/**
 * Keyed by Group, so a new group does not compile until it has colours here.
 */
const colours: Record<Group, string[]> = {
  'Health Tools': [COLORS.teal, COLORS.dot3],
  'Doctor Services': [COLORS.blue1, COLORS.darkblue],
  'Health Mart': [COLORS.yellow, COLORS.dot3],
  'Member Perks': [COLORS.berry, COLORS.purple],
};
const tiersInBd = { Basic: null, Standard: 'স্ট্যান্ডার্ড', Premium: 'প্রিমিয়াম' };

/**
 * Ids count from 1 within the group. Basic cards carry null for the tag in both languages.
 */
const cardsOf = (group: Group) =>
  services[group].map(([tier, url, title, titleInBd, image, newTag = false]: Service, index) => ({
    id: index + 1,
    title,
    titleInBd,
    image,
    colorCode: colours[group],
    newTag,
    membershipTag: tier === 'Basic' ? null : tier,
    membershipTagInBd: tiersInBd[tier],
    url,
  }));

/**
 * Renumbers across the groups, so ids stay unique when a tier mixes them: Specialist Consultation
 * is 4 in its group and 7 + 4 = 11 here.
 */
const all = groups.flatMap(cardsOf).map((card, index) => ({ ...card, id: index + 1 }));
/**
 * The null tag is read back as Basic. Tiers do not add up: Premium holds its own four cards and
 * none of the lower tiers.
 */
const cardsOfTier = (tier: MembershipTier) => all.filter(({ membershipTag }) => (membershipTag ?? 'Basic') === tier);

const cards = {
  membership: { Basic: cardsOfTier('Basic'), Standard: cardsOfTier('Standard'), Premium: cardsOfTier('Premium') },
  typeOfService: Object.fromEntries(groups.map((group) => [group, cardsOf(group)])),
};

export const carePathways = new Hono()
  .basePath('/care-pathways')
  .use(signedIn)
  .get('/v2/:uuid', (c) => c.json(cards))
  .get('/v2/:uuid/pathways', (c) => c.json({ carePathways: pathways }))
  .get('/v1/:uuid/viewDetails', (c) =>
    c.json({ viewDetails: { membershipType: planDetails(`${new URL(c.req.url).origin}/orvanta`) } }),
  );
