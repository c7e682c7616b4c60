/*
 * Shows one medicine with its pack and price, and either an add button or a stepper, depending on
 * whether the cart holds it. The quantity is read from the global store and changed through
 * `addToCart`, so the card keeps no state of its own.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily, fontStyles } from '@/base/theme/theme';
import type { MedEasyProduct } from '@/services/requests/healthMart';
import { useGlobalStore } from '@/state/globalStore';
import { FontedText } from '@/ui/text/FontedText';
import { addToCart, fullName, priceOf } from '../cart';
import { QuantityStepper } from './QuantityStepper';

/** A medicine in the catalogue, with its quantity in the cart. */
export function MedEasyProductCard({ product }: { product: MedEasyProduct }) {
  // The selector returns a plain number, so a change to another product's line does not re-render
  // this card.
  const quantity = useGlobalStore(({ cart }) => cart.items.find(({ id }) => id === product.id)?.quantity ?? 0);
  // A product without unit prices gets empty strings, which `filter(Boolean)` drops from the pack
  // text together with its separator.
  const { unit_size = '', unit = '' } = product.unit_prices[0] ?? {};
  // Without a usable price, both the price and the add button are left out, yet a product already
  // in the cart keeps its stepper. `priceOf` gives undefined rather than 0, so `price &&` never
  // leaves a bare zero to render outside a text element.
  const price = priceOf(product);
  const name = fullName(product);
  const add = (more: number) => addToCart(product, more);
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <FontedText text={name} style={styles.name} />
        <FontedText
          text={[product.generic_name, `${unit_size}${unit}`].filter(Boolean).join(' - ')}
          style={styles.pack}
        />
        {price && <FontedText text={`৳${price}`} style={fontStyles.h4} />}
      </View>
      {quantity > 0 ? (
        <QuantityStepper name={name} quantity={quantity} onChange={add} />
      ) : (
        price && (
          <Pressable
            role="button"
            aria-label={`Add to Cart: ${name}`}
            onPress={() => add(1)}
            style={({ pressed }) => [styles.button, pressed && { opacity: 0.5 }]}
          >
            <FontedText text="Add to Cart" color={COLORS.blue2} style={styles.buttonText} />
          </Pressable>
        )
      )}
    </View>
  );
}

const { NotoSans } = fontFamily;
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 16 },
  texts: { flex: 1, gap: 4 },
  name: { fontFamily: NotoSans.SemiBold, fontSize: 14, lineHeight: 20 },
  pack: { ...textStyles.caption, color: COLORS.darkgray2 },
  button: { minHeight: 44, justifyContent: 'center', paddingLeft: 8 },
  buttonText: textStyles.bold,
});
