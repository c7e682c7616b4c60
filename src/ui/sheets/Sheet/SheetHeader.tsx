/*
 * Draws the top row of a sheet: a centred title with an optional back arrow on the left and a
 * cross on the right, and a line below. The buttons are positioned absolutely, so showing or
 * hiding one does not move the title. Both come from one helper and only call the handlers they
 * are given.
 */
import type { LucideIcon } from 'lucide-react-native';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import X from 'lucide-react-native/icons/x';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { FontedText } from '@/ui/text/FontedText';
import { useWords } from '@/ui/text/words';

export type SheetHeaderProps = {
  title?: string;
  showBackButton?: boolean;
  showCloseButton?: boolean;
  /** A line under the header. */
  divider?: boolean;
  onPressBack?: () => void;
  onPressClose?: () => void;
  /** Applies to both icons; its `width` sets their size. */
  iconStyles?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

export function SheetHeader({
  title,
  showBackButton = false,
  showCloseButton = true,
  divider = true,
  onPressBack,
  onPressClose,
  iconStyles,
  style,
}: SheetHeaderProps) {
  const words = useWords();
  // Only a number can size the icon: a width of 24 gives 24, while '50%' or no width gives 20.
  const { width } = StyleSheet.flatten(iconStyles) ?? {};
  // The name picks the label, the test ID and the side, so `words` and `styles` both need an entry
  // for each name.
  const button = (name: 'back' | 'close', Icon: LucideIcon, onPress?: () => void) => (
    <Pressable
      role="button"
      aria-label={words[name]}
      testID={`customModal-${name}-btn`}
      onPress={onPress}
      style={({ pressed }) => [styles.button, styles[name], pressed && styles.pressed]}
    >
      <View style={iconStyles}>
        <Icon size={typeof width === 'number' ? width : 20} color={COLORS.darkestgray} />
      </View>
    </Pressable>
  );
  return (
    <>
      <View style={[styles.row, style]}>
        {!!title && <FontedText role="heading" text={title} style={styles.title} />}
        {showBackButton && button('back', ArrowLeft, onPressBack)}
        {showCloseButton && button('close', X, onPressClose)}
      </View>
      {divider && <View style={styles.divider} />}
    </>
  );
}

/**
 * The row's padding of 48 is a button's offset of 4 plus its width of 44, which keeps a long title
 * clear of the icons. A button is centred by `top` at half the row and a margin of minus half its
 * height. In a row of 20 it reaches 12 beyond both edges, and `zIndex` puts that overflow above
 * what follows.
 */
const styles = StyleSheet.create({
  row: { minHeight: 20, justifyContent: 'center', paddingHorizontal: 48, zIndex: 1 },
  title: { fontFamily: 'NotoSans-Bold', fontSize: 14, textAlign: 'center' },
  // The icons are 16 from the edges; the space around them is touch target.
  button: {
    position: 'absolute',
    top: '50%',
    marginTop: -22,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  back: { left: 4 },
  close: { right: 4 },
  pressed: { opacity: 0.5 },
  divider: { height: 1, marginTop: 15, marginHorizontal: 16, backgroundColor: COLORS.gray },
});
