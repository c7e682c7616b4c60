/*
 * Presents DeviceChoice with a second set of title and description texts. It hands over the route
 * parameters as they are, possibly undefined, and sets no close action of its own.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useLocalization } from '@/state/LocalizationProvider';
import { DeviceChoice } from './components/DeviceChoice';
import type { PingRouteParams } from './flow/pingFlow';

type Props = StaticScreenProps<PingRouteParams | undefined>;

export default function OtpResendPreference({ route: { params } }: Props) {
  const { translate } = useLocalization();
  return (
    <DeviceChoice
      params={params}
      title={translate('login', 'OTPPreference')}
      description={translate('login', 'OTPPreferenceDescription')}
    />
  );
}
