import type { StyleProp, ViewStyle } from 'react-native';
import { Resource } from '@/features/home/OtherResources/Resource';
import type { ExternalResource } from '@/services/requests/homeDashboard';
import { useLocalization } from '@/state/LocalizationProvider';
import { CardCarousel } from '@/ui/cards/CardCarousel/CardCarousel';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { useWebPage } from '@/ui/sheets/ModalWithWebview/useWebPage';

type Props = { data: ExternalResource[]; onPressNext: () => void; style?: StyleProp<ViewStyle> };

export function OtherResources({ data, onPressNext, style }: Props) {
  const { translate } = useLocalization();
  const { show, sheet } = useWebPage();
  return (
    <>
      <CardCarousel
        title={translate('dashboard', 'other_resources_title')}
        onPressNext={onPressNext}
        data={data}
        keyOf={(_, index) => index}
        renderCard={(resource) => <Resource resource={resource} showPage={show} />}
        style={style}
      />
      <ModalWithWebview {...sheet} executeJavascript={false} />
    </>
  );
}
