/*
 * Shows a quantity between a minus and a plus button. It holds no count itself: a press reports a
 * step of 1 or -1, and the new number appears once the parent passes it back as `quantity`.
 */
import type { LucideIcon } from 'lucide-react-native';
import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontStyles } from '@/base/theme/theme';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  /** The product name, for screen readers. */
  name: string;
  /**
   * No lower limit is applied here; a press on minus at 1 still reports -1, and the cart then
   * removes the line.
   */
  quantity: number;
  /** Called with 1 or -1. */
  onChange: (more: number) => void;
};

/**
 * Each label is joined with the product name, as in "One less: Napa", so that steppers in a list
 * can be told apart.
 */
const en = { less: 'One less', more: 'One more' };
const bd: typeof en = { less: 'একটি কম', more: 'আরও একটি' };

export function QuantityStepper({ name, quantity, onChange }: Props) {
  const words = useOwnTexts({ en, bd });
  return (
    <View style={styles.row}>
      <StepButton icon={Minus} label={`${words.less}: ${name}`} onPress={() => onChange(-1)} />
      <FontedText aria-live="polite" text={quantity} color={COLORS.blue2} style={styles.quantity} />
      <StepButton icon={Plus} label={`${words.more}: ${name}`} onPress={() => onChange(1)} />
    </View>
  );
}

const StepButton = ({ icon: Icon, label, onPress }: { icon: LucideIcon; label: string; onPress: () => void }) => (
  <Pressable
    role="button"
    aria-label={label}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && { opacity: 0.5 }]}
  >
    <View style={styles.circle}>
      <Icon size={16} color={COLORS.blue2} />
    </View>
  </Pressable>
);

/**
 * The pressable area is 44 by 44 although the visible circle is only 28 wide. The quantity's
 * minimum width keeps the buttons still when the digits change.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  quantity: { ...fontStyles.h4, minWidth: 20, textAlign: 'center' },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    borderWidth: 1,
    borderColor: COLORS.blue2,
  },
});
