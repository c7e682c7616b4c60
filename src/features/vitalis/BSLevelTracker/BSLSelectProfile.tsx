import type { StaticScreenProps } from '@react-navigation/native';
import { emit } from '@/base/events';
import { useBackKey } from '@/state/hooks/useBackKey';
import { useLocalization } from '@/state/LocalizationProvider';
import { returnTo } from '@/state/navigation';
import { ProfileChoice } from './components/ProfileChoice';

/** `refreshMyHealth` means that the result lists are stale. */
type Props = StaticScreenProps<{ prevRoute?: string; tabName?: string; refreshMyHealth?: boolean } | undefined>;

export default function BSLSelectProfile({ route }: Props) {
  const { translate } = useLocalization();
  const { prevRoute, tabName, refreshMyHealth } = route.params ?? {};

  function close() {
    if (refreshMyHealth) emit('refreshMyHealthList');
    returnTo(prevRoute || 'dashboard', { screen: tabName });
  }
  useBackKey(close);
  return (
    <ProfileChoice
      route="BSLSelectProfile"
      title={translate('bloodsugarlevel', 'select_profile_page_title')}
      origin={{ prevRoute, tabName }}
      onPressClose={close}
    />
  );
}
