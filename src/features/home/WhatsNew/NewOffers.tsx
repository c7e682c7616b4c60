import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { WholeList } from '@/features/home/DashBoard/WholeList';
import type { WhatsNewItem } from '@/services/requests/homeDashboard';
import { useLocalization } from '@/state/LocalizationProvider';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { News } from './News';
import { useNewsPage } from './useNewsPage';

type Props = StaticScreenProps<
  | {
      data?: WhatsNewItem[];
      /** Shows the page at `url` at once. */
      showModal?: boolean;
      url?: string;
    }
  | undefined
>;

export default function NewOffers({ route }: Props) {
  const { data = [], showModal = false, url } = route.params ?? {};
  const { translate } = useLocalization();
  const { showNews, sheet } = useNewsPage();

  const showAtOnce = useEffectEvent(() => showNews({ link: { url } }));
  useEffect(() => {
    if (showModal) showAtOnce();
  }, [showModal]);
  return (
    <>
      <WholeList
        title={translate('dashboard', 'whats_new_title')}
        columns={2}
        data={data}
        keyOf={({ id }) => id}
        renderItem={(item) => <News item={item} onPress={() => showNews(item)} />}
      />
      <ModalWithWebview {...sheet} />
    </>
  );
}
