import type { StaticParamList } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazy } from '@/base/lazy';
import { COLORS } from '@/base/theme/palette';
import { config } from '@/config';
import { accountDeletionRoutes } from '@/features/account/AccountDeletion/routes';
import { appIntroRoutes } from '@/features/account/AppIntro/routes';
import { familyMemberRoutes } from '@/features/account/ManageFamilyMembers/routes';
import { onboardQuestRoutes } from '@/features/account/OnboardQuest/routes';
import { preferencesRoutes } from '@/features/account/Preferences/routes';
import { profileRoutes } from '@/features/account/Profile/routes';
import { loginRoutes } from '@/features/account/TolLogin/routes';
import { registrationRoutes } from '@/features/account/TolRegistration/routes';
import { aboutOrvantaRoutes } from '@/features/engagement/AboutOrvanta/routes';
import { legalRoutes } from '@/features/engagement/Legal/routes';
import { notificationRoutes } from '@/features/engagement/Notifications/routes';
import { ramadanRoutes } from '@/features/engagement/Ramadan/routes';
import { tasbihRoutes } from '@/features/engagement/TasbihCounter/routes';
import { addPolicyRoutes } from '@/features/home/AddPolicy/routes';
import { bestDealsRoutes } from '@/features/home/BestDeals/routes';
import { homeRoutes } from '@/features/home/DashBoard/routes';
import { otherResourcesRoutes } from '@/features/home/OtherResources/routes';
import { whatsNewRoutes } from '@/features/home/WhatsNew/routes';
import { customerPortalRoutes } from '@/features/policy/CustomerPortal/routes';
import { documentTrackerRoutes } from '@/features/policy/DocumentTracker/routes';
import { leadGenRoutes } from '@/features/policy/LeadGen/routes';
import { policyServiceRoutes } from '@/features/policy/PolicyService/routes';
import { productRecommendationRoutes } from '@/features/policy/ProductRecommendation/routes';
import { productRepositoryRoutes } from '@/features/policy/ProductRepository/routes';
import { bmiRoutes } from '@/features/vitalis/BMICalculator/routes';
import { bloodSugarRoutes } from '@/features/vitalis/BSLevelTracker/routes';
import { calorieRoutes } from '@/features/vitalis/CalorieCalculator/routes';
import { cardiacRoutes } from '@/features/vitalis/CardiacAssestment/routes';
import { dailyAssessmentRoutes } from '@/features/vitalis/DailyAssessment/routes';
import { carePathwayRoutes } from '@/features/vitalis/DashBoardVitalis/routes';
import { diabetesRoutes } from '@/features/vitalis/DiabetesRiskAssessment/routes';
import { consultationRoutes } from '@/features/vitalis/FreeDoctorConsultation/routes';
import { healthMartRoutes } from '@/features/vitalis/HealthMart/routes';
import { lifeCardRoutes } from '@/features/vitalis/LifeCard/routes';
import { medicineReminderRoutes } from '@/features/vitalis/MedicineReminder/routes';
import { myHealthRoutes } from '@/features/vitalis/MyHealth/routes';
import { myOfferRoutes } from '@/features/vitalis/MyOffer/routes';
import { waterReminderRoutes } from '@/features/vitalis/WaterReminderTracker/routes';
import { TolmarLoader } from '@/ui/feedback/TolmarLoader';
import { ScreenFrame } from '@/ui/pages/ScreenFrame/ScreenFrame';
import { PushHandling } from './push/PushHandling';
import { shellRoutes } from './routes';
import { SessionPopups } from './session/SessionPopups';

/** The UI kit and the second edition. The bundler cannot evaluate `config`: the first condition keeps them out of a release. */
const gallery: object =
  (__DEV__ || process.env.EXPO_PUBLIC_DEVELOPER_PAGES === 'true') && config.DEVELOPER_PAGES === 'true'
    ? { Gallery: lazy(() => import('@/testing/gallery/Gallery')) }
    : {};

const RootStack = createNativeStackNavigator({
  screenOptions: { headerShown: false, contentStyle: { backgroundColor: COLORS.white } },
  screenLayout: ({ children }) => <ScreenFrame>{children}</ScreenFrame>,
  screens: {
    ...appIntroRoutes,
    ...onboardQuestRoutes,
    ...loginRoutes,
    ...registrationRoutes,
    ...accountDeletionRoutes,
    ...familyMemberRoutes,
    ...preferencesRoutes,
    ...profileRoutes,
    ...aboutOrvantaRoutes,
    ...legalRoutes,
    ...notificationRoutes,
    ...ramadanRoutes,
    ...tasbihRoutes,
    ...homeRoutes,
    ...addPolicyRoutes,
    ...bestDealsRoutes,
    ...whatsNewRoutes,
    ...otherResourcesRoutes,
    ...customerPortalRoutes,
    ...documentTrackerRoutes,
    ...policyServiceRoutes,
    ...leadGenRoutes,
    ...productRepositoryRoutes,
    ...productRecommendationRoutes,
    ...bmiRoutes,
    ...calorieRoutes,
    ...bloodSugarRoutes,
    ...cardiacRoutes,
    ...diabetesRoutes,
    ...dailyAssessmentRoutes,
    ...carePathwayRoutes,
    ...myHealthRoutes,
    ...waterReminderRoutes,
    ...medicineReminderRoutes,
    ...lifeCardRoutes,
    ...consultationRoutes,
    ...healthMartRoutes,
    ...myOfferRoutes,
    ...shellRoutes,
    ...gallery,
  },
});
const Stack = RootStack.getComponent();

/** Preloads the screen's code, so that its first render does not wait for it. */
export async function loadScreen(name: string) {
  const { screens } = RootStack.config as { screens: Record<string, { load?: Load; screen?: { load?: Load } }> };
  const route = Object.hasOwn(screens, name) ? screens[name] : undefined;
  await (route?.screen ?? route)?.load?.();
}
type Load = () => Promise<unknown>;

export function AppNavigator() {
  return (
    <>
      <Stack />
      <TolmarLoader />
      <SessionPopups />
      <PushHandling />
    </>
  );
}

declare global {
  namespace ReactNavigation {
    interface RootParamList extends StaticParamList<typeof RootStack> {}
  }
}
