/*
 * Renders a pressable card whose picture fills the background, with a title, an optional logo and
 * a subtitle over it. The picture comes first in the tree, so the texts are painted on top.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { cardSurface } from '@/ui/cards/cardStyle';
import { Picture, type PictureProps } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  title: string;
  /** Rendered below the title. */
  logo?: ReactNode;
  subtitle: string;
  /** Covers the card at any aspect ratio; `picturePlace` names the corner that stays visible. */
  picture: PictureProps['source'];
  /**
   * Matters because `cover` crops whatever exceeds the card; the default keeps the top right of
   * the picture in view.
   */
  picturePlace?: PictureProps['contentPosition'];
  onPress: () => void;
};

export const PartnerCard = ({ title, logo, subtitle, picture, picturePlace = 'right top', onPress }: Props) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.card, pressed && { opacity: 0.7 }]}>
    <Picture source={picture} contentFit="cover" contentPosition={picturePlace} style={StyleSheet.absoluteFill} />
    <View style={styles.texts}>
      <FontedText text={title} style={styles.title} />
      {logo}
      <FontedText text={subtitle} style={styles.subtitle} />
    </View>
  </Pressable>
);

/**
 * Cards share the free space of their parent and may shrink, but not below a height of 96.
 * `overflow` clips the picture to the card.
 */
const styles = StyleSheet.create({
  card: { ...cardSurface, flexGrow: 1, flexShrink: 1, flexBasis: 'auto', minHeight: 96, overflow: 'hidden' },
  texts: { padding: 12, gap: 4 },
  title: { ...fontStyles.h4, color: COLORS.darkestgray },
  subtitle: textStyles.caption,
});
