import dayjs from 'dayjs';
import { Pressable, StyleSheet, View } from 'react-native';
import { pngSource } from '@/base/images';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import type { Offer } from '@/services/requests/homeDashboard';
import { cardSurface } from '@/ui/cards/cardStyle';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { OfferBadge } from './OfferBadge';

export function OfferRow({ offer, onPress }: { offer: Offer; onPress: () => void }) {
  const until = dayjs(offer.validity || null);
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && { backgroundColor: COLORS.selected }]}
    >
      <Picture source={pngSource(offer.imageFile)} contentFit="cover" style={styles.picture} />
      <View style={styles.texts}>
        {until.isValid() && <FontedText text={`Validity: ${until.format('MM/DD/YYYY')}`} style={styles.validity} />}
        <FontedText text={offer.title} style={styles.title} />
        <OfferBadge text={offer.description} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { ...cardSurface, flexDirection: 'row', overflow: 'hidden' },
  picture: { width: '40%', minHeight: 130 },
  texts: { flex: 1, gap: 8, padding: 12, alignItems: 'flex-start', justifyContent: 'center' },
  validity: { ...textStyles.caption, color: COLORS.darkgray2 },
  title: fontStyles.h4,
});
