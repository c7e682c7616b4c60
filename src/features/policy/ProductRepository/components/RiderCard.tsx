/*
 * Draws one rider as a row, with its picture on the left and its title and description on the
 * right, and opens ProductDetails with the rider's id when tapped.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { pngSource } from '@/base/images';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import type { Product } from '@/services/requests/products';
import { open } from '@/state/navigation';
import { cardSurface } from '@/ui/cards/cardStyle';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';

/** A rider. A tap shows it in place of the current product. */
export const RiderCard = ({ item: { id, productImage, title, productDescription } }: { item: Product }) => (
  <Pressable
    role="button"
    onPress={() => open('ProductDetails', { productId: id })}
    style={({ pressed }) => [styles.card, pressed && { backgroundColor: COLORS.selected }]}
  >
    <Picture source={pngSource(productImage)} contentFit="cover" style={styles.picture} />
    <View style={styles.texts}>
      <FontedText text={title} style={fontStyles.h4} />
      <FontedText text={productDescription} style={styles.text} />
    </View>
  </Pressable>
);

/**
 * The shared surface is spread first so that the keys after it win. The minimum height of 104
 * equals that of the riders' placeholder in ProductDetails, and a long description can make the
 * card taller.
 */
const styles = StyleSheet.create({
  card: { ...cardSurface, flexDirection: 'row', minHeight: 104 },
  picture: { width: '40%', borderTopLeftRadius: 8, borderBottomLeftRadius: 8 },
  texts: { flex: 1, justifyContent: 'center', gap: 4, padding: 12 },
  text: textStyles.regular,
});
