/*
 * Renders a multiline field with a message and a character counter below it, and works in one of
 * two modes. Without `overflowMessage` the native field cuts the text at the limit and the
 * component counts what change events bring. With it the native limit is off, the change handler
 * refuses text that is too long, and the count comes from the caller's `value`. Both modes feed
 * the same red state, message and counter.
 */
import { type Ref, useId, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { FieldMessages } from '@/ui/fields/Input/FieldMessages';
import { fieldText, noOutline, useFieldMeasures } from '@/ui/fields/Input/FieldShell';
import { FontedText } from '@/ui/text/FontedText';

/**
 * `onChange` goes straight to the native field, so unlike `onChangeText` it also fires for text
 * that is refused.
 */
type Props = Pick<TextInputProps, 'value' | 'onChange' | 'onChangeText' | 'testID'> & {
  ref?: Ref<TextInput>;
  /** The placeholder, also used as the accessibility label. */
  label?: string;
  maxLength?: number;
  /** If set, text over the limit is rejected with this message instead of truncated, and the caller holds the text. */
  overflowMessage?: string;
  /**
   * Multiplied by the scale from `useFieldMeasures` before use, so it is not the final height.
   */
  height?: number;
  bottomTextType?: 'countdown' | 'countup';
  isError?: boolean;
  errorMessage?: string;
  /**
   * When false, only the message is hidden; the red border and red counter remain.
   */
  showErrMsg?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A box for free comments that counts what the user types. */
export function DialogBox({
  label = 'Write a comment or question (Optional)',
  maxLength = 1000,
  overflowMessage,
  height = 150,
  bottomTextType = 'countdown',
  isError = false,
  errorMessage,
  showErrMsg = true,
  onChangeText,
  style,
  ...entry
}: Props) {
  const messagesId = useId();
  const { scale } = useFieldMeasures();
  const [isFocused, setIsFocused] = useState(false);
  const [entered, setEntered] = useState(0);
  // Set by a refused change and cleared by the next accepted one.
  const [hasRefused, setHasRefused] = useState(false);
  // Counts the typed text, or the caller's value when text can be rejected.
  const typed = overflowMessage ? (entry.value ?? '').length : entered;
  // Truncated text is full at exactly `maxLength`. In the refusing mode a text of exactly that
  // length is still fine, and only an attempt to exceed it counts.
  const isFull = overflowMessage ? hasRefused : typed === maxLength;
  const isRed = isError || isFull;
  const atLimit = overflowMessage ?? 'You have reached the Character Limit';
  // The form's message comes first; an error without a message falls through to the limit text, if
  // that applies.
  const error = (isError && errorMessage) || (isFull ? atLimit : undefined);
  // With a limit of 5 and 2 typed, counting up gives "2/5" and counting down "3/5 characters
  // left"; with nothing typed the latter is just "5 characters left".
  const counter =
    bottomTextType === 'countup'
      ? `${typed}/${maxLength}`
      : `${typed ? `${maxLength - typed}/` : ''}${maxLength} characters left`;
  return (
    <View style={style}>
      <TextInput
        {...entry}
        multiline
        aria-label={label}
        aria-invalid={isError}
        aria-describedby={messagesId}
        accessibilityHint={isError ? errorMessage : undefined}
        placeholder={label}
        placeholderTextColor={COLORS.darkgray}
        maxLength={overflowMessage ? undefined : maxLength}
        cursorColor={COLORS.darkestgray}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        onChangeText={(text) => {
          // A refused text returns before the caller hears of it, so `value` keeps the last
          // accepted text and the controlled field goes back to it.
          const isTooLong = text.length > maxLength;
          setHasRefused(isTooLong);
          if (isTooLong) return;
          setEntered(text.length);
          onChangeText?.(text);
        }}
        style={[fieldText, styles.box, { height: height * scale }, isFocused && styles.focused, isRed && styles.red]}
      />
      <FieldMessages id={messagesId} errorMessage={showErrMsg ? error : undefined} />
      <FontedText text={counter} color={isRed ? COLORS.red : COLORS.darkgray} style={styles.counter} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    lineHeight: 24,
    padding: 12,
    textAlignVertical: 'top',
    backgroundColor: COLORS.white,
    borderRadius: 8,
    borderWidth: 2,
    borderColor: COLORS.blue2,
    ...noOutline,
  },
  focused: { backgroundColor: COLORS.selected },
  red: { borderColor: COLORS.red },
  counter: { paddingTop: 4, ...textStyles.caption },
});
