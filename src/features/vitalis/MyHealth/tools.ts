import { type UserProfile, visited } from '@/base/profile';
import { bloodSugarNavigation } from '@/features/vitalis/BSLevelTracker/bloodSugarNavigation';
import type { ActivityClick } from '@/services/requests/userActivity';
import type { Member } from '@/state/hooks/useFamilyMembers';
import type { RouteName } from '@/state/navigation';

type Tool = {
  /** The tool's name in the profile's visits. */
  visit: string;
  /** The tool's route; `first` is its intro screen. */
  known: RouteName;
  first: RouteName;
  click?: Pick<ActivityClick, 'id' | 'feature'>;
};

/** A tool is matched by a word in the English name that the server sends. The first match wins. */
const tools = {
  bmi: {
    visit: 'BMI Calculator',
    known: 'SelectProfile',
    first: 'OneTimeScreen',
    click: { id: 1, feature: 'bmi_calculator' },
  },
  calorie: {
    visit: 'Calorie Calculator',
    known: 'CalorieSelectMember',
    first: 'CalorieOneTimeScreen',
    click: { id: 2, feature: 'calorie_calculator' },
  },
  cardiac: {
    visit: 'Cardiac Assessment',
    known: 'CardiacAssesment',
    first: 'CardiacSlpash',
    click: { id: 4, feature: 'cardiac_assesment' },
  },
  diabetes: {
    visit: 'Diabetes Risk Assessment',
    known: 'SelectMember',
    first: 'DiabetesManagemenSplash',
    click: { id: 5, feature: 'diabetes_assesment' },
  },
  blood: {
    visit: 'Blood Sugar Level Tracker',
    known: 'BSLSelectProfile',
    first: 'BSLSplashScreen',
    click: { id: 3, feature: 'blood_suger' },
  },
  'medicine reminder': { visit: 'Medicine Reminder', known: 'medicineReminder', first: 'medicineReminderSplash' },
} satisfies Record<string, Tool>;

export type ToolCategory = keyof typeof tools;

export const categorize = (name: string) =>
  (Object.keys(tools) as ToolCategory[]).find((word) => name.toLowerCase().includes(word));

/** The activity click to log; the medicine reminder is not tracked. */
export function clickOn(category: ToolCategory): ActivityClick | undefined {
  const { click }: Tool = tools[category];
  return click && { ...click, service: 'health' };
}

/** `origin` tells the tool where to return to. */
export function getNavigations(
  category: ToolCategory,
  profile: UserProfile | null | undefined,
  members: Member[],
  origin: { prevRoute: string; tabName?: string },
): [route: RouteName, params?: object] {
  const { visit, known, first } = tools[category];
  const isKnown = visited(profile, visit);
  if (category === 'bmi') return [isKnown ? known : first];
  if (category !== 'blood') return [isKnown ? known : first, origin];
  const { screenName, navigationData } = bloodSugarNavigation(profile, members);
  return [isKnown ? screenName : first, { ...navigationData, ...origin }];
}
