/*
 * Draws a pressable card with texts on the left and a square picture on the right. A press
 * anywhere on it runs `onPress` and tints the background while it lasts.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { pngSource } from '@/base/images';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { cardSurface } from './cardStyle';

type Props = {
  title: string;
  description: string;
  /** A PNG image as bare base64. */
  picture: string;
  /** The whole card is pressable. */
  link?: string;
  /**
   * Serves the link text too, which has no press handler of its own.
   */
  onPress: () => void;
};

export const VendorRow = ({ title, description, picture, link, onPress }: Props) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.card, pressed && { backgroundColor: COLORS.selected }]}
  >
    <View style={styles.texts}>
      <FontedText text={title} style={fontStyles.h3} />
      <FontedText text={description} style={styles.description} />
      {link && <FontedText text={link} color={COLORS.blue2} style={styles.link} />}
    </View>
    <Picture source={pngSource(picture)} contentFit="contain" style={styles.picture} />
  </Pressable>
);

/**
 * The picture takes 30% of the width inside the padding and the texts take what is left. In a card
 * 332 wide, 300 remain after the padding, so the picture is 90 by 90 and the texts get 300 - 90 -
 * 16 = 194.
 */
const styles = StyleSheet.create({
  card: { ...cardSurface, flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  texts: { flex: 1, gap: 4 },
  description: textStyles.regular,
  link: { marginTop: 8, ...textStyles.bold },
  picture: { width: '30%', aspectRatio: 1, borderRadius: 8 },
});
