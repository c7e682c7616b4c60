/*
 * Draws a code as separate boxes while one transparent input on top receives the typing. The
 * parent owns the code: an edit is reduced to digits, compared with the current code and reported
 * through `onChangeCode`, and the boxes change once the new `code` comes back. Focus is the one
 * piece of state kept here, and it decides whether a caret is drawn.
 */
import { type Ref, useId, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';
import { digitsOf } from '@/base/digits';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';
import { useWords } from '@/ui/text/words';
import { FieldMessages } from '../Input/FieldMessages';
import { noOutline } from '../Input/FieldShell';

export type CodeBoxesProps = Omit<TextInputProps, 'value' | 'onChangeText' | 'style'> & {
  ref?: Ref<TextInput>;
  count: number;
  code: string;
  /**
   * Receives digits alone, `count` of them at most, and is called just when they differ from
   * `code`.
   */
  onChangeCode: (code: string) => void;
  isError?: boolean;
  errorMessage?: string;
  description?: string;
  isDisabled?: boolean;
  fontSize: number;
  boxHeight: number;
  style?: StyleProp<ViewStyle>;
};

/** A whole code that arrives at once replaces the current digits. */
function codeFrom(text: string, before: string, count: number) {
  const digits = digitsOf(text);
  // A paste lands behind the digits already there. With "12" entered and six boxes, "12345678" has
  // six digits beyond the old ones, so the result is "345678". Typing a 3 gives "123", one digit
  // beyond, and is kept from the start.
  const isWhole = digits.startsWith(before) && digits.length - before.length >= count;
  return (isWhole ? digits.slice(before.length) : digits).slice(0, count);
}

/**
 * One input rendered as a row of boxes: a screen reader meets one field, and a paste or the phone's one-time-code
 * suggestion fills all of it.
 */
export function CodeBoxes({
  ref,
  count,
  code,
  onChangeCode,
  isError = false,
  errorMessage,
  description,
  isDisabled = false,
  fontSize,
  boxHeight,
  style,
  ...entry
}: CodeBoxesProps) {
  const messagesId = useId();
  const { verificationCode } = useWords();
  const [isFocused, setIsFocused] = useState(false);
  // A message passed without `isError` is held back from both the visible text and the
  // accessibility hint.
  const error = isError ? errorMessage : undefined;
  // Disabled is tested first, so a disabled field stays grey even with an error.
  const borderBottomColor = isDisabled ? COLORS.mediumgray : isError ? COLORS.red : COLORS.blue2;
  // A box is at most 43 wide with a margin of 5 on either side, hence 53 per digit: six digits
  // take up to 318.
  return (
    <View style={[styles.block, { maxWidth: count * 53 }, style]}>
      <View style={styles.row}>
        {Array.from({ length: count }, (_, index) => {
          // The drawn caret stands in the first empty box. With a full code, `code.length` equals
          // `count` and no box matches, so it disappears.
          const isNext = isFocused && index === code.length;
          return (
            <View key={index} aria-hidden style={[styles.box, { minHeight: boxHeight, borderBottomColor }]}>
              {isNext && <View style={[styles.caret, { height: fontSize }]} />}
              <FontedText text={code[index]} style={{ fontFamily: fontFamily.NotoSans.Regular, fontSize }} />
            </View>
          );
        })}
        <TextInput
          aria-label={verificationCode}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          {...entry}
          ref={ref}
          value={code}
          editable={!isDisabled}
          aria-invalid={isError}
          aria-describedby={messagesId}
          accessibilityHint={error || description}
          caretHidden
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          onChangeText={(text) => {
            const next = codeFrom(text, code, count);
            // A letter, or a digit typed behind a full code, leaves the code as it was and must
            // not be reported as a change.
            if (next !== code) onChangeCode(next);
          }}
          style={styles.entry}
        />
      </View>
      <FieldMessages id={messagesId} errorMessage={error} description={description} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: '100%', alignSelf: 'center' },
  row: { flexDirection: 'row', justifyContent: 'center' },
  box: {
    flex: 1,
    maxWidth: 43,
    margin: 5,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.selected,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    borderBottomWidth: 2,
  },
  caret: { width: 2, backgroundColor: COLORS.blue2 },
  // Invisible over the boxes, and so small that a touch anywhere sets the caret behind the last digit.
  entry: { ...StyleSheet.absoluteFill, padding: 0, fontSize: 1, color: 'transparent', ...noOutline },
});
