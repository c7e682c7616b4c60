/*
 * Renders a card with a picture above its title that can be pressed anywhere. While pressed, it
 * changes its background.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { cardSurface } from '@/ui/cards/cardStyle';
import { Picture, type PictureProps } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';

/**
 * `link` is only a coloured line of text under the title; it has no press handler of its own, and
 * without it the line is left out.
 */
type Props = { title: string; picture: PictureProps['source']; link?: string; onPress: () => void };

export const PictureCard = ({ title, picture, link, onPress }: Props) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.card, pressed && { backgroundColor: COLORS.selected }]}
  >
    <Picture source={picture} contentFit="cover" style={styles.picture} />
    <View style={styles.texts}>
      <FontedText text={title} style={fontStyles.h3} />
      {link && <FontedText text={link} color={COLORS.blue2} style={styles.link} />}
    </View>
  </Pressable>
);

/**
 * The picture's height is half its width, so 300 points wide gives 150 high.
 */
const styles = StyleSheet.create({
  card: { ...cardSurface, flex: 1 },
  picture: { aspectRatio: 2, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  texts: { gap: 8, padding: 16 },
  link: textStyles.bold,
});
