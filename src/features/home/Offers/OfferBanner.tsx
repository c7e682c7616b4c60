import { Pressable, StyleSheet } from 'react-native';
import { pngSource } from '@/base/images';
import { openTarget } from '@/features/home/DashBoard/openTarget';
import type { OfferBannerItem } from '@/services/requests/homeDashboard';
import { useAuth } from '@/state/AuthProvider';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { cardSurface } from '@/ui/cards/cardStyle';
import { Picture } from '@/ui/photos/Picture';
import { useWebPage } from '@/ui/sheets/ModalWithWebview/useWebPage';
import { countClick } from './bannerClick';
import { OfferBannerModal } from './OfferBannerModal';

/** An offer that the server has chosen for this user. */
export function OfferBanner({ data }: { data: OfferBannerItem }) {
  const { profile } = useAuth();
  const label = useOwnTexts({ en: 'An offer for you', bd: 'আপনার জন্য অফার' });
  const { show, sheet } = useWebPage();

  function follow() {
    if (data.navigationType === 'EXTERNAL') void countClick(data.id, profile?.uuid);
    openTarget(data.navigationType, data, show);
  }
  return (
    <>
      <Pressable
        role="button"
        aria-label={label}
        onPress={follow}
        style={({ pressed }) => [styles.card, pressed && { opacity: 0.8 }]}
      >
        <Picture source={pngSource(data.image)} contentFit="cover" style={styles.picture} />
      </Pressable>
      <OfferBannerModal {...sheet} itemId={data.id} />
    </>
  );
}

const styles = StyleSheet.create({
  card: { ...cardSurface, height: 120, marginHorizontal: 16 },
  picture: { flex: 1, borderRadius: cardSurface.borderRadius },
});
