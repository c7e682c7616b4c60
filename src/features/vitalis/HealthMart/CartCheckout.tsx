/*
 * Shows the cart before delivery details are entered. The lines and the total come from the global
 * store, so the screen follows changes to the cart while it is open. With items it offers the fee
 * explanation, the total and a button to the delivery form; without them it shows an empty message
 * and no way forward. The only state of its own is whether the fee sheet is visible.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { useGlobalStore } from '@/state/globalStore';
import { open } from '@/state/navigation';
import { HeaderAnimatedTol } from '@/ui/headers/HeaderAnimatedTol';
import { BottomBar } from '@/ui/pages/BottomBar';
import { BottomInset } from '@/ui/pages/BottomInset';
import { FontedText } from '@/ui/text/FontedText';
import { CartItem } from './components/CartItem';
import { cartStyles } from './components/cartStyles';
import { DeliveryFees } from './components/DeliveryFees';
import { MedEasyLogo } from './components/MedEasyLogo';
import { OrderPreviewNotice } from './components/OrderPreviewNotice';

/**
 * Back and close share this fixed destination, so neither depends on how the member reached the
 * checkout.
 */
const goToCatalogue = () => open('MedEasyProducts');

export default function CartCheckout() {
  // `totalAmount` is read as stored, not added up here. Code that changes `items` must therefore
  // keep it in step, or the total row would disagree with the lines above it.
  const { items, totalAmount } = useGlobalStore(({ cart }) => cart);
  const [isFeeShown, setIsFeeShown] = useState(false);
  // The conditions compare the length instead of using it directly, because `0 && ...` yields the
  // number 0, which React Native cannot render outside a text element. `BottomInset` takes the
  // place of the bottom bar when the cart is empty.
  return (
    <>
      <HeaderAnimatedTol
        shrinkHeader
        title="Checkout"
        showBackBtn
        backHandler={goToCatalogue}
        showCloseBtn
        closeHandler={goToCatalogue}
        isProgressBar={false}
      >
        <ScrollView contentContainerStyle={styles.content}>
          <OrderPreviewNotice style={cartStyles.notice} />
          <FontedText role="heading" text="Products In Your Cart" style={cartStyles.heading} />
          <View style={styles.provider}>
            <FontedText text="Provider:" style={styles.text} />
            <MedEasyLogo />
          </View>
          <View style={cartStyles.heads}>
            <FontedText text="Item" style={[cartStyles.head, styles.item]} />
            <FontedText text="QTY" style={[cartStyles.head, styles.quantity]} />
            <FontedText text="Price" style={[cartStyles.head, styles.price]} />
          </View>
          {items.length === 0 && <FontedText text="Your cart is empty" color={COLORS.darkgray2} style={styles.empty} />}
          {items.map((line) => (
            <CartItem key={line.id} line={line} />
          ))}
          {items.length > 0 && (
            <>
              <View style={[cartStyles.row, cartStyles.divided]}>
                <FontedText text="Delivery fee" style={cartStyles.name} />
                <View style={styles.fee}>
                  <FontedText text="Will be added later" style={styles.text} />
                  <FontedText text="Learn More" style={styles.link} onTextPress={() => setIsFeeShown(true)} />
                </View>
              </View>
              <View accessible style={cartStyles.row}>
                <FontedText text="Total" style={[cartStyles.name, cartStyles.total]} />
                <FontedText text={`৳${totalAmount}`} style={cartStyles.total} />
              </View>
            </>
          )}
          {!items.length && <BottomInset />}
        </ScrollView>
        {items.length > 0 && <BottomBar text="Checkout" onPress={() => open('DeliveryInformation')} />}
      </HeaderAnimatedTol>
      <DeliveryFees isVisible={isFeeShown} onClose={() => setIsFeeShown(false)} />
    </>
  );
}

/**
 * Declared below the component that uses the styles, which works because the component first runs
 * after the whole module has been evaluated.
 */
const { NotoSans } = fontFamily;
/**
 * Quantity and price have fixed widths and the item heading takes the rest: in a row with 328 of
 * inner width, 328 - 108 - 72 leaves 148, less any gaps. In `link`, the colour follows the spread
 * so that it wins over one from `textStyles.bold`, and the padding enlarges the area that can be
 * tapped.
 */
const styles = StyleSheet.create({
  content: { paddingVertical: 16 },
  provider: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12, paddingHorizontal: 16 },
  text: textStyles.regular,
  item: { flex: 1 },
  quantity: { width: 108, textAlign: 'center' },
  price: { width: 72, textAlign: 'right' },
  empty: { padding: 32, fontFamily: NotoSans.Regular, fontSize: 16, lineHeight: 24, textAlign: 'center' },
  fee: { alignItems: 'flex-end' },
  link: { paddingVertical: 12, ...textStyles.bold, color: COLORS.blue2 },
});
