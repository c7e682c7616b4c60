/*
 * Draws one cart line as a horizontal scroller: the name, stepper and amount fill the window's
 * width, and the remove button lies beyond the right edge. Both the stepper and the button change
 * the shared cart directly, so the parent only passes the line and needs no callbacks.
 */
import Trash2 from 'lucide-react-native/icons/trash-2';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import type { CartLine } from '@/state/globalStore';
import { FontedText } from '@/ui/text/FontedText';
import { useWords } from '@/ui/text/words';
import { addToCart, fullName, lineAmount, removeFromCart } from '../cart';
import { cartStyles } from './cartStyles';
import { QuantityStepper } from './QuantityStepper';

/**
 * Serves as both the button's width and the snap offset, which must agree for the scroller to rest
 * with the button fully revealed.
 */
const REMOVE_WIDTH = 80;

/** A cart line. Swiping left reveals its remove button. */
export function CartItem({ line }: { line: CartLine }) {
  const { width } = useWindowDimensions();
  const words = useWords();
  const name = fullName(line);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToOffsets={[REMOVE_WIDTH]}
      bounces={false}
      style={styles.line}
    >
      <View style={[cartStyles.row, { width }]}>
        <FontedText text={name} style={cartStyles.name} />
        <QuantityStepper name={name} quantity={line.quantity} onChange={(more) => addToCart(line, more)} />
        <FontedText text={lineAmount(line)} style={cartStyles.amount} />
      </View>
      <Pressable
        role="button"
        aria-label={`${words.remove}: ${name}`}
        onPress={() => removeFromCart(line)}
        style={({ pressed }) => [styles.remove, pressed && { opacity: 0.7 }]}
      >
        <Trash2 size={24} color={COLORS.white} />
      </Pressable>
    </ScrollView>
  );
}

/**
 * `flexGrow: 0` keeps the scroller from stretching beyond the height of its row.
 */
const styles = StyleSheet.create({
  line: { flexGrow: 0, borderBottomWidth: 1, borderBottomColor: COLORS.gray },
  remove: { width: REMOVE_WIDTH, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.red },
});
