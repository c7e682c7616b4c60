import type { StaticScreenProps } from '@react-navigation/native';
import { View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { OFFER_WEB_ORIGINS } from './bodyOf';
import { NoContent } from './components/NoContent';
import { WebPage } from './components/WebPage';

/** A page of the insurer. */
export default function GeneralOffer({ route }: StaticScreenProps<{ uri?: string } | undefined>): React.JSX.Element {
  const { translate } = useLocalization();
  return (
    <View style={{ flex: 1, backgroundColor: COLORS.white }}>
      <HeaderInnerPage
        title={translate('notifications', 'message')}
        showCloseButton={false}
        onPressBack={() => open('Home')}
      />
      <WebPage address={route.params?.uri} origins={OFFER_WEB_ORIGINS} opensOthers>
        <NoContent />
      </WebPage>
    </View>
  );
}
