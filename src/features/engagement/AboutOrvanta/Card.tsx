import { StyleSheet, View } from 'react-native';
import { fontFamily, fontSizes } from '@/base/theme/theme';
import type { useLocalization } from '@/state/LocalizationProvider';
import { CardLink } from '@/ui/cards/CardLink';
import { cardSurface } from '@/ui/cards/cardStyle';
import { Picture, type PictureProps } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  region: string;
  title?: string;
  description?: string;
  image: PictureProps['source'];
  onPress?: () => void;
  translate: ReturnType<typeof useLocalization>['translate'];
};

/** An article's summary; its footer opens the full article. */
export const Card = ({ region, title = '', description = '', image, onPress, translate }: Props) => (
  <View style={styles.card}>
    <Picture source={image} contentFit="cover" style={styles.image} />
    <View style={styles.texts}>
      <View style={styles.summary}>
        <FontedText role="heading" text={title} style={styles.title} />
        <FontedText text={description} numberOfLines={3} style={styles.description} />
      </View>
      <CardLink
        text={region === 'bd' ? translate('aboutorvanta', 'card_footer_text') : 'Read More'}
        onPress={onPress}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { ...cardSurface, flexDirection: 'row', minHeight: 160, overflow: 'hidden' },
  image: { width: '36%', maxWidth: 130 },
  texts: { flex: 1, justifyContent: 'space-between', gap: 12, padding: 14 },
  summary: { gap: 6 },
  title: { fontFamily: fontFamily.OrvantaCircular.Bold, fontSize: fontSizes.h3, lineHeight: 24 },
  description: { fontFamily: fontFamily.NotoSans.Regular, fontSize: fontSizes.secondary, lineHeight: 19 },
});
