/*
 * Stacks an image, a thin gradient band and a row of texts with an icon into one pressable card.
 * There are two press targets: the card runs `onPress`, and the link inside it runs `ctaPress`.
 * The remaining props are spread last, so a `style` among them replaces the card's whole style
 * list.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { logs } from '@/base/log';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { Picture, type PictureProps } from '@/ui/photos/Picture';
import { IconPlaceholder, ImagePlaceholder } from '@/ui/photos/placeholders';
import { FontedText } from '@/ui/text/FontedText';
import { CardLink } from './CardLink';
import { cardSurface, style } from './cardStyle';

type Props = Omit<PressableProps, 'children'> & {
  image?: PictureProps['source'];
  cardTitle?: string;
  description?: string;
  /**
   * The link's text; without it there is no link, and `ctaPress` cannot run.
   */
  footerText?: string;
  icon?: PictureProps['source'];
  /**
   * A press on the link is taken by the link and does not run the card's `onPress` as well.
   */
  ctaPress?: () => void;
  /**
   * Comes before `customContainerStyle`, which wins where both set the same property.
   */
  ContainerStyle?: StyleProp<ViewStyle>;
  customContainerStyle?: StyleProp<ViewStyle>;
};

/** An image above title, description and icon. */
export const ImageTextIconCard = ({
  image = ImagePlaceholder,
  cardTitle = 'CardTitle prop',
  description = 'description prop',
  footerText,
  icon = IconPlaceholder,
  onPress = logs('onPress prop'),
  ctaPress = logs('ctaPress prop'),
  ContainerStyle,
  customContainerStyle,
  ...rest
}: Props) => (
  <Pressable role="button" onPress={onPress} style={[styles.card, ContainerStyle, customContainerStyle]} {...rest}>
    <Picture source={image} contentFit="cover" style={styles.image} />
    <LinearGradient
      colors={[COLORS.dot3, COLORS.blue1, COLORS.blue1]}
      locations={[0, 0.6, 0.9]}
      start={{ x: 1, y: 0.5 }}
      end={{ x: 0, y: 0.5 }}
      style={styles.band}
    />
    <View style={styles.row}>
      <View style={styles.texts}>
        <FontedText text={cardTitle} style={style.cardTitleStyle} />
        <FontedText text={description} numberOfLines={2} style={style.descriptionStyle} />
        <CardLink text={footerText} numberOfLines={1} onPress={ctaPress} textStyle={styles.footer} />
      </View>
      <View style={styles.iconColumn}>
        <Picture source={icon} contentFit="contain" style={styles.icon} />
      </View>
    </View>
  </Pressable>
);

/**
 * The image takes up spare height and keeps at least 120, while the band and the row keep their
 * own. The band's gradient runs from right to left and reaches `blue1` after 0.6 of the way, so
 * the left 40% is plain.
 */
const styles = StyleSheet.create({
  card: { ...cardSurface, flex: 1, overflow: 'hidden' },
  image: { width: '100%', flexGrow: 1, minHeight: 120 },
  band: { height: 7 },
  row: { flexDirection: 'row', padding: 15 },
  texts: { flex: 0.9, gap: 6 },
  iconColumn: { flex: 0.1, alignItems: 'flex-end' },
  icon: { width: 30, height: 30 },
  footer: { fontFamily: fontFamily.OrvantaCircular.Bold },
});
