import {
  ActivityIndicator,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { FontedText } from '@/ui/text/FontedText';

const { blue2, white } = COLORS;
const looks = {
  primary: { fill: blue2, border: undefined, ink: white, testID: 'PrimaryButton' },
  white: { fill: white, border: white, ink: blue2, testID: 'WhiteReversed' },
  secondary: { fill: white, border: blue2, ink: blue2, testID: 'SecondaryButton' },
};

type Props = Omit<PressableProps, 'style' | 'children' | 'onPress' | 'disabled'> & {
  text?: string;
  onPress: () => void;
  primary?: boolean;
  /** Counts only when `primary` is false. */
  whiteReversed?: boolean;
  disabled?: boolean;
  /** Shows a spinner instead of the label; the button stays pressable. */
  loading?: boolean;
  /** Fixed colours, whatever the state. */
  bgColor?: string;
  fgColor?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  type?: unknown;
  name?: unknown;
};

/** The older button, of registration, login and the confirmation sheet. */
export function Button({
  text,
  onPress,
  primary = true,
  whiteReversed = false,
  disabled = false,
  loading = false,
  bgColor,
  fgColor,
  style,
  textStyle,
  type: _type,
  name: _name,
  ...rest
}: Props) {
  const look = looks[primary ? 'primary' : whiteReversed ? 'white' : 'secondary'];
  const ink = fgColor ?? (disabled ? COLORS.darkgray : look.ink);
  const fillOf = (pressed: boolean) => bgColor ?? (disabled ? COLORS.gray : pressed ? COLORS.darkblue : look.fill);
  return (
    <Pressable
      role="button"
      testID={look.testID}
      aria-label={loading ? text : undefined}
      aria-busy={loading}
      {...rest}
      disabled={disabled}
      onPress={() => onPress()}
      style={({ pressed }) => {
        const fill = fillOf(pressed);
        const border = bgColor ?? look.border ?? fill;
        return [styles.button, { backgroundColor: fill, borderColor: border }, style];
      }}
    >
      {loading ? (
        <ActivityIndicator size="small" color={COLORS.white} />
      ) : (
        <FontedText text={text} color={ink} style={styles.label} customTextStyle={textStyle} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 5,
    borderRadius: 8,
    borderWidth: 2,
    paddingVertical: 15,
    paddingHorizontal: 20,
  },
  label: { fontFamily: 'NotoSans-Bold', fontSize: 14, lineHeight: 19, letterSpacing: 0, textAlign: 'center' },
});
