import { Image } from 'expo-image';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { pngSource } from '../../../base/images';
import { COLORS } from '../../../base/palette';
import { fontFamily, fontStyles } from '../../../base/theme';
import type { Product } from '../../../services/requests/products';
import { open } from '../../../state/navigation';
import { CardCarousel } from '../../../ui/CardCarousel/CardCarousel';
import { cardSurface } from '../../../ui/cardStyle';
import { FontedText } from '../../../ui/FontedText/FontedText';

type Props = { title: string; data: Product[]; onPressNext: () => void; style?: StyleProp<ViewStyle> };

/** What the insurer sells, on the home and insurance tabs. */
export const ProductRepository = ({ title, data, onPressNext, style }: Props) => (
  <CardCarousel
    title={title}
    onPressNext={onPressNext}
    data={data}
    keyOf={({ id }) => id}
    renderCard={(product) => <ProductCard product={product} />}
    style={style}
  />
);

const ProductCard = ({
  product: { id, productImage, productCategory, title, productDescription },
}: {
  product: Product;
}) => (
  <Pressable
    role="button"
    onPress={() => open('ProductDetails', { productId: id })}
    style={({ pressed }) => [styles.card, pressed && { backgroundColor: COLORS.selected }]}
  >
    <Image source={pngSource(productImage)} contentFit="cover" style={styles.picture} />
    <View style={styles.pill}>
      <FontedText text={productCategory} color={COLORS.white} style={styles.category} />
    </View>
    <View style={styles.texts}>
      <FontedText text={title} style={fontStyles.h4} />
      <FontedText text={productDescription} numberOfLines={3} style={styles.text} />
    </View>
  </Pressable>
);

const { NotoSans } = fontFamily;
const PILL = 30;
const styles = StyleSheet.create({
  card: { ...cardSurface, flex: 1 },
  picture: { height: 160, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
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
  text: { fontFamily: NotoSans.Regular, fontSize: 14, lineHeight: 20 },
});
