import type { StyleProp, ViewStyle } from 'react-native';
import { News } from '@/features/home/WhatsNew/News';
import { useNewsPage } from '@/features/home/WhatsNew/useNewsPage';
import type { WhatsNewItem } from '@/services/requests/homeDashboard';
import { useLocalization } from '@/state/LocalizationProvider';
import { CardCarousel } from '@/ui/cards/CardCarousel/CardCarousel';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';

type Props = { data: WhatsNewItem[]; onPressNext: () => void; style?: StyleProp<ViewStyle> };

/** News and offers that the server has chosen. */
export function WhatsNew({ data, onPressNext, style }: Props) {
  const { translate } = useLocalization();
  const { showNews, sheet } = useNewsPage('WhatsNew');
  return (
    <>
      <CardCarousel
        title={translate('dashboard', 'whats_new_title')}
        onPressNext={onPressNext}
        data={data}
        keyOf={({ id }) => id}
        renderCard={(item) => <News item={item} onPress={() => showNews(item)} />}
        cardWidth={200}
        gap={12}
        style={style}
      />
      <ModalWithWebview {...sheet} />
    </>
  );
}
