/*
 * Puts a one-line `TextInput` into a `FieldShell`, with an optional prefix, an icon or a show/hide
 * button. The caller owns the value and the validity; this component tracks the focus, whether
 * text was typed and whether hidden text is revealed. These decide if the label floats, which in
 * turn decides if the placeholder is shown. Typed text passes through a digit conversion on
 * numeric keypads before the caller receives it.
 */
import type { LucideIcon } from 'lucide-react-native';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import { type ReactNode, type Ref, useId, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { latinDigits } from '@/base/digits';
import { COLORS } from '@/base/theme/palette';
import { FontedText } from '@/ui/text/FontedText';
import { useWords } from '@/ui/text/words';
import { FieldIcon } from './FieldIcon';
import { FieldShell, type FieldState, fieldText, noOutline, useFieldMeasures } from './FieldShell';

/**
 * A pressable icon must come with a label, while a plain one may have neither handler nor label.
 */
type Icon =
  | { icon?: LucideIcon; onPressIcon?: undefined; iconLabel?: undefined }
  | {
      icon: LucideIcon | undefined;
      onPressIcon: () => void /** What a screen reader says for it. */;
      iconLabel: string;
    };

/**
 * `editable` is left out because the field derives it from the two disabled flags.
 */
export type TextFieldProps = Omit<TextInputProps, 'value' | 'style' | 'editable' | 'onFocus' | 'onBlur'> &
  FieldState &
  Icon & {
    ref?: Ref<TextInput>;
    value?: string | number | null;
    /** Shown before the typed text. */
    prefixText?: string;
    /** Cannot be typed in, but looks and acts like an enabled field. */
    isTextFieldDisabled?: boolean;
    onBlur?: () => void;
    inputTextStyle?: StyleProp<TextStyle>;
    customIconStyles?: StyleProp<ViewStyle>;
  };

/**
 * Extra settings for components built on this field; `Input` does not offer them in its props.
 */
type Look = {
  boxStyle?: StyleProp<ViewStyle>;
  /** Keeps the icon pressable in a disabled field. */
  isIconAlwaysActive?: boolean;
  /** A disabled field looks disabled but stays editable. */
  isAlwaysEditable?: boolean;
  /** The label stays above an empty field without the focus. */
  isHeldUp?: boolean;
  onFocus?: () => void;
  /** Further buttons at the right end. */
  children?: ReactNode;
};

/** The one-line text field behind `Input`, `InputV2` and `InputCurrency`. */
export function TextField({
  ref,
  value,
  label = 'Label',
  isError = false,
  errorMessage,
  description,
  isDisabled = false,
  isTextFieldDisabled = false,
  style,
  prefixText,
  secureTextEntry = false,
  icon,
  iconLabel,
  onPressIcon,
  customIconStyles,
  inputTextStyle,
  onChangeText,
  onBlur,
  placeholder,
  autoCapitalize = 'none',
  keyboardType = 'default',
  boxStyle,
  isIconAlwaysActive = false,
  isAlwaysEditable = false,
  isHeldUp = false,
  onFocus,
  children,
  ...entry
}: TextFieldProps & Look) {
  const words = useWords();
  const messagesId = useId();
  const { labelRoom, height } = useFieldMeasures();
  const [isFocused, setIsFocused] = useState(false);
  // Needed only when no `value` is passed, as the field then cannot see its text otherwise.
  const [hasText, setHasText] = useState(false);
  // The prop gives just the starting state; afterwards the button switches it.
  const [isHidden, setIsHidden] = useState(secureTextEntry);
  // Null counts as no value, but 0 becomes "0" and an empty string stays a controlled, empty
  // value.
  const text = value == null ? undefined : String(value);
  // An empty field at rest has its label where the prefix would be.
  const prefix = isFocused || text ? prefixText : undefined;
  // With a `value` the text itself decides; `hasText` is consulted only without one.
  const isRaised = isHeldUp || isFocused || (text === undefined ? hasText : text !== '');

  // `entry` is spread after `autoCorrect` but before the other props, so a caller can override the
  // former and not, say, the label or `editable`. An error message takes precedence over the
  // description as the accessibility hint.
  return (
    <FieldShell
      hasIcon={secureTextEntry || !!icon || !!children}
      errorTestID={entry.testID && `${entry.testID}-err`}
      {...{ label, isError, errorMessage, description, isDisabled, style, isRaised, isFocused, boxStyle, messagesId }}
    >
      {prefix ? (
        <FontedText text={prefix} style={[fieldText, styles.prefix, { paddingTop: labelRoom, lineHeight: 24 }]} />
      ) : null}
      <TextInput
        autoCorrect={!secureTextEntry}
        {...entry}
        ref={ref}
        value={text}
        aria-label={label}
        aria-invalid={isError}
        aria-describedby={messagesId}
        accessibilityHint={(isError && errorMessage) || description}
        // A resting label would overlap the placeholder.
        placeholder={isRaised ? placeholder : undefined}
        placeholderTextColor={COLORS.darkgray}
        autoCapitalize={autoCapitalize}
        keyboardType={keyboardType}
        secureTextEntry={isHidden || (secureTextEntry && isDisabled)}
        editable={isAlwaysEditable || (!isDisabled && !isTextFieldDisabled)}
        cursorColor={COLORS.darkestgray}
        onChangeText={(next) => {
          setHasText(next.length > 0);
          // Bangla digits become Latin ones here, so "৫৬" from a number pad is reported as "56".
          // With the default keyboard they may be part of ordinary text and are kept.
          const typed = keyboardType === 'default' ? next : latinDigits(next);
          // Some keypads have a decimal comma instead of a point.
          onChangeText?.(keyboardType === 'decimal-pad' ? typed.replaceAll(',', '.') : typed);
        }}
        onFocus={() => {
          // The caller's handler runs before the field's own state changes, as it does on blur.
          onFocus?.();
          setIsFocused(true);
        }}
        onBlur={() => {
          onBlur?.();
          setIsFocused(false);
        }}
        style={[
          fieldText,
          styles.entry,
          prefix ? styles.afterPrefix : null,
          { paddingTop: labelRoom, minHeight: height },
          inputTextStyle,
        ]}
      />
      {secureTextEntry ? (
        (isDisabled || !icon) && (
          <FieldIcon
            icon={isHidden || isDisabled ? EyeOff : Eye}
            isGrey={isDisabled}
            label={isHidden ? words.showText : words.hideText}
            onPress={isDisabled ? undefined : () => setIsHidden(!isHidden)}
          />
        )
      ) : icon ? (
        <FieldIcon
          icon={icon}
          isGrey={isDisabled}
          label={iconLabel}
          onPress={isDisabled && !isIconAlwaysActive ? undefined : onPressIcon}
          style={!isDisabled && customIconStyles}
        />
      ) : null}
      {children}
    </FieldShell>
  );
}

/**
 * `minWidth: 0` lets the input shrink beside a prefix and icons instead of pushing them out of the
 * box. `afterPrefix` narrows the left padding from 12 to 6, since the prefix already has its own.
 */
const styles = StyleSheet.create({
  prefix: { paddingLeft: 12, alignSelf: 'center' },
  entry: { flex: 1, minWidth: 0, paddingHorizontal: 12, paddingBottom: 0, ...noOutline },
  afterPrefix: { paddingLeft: 6 },
});
