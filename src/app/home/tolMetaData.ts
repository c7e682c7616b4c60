/*
 * Builds the four entries of the bottom navigation from the current `translate` function. In each
 * entry `text` is the fixed name typed as `Tab`, while `value` is the translated label, so a
 * change of language leaves the names alone.
 */
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import House from 'lucide-react-native/icons/house';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { supportRoutes } from '@/features/engagement/Support/routes';
import { homeRoutes } from '@/features/home/DashBoard/routes';
import { insuranceTab } from '@/features/home/MyInsurance/routes';
import { programmeTab } from '@/features/vitalis/LandingPageVitalis/routes';
import type { useLocalization } from '@/state/LocalizationProvider';
import type { Tab } from '@/state/navigation';
import type { BottomTabItem } from '@/ui/pages/BottomNavigator';
import { withProfile } from './withProfile';

type Translate = ReturnType<typeof useLocalization>['translate'];

/**
 * Wrapped once, when the module loads. Wrapping inside `tolMetaData` would create a new component
 * type on each call, and React would then unmount the tab and lose its state. The second argument
 * is the dashboard translation key for the header shown after a failed load.
 */
const ProgrammeTab = withProfile(programmeTab.LandingPageVitalis, 'vitalis');
const InsuranceTab = withProfile(insuranceTab.MyInsurance, 'my_insurance');

/** The dashboard's tabs, in the current language. */
export const tolMetaData = (translate: Translate): (BottomTabItem & { text: Tab })[] => [
  { id: 1, text: 'Home', value: translate('dashboard', 'home'), img: House, component: homeRoutes.HomeDashBoard },
  {
    id: 2,
    text: 'Vitalis',
    value: translate('dashboard', 'vitalis'),
    img: HeartPulse,
    component: ProgrammeTab,
  },
  {
    id: 3,
    text: 'My Insurance',
    value: translate('dashboard', 'my_insurance'),
    img: ShieldCheck,
    component: InsuranceTab,
  },
  {
    id: 4,
    text: 'Support',
    value: translate('dashboard', 'support'),
    img: CircleQuestionMark,
    component: supportRoutes.Support,
  },
];
