/*
 * Draws a bar with a text in the middle and an arrow on either side. The component keeps no state:
 * the caller passes the text, the press handlers and the disabled flags, and receives the presses
 * back. Both sides use the same small arrow component, which decides whether an arrow is active,
 * grayed out or replaced by an empty box.
 */
import type { LucideIcon } from 'lucide-react-native';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  textContent: string;
  /** The arrow is hidden when this is omitted. */
  onPrevClick?: () => void;
  onNextClick?: () => void;
  disablePrev?: boolean;
  disableNext?: boolean;
};

const en = { earlier: 'Earlier', later: 'Later' };
/**
 * `typeof en` makes the compiler reject a Bengali table that lacks one of the English keys.
 */
const bd: typeof en = { earlier: 'আগের', later: 'পরের' };

/** The visible date range, with previous and next arrows. */
export function CalendarNavigator({ textContent, onPrevClick, onNextClick, disablePrev, disableNext }: Props) {
  const words = useOwnTexts({ en, bd });
  return (
    <View style={styles.bar}>
      <Arrow icon={ChevronLeft} label={words.earlier} onPress={onPrevClick} isDisabled={disablePrev} />
      <FontedText text={textContent} aria-live="polite" style={styles.text} />
      <Arrow icon={ChevronRight} label={words.later} onPress={onNextClick} isDisabled={disableNext} />
    </View>
  );
}

type ArrowProps = { icon: LucideIcon; label: string; onPress?: () => void; isDisabled?: boolean };

/**
 * Without a handler, an empty box of the same 44 by 44 size fills the place, so the text stays
 * centred when only one side has an arrow. A disabled arrow remains visible in gray but does not
 * respond to presses.
 */
const Arrow = ({ icon: Icon, label, onPress, isDisabled = false }: ArrowProps) =>
  onPress ? (
    <Pressable
      role="button"
      aria-label={label}
      disabled={isDisabled}
      onPress={onPress}
      style={({ pressed }) => [styles.arrow, pressed && styles.pressed]}
    >
      <Icon size={24} color={isDisabled ? COLORS.gray : COLORS.blue2} />
    </Pressable>
  ) : (
    <View style={styles.arrow} />
  );

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8 },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  text: {
    flexShrink: 1,
    minWidth: 190,
    marginHorizontal: 4,
    textAlign: 'center',
    ...textStyles.bold,
  },
});
