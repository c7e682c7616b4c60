import type { StaticScreenProps } from '@react-navigation/native';
import { WholeList } from '@/features/home/DashBoard/WholeList';
import type { ExternalResource } from '@/services/requests/homeDashboard';
import { useLocalization } from '@/state/LocalizationProvider';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { useWebPage } from '@/ui/sheets/ModalWithWebview/useWebPage';
import { Resource } from './Resource';

type Props = StaticScreenProps<{ data?: ExternalResource[] } | undefined>;

export default function OtherResources({ route }: Props) {
  const { translate } = useLocalization();
  const { show, sheet } = useWebPage();
  return (
    <>
      <WholeList
        title={translate('dashboard', 'other_resources_title')}
        data={route.params?.data ?? []}
        keyOf={(_, index) => index}
        renderItem={(resource) => <Resource resource={resource} showPage={show} />}
      />
      <ModalWithWebview {...sheet} />
    </>
  );
}
