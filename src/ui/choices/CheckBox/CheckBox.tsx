/*
 * Joins a tick box and its label in one pressable, so a press on either calls `onClick`. It keeps
 * no state; the tick changes when the caller passes a new `checked`. The message for `required`
 * sits outside the pressable and does not react to presses.
 */
import type { ReactNode } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily, fontSizes } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';
import { TickBox } from './TickBox';

/**
 * The omitted props are the ones the component sets itself. They also come after `rest` in the
 * JSX, whereas `testID` and `style` come before it and can be replaced by the caller.
 */
type Props = Omit<PressableProps, 'children' | 'onPress' | 'disabled' | 'role'> & {
  checked?: boolean;
  /** The caller toggles `checked`. */
  onClick?: () => void;
  /**
   * Also hides the tick: a disabled box is drawn and announced as unticked even when `checked` is
   * true.
   */
  disabled?: boolean;
  /** Asks for a selection, whether or not there is one. */
  required?: boolean;
  /**
   * Wins over `children`; an empty string counts as no text.
   */
  text?: string;
  /** The label when there is no `text`. */
  children?: ReactNode;
  customLabelStyle?: StyleProp<TextStyle>;
  /** Lays out the box and the label. */
  embedStyle?: StyleProp<ViewStyle>;
};

/**
 * A given `embedStyle` replaces the default centring instead of adding to it, but the row
 * direction remains.
 */
export function CheckBox({
  checked = false,
  onClick,
  disabled = false,
  required = false,
  text,
  children,
  customLabelStyle,
  embedStyle = styles.centred,
  ...rest
}: Props) {
  return (
    <View>
      <Pressable
        testID="myCheckbox"
        style={({ pressed }) => [styles.touchable, pressed && styles.pressed]}
        {...rest}
        role="checkbox"
        aria-checked={checked && !disabled}
        disabled={disabled}
        onPress={() => onClick?.()}
      >
        <View style={[styles.row, embedStyle]}>
          <TickBox isTicked={checked && !disabled} style={disabled && styles.disabled} />
          {text ? (
            <FontedText text={text} style={[styles.text, styles.label, customLabelStyle]} />
          ) : (
            <View style={styles.children}>{children}</View>
          )}
        </View>
      </Pressable>
      {required && <FontedText testID="txtChkboxRequired" text="A selection is required" style={styles.text} />}
    </View>
  );
}

/**
 * `children` takes the rest of the row so that block content gets a definite width, while `label`
 * merely shrinks, which lets long text wrap.
 */
const styles = StyleSheet.create({
  touchable: { paddingVertical: 9 },
  pressed: { opacity: 0.5 },
  row: { flexDirection: 'row' },
  centred: { alignItems: 'center' },
  disabled: { borderColor: COLORS.mediumgray, backgroundColor: COLORS.gray },
  text: { fontFamily: fontFamily.NotoSans.Regular, fontSize: fontSizes.h4, lineHeight: 24 },
  label: { flexShrink: 1, marginLeft: 8 },
  children: { flex: 1, marginLeft: 12 },
});
