/*
 * Draws a product as a card: picture, category pill and texts form one pressable face that opens
 * the product's details. The flags choose between a compact card with a shortened description and
 * a detailed one with a price and a contact button. That button sits below the face, not inside
 * it, so pressing it opens the lead form and not the details. The label and handler of the button
 * are exported, so other screens can offer the same action.
 */
import Award from 'lucide-react-native/icons/award';
import { Pressable, StyleSheet, View } from 'react-native';
import { pngSource } from '@/base/images';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily, fontStyles } from '@/base/theme/theme';
import type { Product } from '@/services/requests/products';
import { open } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { cardSurface } from '@/ui/cards/cardStyle';
import { Picture, type PictureProps } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';
import { Price } from './Price';

/**
 * The two layout flags combine. With `isPriceFirst` the price stands above the title, detailed or
 * not; with `isDetailed` alone it stands below the title; with neither, no price is shown. It is
 * never shown twice.
 */
type Props = {
  /**
   * The image name may be absent because `picture` can replace it; the name is only used to build
   * the default for `picture`.
   */
  product: Omit<Product, 'productImage'> & { productImage?: string };
  /** Overrides the image from the server. */
  picture?: PictureProps['source'];
  /** Shows the price, the full description and the button to contact an associate. */
  isDetailed?: boolean;
  /**
   * Adds a badge over the picture's top right corner. It is positioned absolutely, so the rest of
   * the card does not move.
   */
  isBestMatch?: boolean;
  /** Renders the price above the title. */
  isPriceFirst?: boolean;
};

export const CONSULT = 'Consult With A Financial Associate';
/**
 * Passes the 'Premium' membership whichever product the card shows. It takes no arguments, so it
 * can serve directly as a press handler.
 */
export const consult = () => open('LeadGenForm', { membership: 'Premium' });

/** An insurance product; a tap opens its details. */
export const ProductCard = ({
  product: { id, productImage, productCategory, title, premium, productDescription },
  picture = pngSource(productImage),
  isDetailed = false,
  isBestMatch = false,
  isPriceFirst = false,
}: Props) => (
  <View style={styles.card}>
    <Pressable
      role="button"
      onPress={() => open('ProductDetails', { productId: id })}
      style={({ pressed }) => [styles.face, pressed && { backgroundColor: COLORS.selected }]}
    >
      <Picture source={picture} contentFit="cover" style={styles.picture} />
      {isBestMatch && (
        <View style={styles.badge}>
          <Award size={16} color={COLORS.darkestgray} />
          <FontedText text="Best Match" style={styles.category} />
        </View>
      )}
      <View style={styles.pill}>
        <FontedText text={productCategory} color={COLORS.white} style={styles.category} />
      </View>
      <View style={styles.texts}>
        {isPriceFirst && <Price premium={premium} />}
        <FontedText text={title} style={isDetailed ? fontStyles.h3 : fontStyles.h4} />
        {isDetailed && !isPriceFirst && <Price premium={premium} />}
        {isDetailed ? (
          <Paragraph style={styles.text}>
            <FontedText text={productDescription} style={styles.text} />
            <FontedText text=" Learn More" color={COLORS.blue2} style={[styles.text, styles.bold]} />
          </Paragraph>
        ) : (
          <FontedText text={productDescription} numberOfLines={3} style={styles.text} />
        )}
      </View>
    </Pressable>
    {isDetailed && (
      <View style={styles.foot}>
        <OrvantaButton isFullWidth text={CONSULT} onPress={consult} />
      </View>
    )}
  </View>
);

const { NotoSans } = fontFamily;
/**
 * The pill's minimum height, from which its other measures follow: a top margin of -15 pulls it
 * halfway over the picture's lower edge, and a radius of 15 makes its ends round.
 */
const PILL = 30;
/**
 * `flex` on the card and `flexGrow` on the face let the face take up spare height, which keeps the
 * button at the bottom when a card is stretched.
 */
const styles = StyleSheet.create({
  card: { ...cardSurface, flex: 1 },
  face: { flexGrow: 1, borderRadius: 8 },
  // Matches the images' aspect ratio, so they are not cropped.
  picture: { aspectRatio: 2, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  badge: {
    position: 'absolute',
    top: 12,
    right: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 14,
    backgroundColor: COLORS.yellow,
  },
  pill: {
    alignSelf: 'center',
    justifyContent: 'center',
    minHeight: PILL,
    marginTop: -PILL / 2,
    paddingHorizontal: 16,
    borderWidth: 2,
    borderColor: COLORS.white,
    borderRadius: PILL / 2,
    backgroundColor: COLORS.teal1,
  },
  category: { fontFamily: NotoSans.Bold, fontSize: 12, lineHeight: 17 },
  texts: { padding: 16, paddingTop: 8, gap: 4 },
  text: textStyles.regular,
  bold: { fontFamily: NotoSans.Bold },
  foot: { paddingHorizontal: 16, paddingBottom: 16 },
});
