/*
 * Looks like a form field but acts as a button: the shell draws the label, frame and messages, and
 * the pressable inside shows the chosen text and an icon. Whether the list is open is the caller's
 * state, which comes in as `isOpen` and drives the focused look, the turned icon and the expanded
 * state for screen readers.
 */
import type { LucideIcon } from 'lucide-react-native';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { type Ref, useId } from 'react';
import { Keyboard, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { FieldShell, type FieldState, fieldText, useFieldMeasures } from '@/ui/fields/Input/FieldShell';
import { FontedText } from '@/ui/text/FontedText';

type Props = FieldState & {
  ref?: Ref<View>;
  /** The chosen option in words. */
  text?: string;
  isOpen: boolean;
  /**
   * Runs on each press, open or not; the caller decides whether that opens or toggles the list.
   */
  onPress: () => void;
  /**
   * Replaces the chevron and is likewise turned upside down while the list is open.
   */
  icon?: LucideIcon;
  /** Overrides the background and the underline. */
  boxStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A field that opens a list instead of taking typed text. */
export function SelectBox({ ref, text, isOpen, onPress, icon: Icon = ChevronDown, testID, ...state }: Props) {
  // Read here for the button's accessibility, and also passed on whole to the shell, along with
  // `boxStyle`.
  const { label, isError, errorMessage, description, isDisabled = false } = state;
  // Links the button to the shell's messages by ID. The hint repeats them as text: the error if
  // there is one, otherwise the description.
  const messagesId = useId();
  // `height` is used as a minimum, so text that wraps makes the field grow. `labelRoom` moves the
  // text and the icon down together, clear of the label.
  const { labelRoom, height } = useFieldMeasures();
  return (
    <FieldShell {...state} hasIcon isRaised={!!text} isFocused={isOpen} messagesId={messagesId}>
      <Pressable
        ref={ref}
        role="button"
        aria-label={text ? `${label}, ${text}` : label}
        aria-expanded={isOpen}
        aria-describedby={messagesId}
        accessibilityHint={(isError && errorMessage) || description}
        disabled={isDisabled}
        testID={testID}
        onPress={() => {
          // Another field may still have the keyboard up, and it would take space from the list,
          // so it is put away first.
          Keyboard.dismiss();
          onPress();
        }}
        style={({ pressed }) => [styles.button, { minHeight: height }, pressed && styles.pressed]}
      >
        <FontedText text={text} style={[fieldText, styles.text, { marginTop: labelRoom }]} />
        <View style={[styles.icon, { marginTop: labelRoom }, isOpen && styles.turned]}>
          <Icon size={24} color={isDisabled ? COLORS.darkgray : COLORS.blue2} />
        </View>
      </Pressable>
    </FieldShell>
  );
}

/**
 * `text` takes the free width, which pushes the icon to the far edge even when nothing is chosen.
 */
const styles = StyleSheet.create({
  button: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: 12 },
  pressed: { backgroundColor: COLORS.selected },
  text: { flex: 1, lineHeight: 24 },
  icon: { marginHorizontal: 12 },
  turned: { transform: [{ rotate: '180deg' }] },
});
