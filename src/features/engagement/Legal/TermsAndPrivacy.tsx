import type { StaticScreenProps } from '@react-navigation/native';
import { View } from 'react-native';
import { device } from '@/platform/device';
import { goBack } from '@/state/navigation';
import { HeaderAnimatedTol } from '@/ui/headers/HeaderAnimatedTol';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { PrivacyStatement } from './PrivacyStatement';
import { TandC } from './TandC';

type Props = StaticScreenProps<
  | {
      title?: string;
      type?: 'privacyPolicy' | 'termsAndConditions';
      region?: string;
      language?: string;
      useShrinkableHeader?: boolean;
    }
  | undefined
>;

/** One legal document, full screen. */
export default function TermsAndPrivacy({ route }: Props) {
  const { title = '', type, region, language = 'en', useShrinkableHeader = false } = route.params ?? {};
  const body = (
    <>
      {type === 'privacyPolicy' && <PrivacyStatement region={region} />}
      {type === 'termsAndConditions' && <TandC region={region} language={language} />}
    </>
  );
  if (useShrinkableHeader && device.os === 'android')
    return (
      <HeaderAnimatedTol title={title} shrinkHeader isProgressBar={false} showBackBtn backHandler={goBack}>
        {body}
      </HeaderAnimatedTol>
    );
  return (
    <View style={{ flex: 1 }}>
      <HeaderInnerPage title={title} onPressBack={goBack} showCloseButton={false} />
      {body}
    </View>
  );
}
