import type { StaticScreenProps } from '@react-navigation/native';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { ProfileChoice } from './components/ProfileChoice';
import type { TrackedPerson } from './person';

/** `prevSelectedProfile` is the person that the tracker was showing. */
type Props = StaticScreenProps<
  { prevSelectedProfile?: TrackedPerson; prevRoute?: string; tabName?: string } | undefined
>;

export default function BSLSwitchProfile({ route }: Props) {
  const { translate } = useLocalization();
  const { prevSelectedProfile, prevRoute, tabName } = route.params ?? {};
  const origin = { prevRoute, tabName };
  return (
    <ProfileChoice
      route="BSLSwitchProfile"
      title={translate('bloodsugarlevel', 'label_switch_profile')}
      headerType="small"
      origin={origin}
      onPressClose={() => open('BSLTracking', { ...origin, selectedProfile: prevSelectedProfile })}
    />
  );
}
