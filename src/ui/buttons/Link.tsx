import { useState } from 'react';
import { Animated, Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { nativeDriver } from '@/base/theme/motion';
import { fontFamily } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';

const looks = {
  '': { ground: '#3B71F3', ink: '#ffffff', isBold: true },
  LINK: { ground: 'transparent', ink: '#007ABC', isBold: true },
  EMAIL: { ground: 'transparent', ink: '#333333', isBold: false },
};

type Props = {
  text?: string;
  onPress?: () => void;
  type?: keyof typeof looks;
  bgColor?: string;
  fgColor?: string;
  /** Puts a "$" beside the text. */
  icon?: unknown;
  iconPosition?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
};

/** A text, or a filled button, that fades while it is pressed. */
export function Link({
  text,
  onPress,
  type = '',
  bgColor,
  fgColor,
  icon,
  iconPosition,
  containerStyle,
  textStyle,
  testID,
}: Props) {
  const { ground, ink, isBold } = looks[type];
  const [opacity] = useState(() => new Animated.Value(1));
  const fade = (toValue: number, duration: number) => () =>
    Animated.timing(opacity, { toValue, duration, useNativeDriver: nativeDriver }).start();
  const face = {
    fontFamily: isBold ? fontFamily.NotoSans.Bold : fontFamily.NotoSans.Regular,
    fontSize: 14,
    lineHeight: 20,
    color: fgColor ?? ink,
  };
  return (
    <Pressable
      role={type ? 'link' : 'button'}
      aria-label={text}
      testID={testID}
      onPress={onPress}
      onPressIn={fade(0.1, 100)}
      onPressOut={fade(1, 200)}
      style={[styles.area, { backgroundColor: bgColor ?? ground }, containerStyle]}
    >
      <Animated.View style={[styles.content, iconPosition === 'right' && styles.reversed, { opacity }]}>
        {icon ? <FontedText text="$" style={[face, styles.mark]} /> : null}
        <FontedText text={text} style={[face, textStyle]} />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: { minHeight: 44, marginVertical: 5, padding: 12, borderRadius: 5, justifyContent: 'center' },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  reversed: { flexDirection: 'row-reverse' },
  mark: { marginHorizontal: 5 },
});
