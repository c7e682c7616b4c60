/*
 * Hands the route parameters and its own wording to DeviceChoice. Closing leads to the dashboard
 * only when the source is the deletion's choosing step; another source, or a route without
 * parameters, passes undefined and leaves closing to DeviceChoice.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { DeviceChoice } from './components/DeviceChoice';
import { type PingRouteParams, SOURCE } from './flow/pingFlow';

type Props = StaticScreenProps<PingRouteParams | undefined>;

export default function OTPPreference({ route: { params } }: Props) {
  const { translate } = useLocalization();
  return (
    <DeviceChoice
      params={params}
      title={translate('login', 'otp_preference')}
      description={translate('login', 'otp_preference_description')}
      onClose={params?.source === SOURCE.deletion.choose ? () => open('dashboard') : undefined}
    />
  );
}
