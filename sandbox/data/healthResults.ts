/*
 * Keeps each user's latest health tool results and turns them into a list for the home page.
 * Results saved through keepResult or keepRisk go into shared resettable state, keyed by user uuid
 * and then by tool name. healthInformation reads that state, adds the blood sugar entry worked out
 * afresh from the readings, and lays the results over a fixed list of tools. The tool name is the
 * join key throughout, so it must be spelled the same when saving and when listing.
 */
import { checkRangColor } from '@/base/risk';
import type { HealthInformationItem } from '@/services/requests/homeDashboard';
import { resettable } from '../state';
import { readingsOf } from './bloodSugarReadings';

type Result = Omit<HealthInformationItem, 'name' | 'nameInBd' | 'image' | 'urlName' | 'urlNameInBd'>;

const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();
const TEAL = '#00ACA0';
const YELLOW = '#FFC600';

/** The latest result of each tool by user uuid; results saved later replace it. */
export const healthResults = resettable<Record<string, Record<string, Result>>>(() => ({
  '8b3e4c30-7b3e-11ee-8c99-0242ac120002': {
    'BMI Calculator': { result: '24.2', bmiWeight: 74, bmiHeight: 5.75, assessmentDate: daysAgo(3) },
    'Calorie Calculator': { result: '2310 kcal', bmiWeight: 74, bmiHeight: 5.75, assessmentDate: daysAgo(3) },
    'Cardiac Assessment': {
      result: 'Moderate',
      resultInBd: 'মাঝারি',
      color: YELLOW,
      bloodPressure: '128 mmHg',
      cholesterol: '138 mg/dL',
      assessmentDate: daysAgo(12),
    },
    'Diabetes Risk Assessment': { result: 'Low', resultInBd: 'কম', color: TEAL, assessmentDate: daysAgo(20) },
  },
  '7a2d3b20-7b3e-11ee-8c99-0242ac120002': {
    'BMI Calculator': { result: '22.3', bmiWeight: 57, bmiHeight: 5.25, assessmentDate: daysAgo(8) },
  },
}));

/**
 * Doubles as the list of accepted risks: isRisk tests its keys.
 */
const risksInBangla: Record<string, string> = { Low: 'কম', Moderate: 'মাঝারি', High: 'উচ্চ' };
/**
 * Object.hasOwn looks at own keys only, so an inherited name such as "toString" is not taken for a
 * risk.
 */
export const isRisk = (risk: string) => Object.hasOwn(risksInBangla, risk);

/** The user's own; a family member's is not kept. */
export function keepResult(uuid: string, tool: string, result: Result) {
  // Spreading undefined adds nothing, so a user's first result needs no prepared entry. The date
  // comes last and replaces any that the caller passed.
  healthResults.now[uuid] = { ...healthResults.now[uuid], [tool]: { ...result, assessmentDate: daysAgo(0) } };
}

/** The user's own result of a risk assessment: "Low", "Moderate" or "High". */
export const keepRisk = (uuid: string, tool: string, risk: string, more: Result = {}) =>
  keepResult(uuid, tool, {
    ...more,
    result: risk,
    resultInBd: risksInBangla[risk],
    color: checkRangColor(risk, tool),
  });

/** The user's own latest reading, as the tracker keeps it. */
function latestBloodSugar(uuid: string): Result | undefined {
  // Readings come sorted oldest first, so the last is the latest; with none, this is undefined.
  const latest = readingsOf(uuid).at(-1);
  // A reading's time has neither seconds nor zone, so "T07:10" becomes "T07:10:00+06:00", the same
  // moment in Dhaka time.
  return latest && { result: `${latest.level} mmol/L`, color: TEAL, assessmentDate: `${latest.at}:00+06:00` };
}

const tools = [
  ['BMI Calculator', 'বিএমআই ক্যালকুলেটর', 'BmiCalculatorHealth'],
  ['Calorie Calculator', 'ক্যালরি ক্যালকুলেটর', 'CalorieCalculatorHealth'],
  ['Cardiac Assessment', 'কার্ডিয়াক অ্যাসেসমেন্ট', 'CardiacAssessment'],
  ['Diabetes Risk Assessment', 'ডায়াবেটিস ঝুঁকি অ্যাসেসমেন্ট', 'DiabetesRiskAssessment'],
  ['Blood Sugar Level Tracker', 'ব্লাড সুগার লেভেল ট্র্যাকার', 'BloodSugarLevelTracker'],
  ['Medicine Reminder', 'ঔষধের রিমাইন্ডার', 'MedicineReminder'],
] as const;

const programme: HealthInformationItem = {
  name: 'What is Vitalis?',
  nameInBd: 'Vitalis কী?',
  image: 'Vitalis',
  result: 'One programme for your whole health: doctors, tests and care for your family.',
  resultInBd: 'আপনার পুরো স্বাস্থ্যের জন্য একটি প্রোগ্রাম: ডাক্তার, পরীক্ষা এবং পরিবারের যত্ন।',
};

export function healthInformation(uuid: string): HealthInformationItem[] {
  const results: Partial<Record<string, Result>> = {
    ...healthResults.now[uuid],
    'Blood Sugar Level Tracker': latestBloodSugar(uuid),
  };
  return [
    ...tools.map(([name, nameInBd, image]) => {
      // The result is spread last, and a tool without one keeps just its names, image and start
      // label.
      return { name, nameInBd, image, urlName: 'Start', urlNameInBd: 'শুরু করুন', ...results[name] };
    }),
    programme,
  ];
}
