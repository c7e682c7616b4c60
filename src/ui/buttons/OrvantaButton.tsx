import type { LucideIcon } from 'lucide-react-native';
import { Pressable, type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { FontedText } from '@/ui/text/FontedText';

type Look = { fill: string; ink: string; border?: string };

const { blue2, darkblue, white, gray, darkgray } = COLORS;
const pressedBlue: Look = { fill: darkblue, ink: white };
const looks = {
  primary: { rest: { fill: blue2, ink: white }, pressed: pressedBlue },
  secondary: { rest: { fill: white, ink: blue2, border: blue2 }, pressed: pressedBlue },
  'primary-reverse': { rest: { fill: white, ink: blue2 }, pressed: pressedBlue },
  'secondary-reverse': {
    rest: { fill: 'transparent', ink: white, border: white },
    pressed: { fill: white, ink: blue2 },
  },
  link: { rest: { fill: 'transparent', ink: blue2 }, pressed: { fill: 'transparent', ink: blue2 } },
} satisfies Record<string, { rest: Look; pressed: Look }>;
const disabledLook: Look = { fill: gray, ink: darkgray };

type Props = Omit<PressableProps, 'style' | 'children' | 'disabled'> & {
  variant?: keyof typeof looks;
  size?: 'default' | 'medium';
  text?: string;
  icon?: LucideIcon;
  iconStyle?: StyleProp<ViewStyle>;
  isFullWidth?: boolean;
  isDisabled?: boolean;
  /** Width, margins and alignment; never the fill, the border or a medium button's height. */
  style?: StyleProp<ViewStyle>;
};

export function OrvantaButton({
  variant = 'primary',
  size = 'default',
  text = 'Button Text',
  icon: Icon,
  iconStyle,
  isFullWidth = false,
  isDisabled = false,
  style,
  ...rest
}: Props) {
  const { rest: restLook, pressed: pressedLook } = looks[variant];
  const lookOf = (pressed: boolean): Look => (isDisabled ? disabledLook : pressed ? pressedLook : restLook);
  return (
    <Pressable
      role="button"
      hitSlop={size === 'medium' ? { top: 2, bottom: 2 } : undefined}
      {...rest}
      disabled={isDisabled}
      style={({ pressed }) => {
        const { fill, border = fill } = lookOf(pressed);
        return [
          styles.button,
          style,
          size === 'medium' && styles.medium,
          { backgroundColor: fill, borderColor: border },
          isFullWidth && styles.fullWidth,
        ];
      }}
    >
      {({ pressed }) => {
        const { ink } = lookOf(pressed);
        return (
          <View style={styles.content}>
            {Icon && (
              <View style={[styles.icon, iconStyle]}>
                <Icon size={24} color={ink} />
              </View>
            )}
            <FontedText text={text} color={ink} style={styles.label} />
          </View>
        );
      }}
    </Pressable>
  );
}

// Variants without a border get one in the fill colour, so that a press does not shift the layout.
const styles = StyleSheet.create({
  button: {
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 114,
    minHeight: 50,
    borderRadius: 8,
    borderWidth: 2,
    paddingVertical: 8,
    paddingHorizontal: 18,
  },
  medium: { minHeight: 40, paddingVertical: 3 },
  fullWidth: { width: '100%' },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  icon: { marginRight: 4 },
  label: { fontFamily: 'NotoSans-Bold', fontSize: 14, lineHeight: 19, textAlign: 'center', flexShrink: 1 },
});
