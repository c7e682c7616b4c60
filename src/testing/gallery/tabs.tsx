import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import House from 'lucide-react-native/icons/house';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { View } from 'react-native';
import { useLocalization } from '@/state/LocalizationProvider';
import { BottomNavigator } from '@/ui/pages/BottomNavigator';

const Page = () => <View />;

export default function Tabs() {
  const { translate } = useLocalization();
  return (
    <BottomNavigator
      data={[
        { id: 1, text: 'One', value: translate('dashboard', 'home'), img: House, component: Page },
        { id: 2, text: 'Two', value: translate('dashboard', 'vitalis'), img: HeartPulse, component: Page },
        { id: 3, text: 'Three', value: translate('dashboard', 'my_insurance'), img: ShieldCheck, component: Page },
        { id: 4, text: 'Four', value: translate('dashboard', 'support'), img: CircleQuestionMark, component: Page },
      ]}
    />
  );
}
