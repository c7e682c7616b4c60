/*
 * Places an image on the left and a column of titles, description and link on the right. The
 * caller can restyle the card, the text column and the link separately. The image needs the card's
 * `maxHeight` as a number of its own, so the container style, which may be a nested array, is
 * flattened to read it.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily, fontSizes } from '@/base/theme/theme';
import { device } from '@/platform/device';
import { Picture, type PictureProps } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { CardLink } from './CardLink';
import { cardSurface } from './cardStyle';

type Props = {
  cardImage?: PictureProps['source'];
  titleLine1?: string;
  titleLine2?: string;
  /**
   * Cut off after four lines; left out or empty, it takes no space.
   */
  description?: string;
  linkText?: string;
  onTextPress?: () => void;
  /**
   * The size of `titleLine1` only; `titleLine2` stays at `fontSizes.h3`.
   */
  textFont?: number;
  /** Its `maxHeight` applies to the image too. */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Applied last to the column that holds the texts and the link.
   */
  colomContainer?: StyleProp<ViewStyle>;
  /**
   * Reaches the link's text, not the titles or the description.
   */
  customTextStyle?: StyleProp<TextStyle>;
};

/** An image beside the texts; only the link reacts to a press. */
export const CardWithLogoIllustration = ({
  cardImage,
  titleLine1,
  titleLine2,
  description,
  linkText,
  onTextPress,
  textFont = fontSizes.h3,
  containerStyle,
  colomContainer,
  customTextStyle,
}: Props) => (
  <View style={[styles.card, containerStyle]}>
    <View style={styles.picture}>
      <Picture
        source={cardImage}
        contentFit="contain"
        style={[styles.image, { maxHeight: StyleSheet.flatten(containerStyle)?.maxHeight }]}
      />
    </View>
    <View style={[styles.texts, colomContainer]}>
      <View>
        <FontedText text={titleLine1} fontSize={textFont} style={styles.title} />
        {titleLine2 ? <FontedText text={titleLine2} fontSize={fontSizes.h3} style={styles.title} /> : null}
        {description ? <FontedText text={description} numberOfLines={4} style={styles.description} /> : null}
      </View>
      <CardLink text={linkText} onPress={onTextPress} textStyle={customTextStyle} />
    </View>
  </View>
);

const { NotoSans } = fontFamily;
/**
 * `title` sets no font size, since that comes from the `fontSize` prop. Its line height is fixed
 * and does not follow a larger `textFont`.
 */
const styles = StyleSheet.create({
  card: { ...cardSurface, flexDirection: 'row', minHeight: 152 },
  picture: { flex: 3, justifyContent: 'center' },
  image: { width: 130, height: 152 },
  texts: { flex: 4, justifyContent: 'space-between', padding: 14, gap: 8 },
  title: { fontFamily: NotoSans.Bold, lineHeight: device.os === 'android' ? 24 : 22 },
  description: textStyles.regular,
});
