/*
 * Shows the order for a last look before it is confirmed. The product lines and total come from
 * the cart in the global store, while the delivery details are the fixed sample rows below,
 * whatever was typed into the form. Confirming opens the confirmation page and empties the cart;
 * no request is made here. The back button returns to the form and the close button to the
 * catalogue.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { useGlobalStore } from '@/state/globalStore';
import { open } from '@/state/navigation';
import { HeaderAnimatedTol } from '@/ui/headers/HeaderAnimatedTol';
import { BottomBar } from '@/ui/pages/BottomBar';
import { FontedText } from '@/ui/text/FontedText';
import { emptyCart, fullName, lineAmount, totalOf } from './cart';
import { cartStyles } from './components/cartStyles';
import { MedEasyLogo } from './components/MedEasyLogo';
import { OrderPreviewNotice } from './components/OrderPreviewNotice';

/** Sample data: no service takes orders yet, so the form passes nothing on. */
const delivery = [
  ['Full Name', 'Sample Customer'],
  ['Mobile number', '+880 1700 000 000'],
  ['Location', 'House 1, Road 1, Dhanmondi, Dhaka'],
] as const;

/**
 * Runs only with items in the cart, since the button is disabled without them.
 */
function confirm() {
  open('MedEasyConfirmationPage');
  // Comes after the navigation because this screen is subscribed to the items: emptying them first
  // could show it with no lines and a disabled button before it is left.
  emptyCart();
}

export default function DeliverySummary() {
  // Selects the items alone, so changes elsewhere in the cart do not render this screen again. The
  // total is worked out from these same items by `totalOf`, so it cannot differ from the lines
  // shown, unlike a separately stored amount.
  const items = useGlobalStore(({ cart }) => cart.items);
  // Each product row is one accessible element, so a screen reader reads the name together with
  // its amount; the total and the delivery pairs work the same way. There is no message for an
  // empty cart: the headings and the total row stay, and the disabled button is what stops the
  // order.
  return (
    <HeaderAnimatedTol
      shrinkHeader
      title="Delivery Summary"
      showBackBtn
      backHandler={() => open('DeliveryInformation')}
      showCloseBtn
      closeHandler={() => open('MedEasyProducts')}
      isProgressBar={false}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <OrderPreviewNotice style={cartStyles.notice} />
        <FontedText role="heading" text="Products In Your Cart" style={cartStyles.heading} />
        <View style={[cartStyles.heads, styles.heads]}>
          <FontedText text="Item" style={cartStyles.head} />
          <FontedText text="Price (tk)" style={cartStyles.head} />
        </View>
        {items.map((line) => (
          <View key={line.id} accessible style={[cartStyles.row, cartStyles.divided]}>
            <FontedText text={fullName(line)} style={cartStyles.name} />
            <FontedText text={lineAmount(line)} style={cartStyles.amount} />
          </View>
        ))}
        <View accessible style={cartStyles.row}>
          <FontedText text="Total" style={[cartStyles.name, cartStyles.total]} />
          <FontedText text={`৳${totalOf(items)}`} style={cartStyles.total} />
        </View>
        <FontedText role="heading" text="Delivery info" style={[cartStyles.heading, styles.delivery]} />
        {delivery.map(([label, value]) => (
          <View key={label} accessible style={styles.pair}>
            <FontedText text={label} color={COLORS.darkgray2} style={styles.label} />
            <FontedText text={value} style={styles.value} />
          </View>
        ))}
      </ScrollView>
      <BottomBar text="Confirm Order" isDisabled={!items.length} onPress={confirm}>
        <View style={styles.partner}>
          <FontedText text="This order will be fulfilled by" style={styles.label} />
          <MedEasyLogo />
        </View>
      </BottomBar>
    </HeaderAnimatedTol>
  );
}

/**
 * The fonts are taken from the theme here because `value` sets its own family and size instead of
 * using one of the shared text styles.
 */
const { NotoSans } = fontFamily;
/**
 * `heads` is applied after `cartStyles.heads`, so it wins where both set a property. It pushes the
 * two headings to opposite edges, as this table has no quantity column to place between them.
 */
const styles = StyleSheet.create({
  content: { paddingVertical: 16 },
  heads: { justifyContent: 'space-between', marginTop: 12 },
  delivery: { marginTop: 16 },
  pair: { paddingTop: 12, paddingHorizontal: 16 },
  label: textStyles.caption,
  value: { fontFamily: NotoSans.SemiBold, fontSize: 16, lineHeight: 24 },
  partner: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, paddingTop: 12 },
});
