/*
 * Draws a switch with an optional label, controlled by the caller. A press only calls onToggle;
 * the knob slides and the track changes colour when isOn comes back changed. The colour switches
 * at once, while the knob takes 100 ms.
 */
import { useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { nativeDriver } from '@/base/theme/motion';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { FontedText } from '@/ui/text/FontedText';

/** A switch without a visible label needs a spoken one. */
type Label = { label: string; 'aria-label'?: string } | { label?: undefined; 'aria-label': string };

/**
 * The omitted props are set by the component itself or typed anew. What remains goes to the
 * Pressable, where an aria-label replaces the visible label as the spoken name.
 */
type Props = Omit<PressableProps, 'children' | 'onPress' | 'style' | 'aria-label'> &
  Label & {
    isOn?: boolean;
    /** The caller toggles `isOn`. */
    onToggle?: () => void;
    onColor?: string;
    offColor?: string;
    labelStyle?: StyleProp<TextStyle>;
    /** Applies to the box around the label. */
    labelView?: StyleProp<ViewStyle>;
    CustomContainerStyle?: StyleProp<ViewStyle>;
    /** Applies to the track. */
    style?: StyleProp<ViewStyle>;
  };

export function ToggleSwitch({
  isOn = false,
  onToggle,
  onColor = COLORS.blue2,
  offColor = COLORS.gray,
  label,
  labelStyle,
  labelView,
  CustomContainerStyle,
  style,
  ...rest
}: Props) {
  const [position] = useState(() => new Animated.Value(isOn ? 0 : 1));
  useEffect(() => {
    const slide = Animated.timing(position, {
      toValue: isOn ? 1 : 0,
      duration: 100,
      easing: Easing.linear,
      useNativeDriver: nativeDriver,
    });
    slide.start();
    // Stops a slide that is still running when isOn changes or the switch unmounts, so the next
    // one starts from where the knob is.
    return () => slide.stop();
  }, [isOn, position]);

  // Leaves a gap of 2 at either end: the track is 42 wide and the knob 22, so the right-hand
  // position is 42 - 22 - 2 = 18.
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [2, 18] });
  return (
    <View style={[styles.row, CustomContainerStyle]}>
      {!!label && (
        <View style={[styles.labelBox, labelView]}>
          <FontedText text={label} style={[styles.label, labelStyle]} />
        </View>
      )}
      <Pressable
        role="switch"
        aria-checked={isOn}
        aria-label={label}
        testID="switchID"
        {...rest}
        onPress={() => onToggle?.()}
        style={styles.touchable}
      >
        <View style={[styles.track, { backgroundColor: isOn ? onColor : offColor }, style]}>
          <Animated.View style={[styles.knob, { transform: [{ translateX }] }]} />
        </View>
      </Pressable>
    </View>
  );
}

/**
 * The padding makes the touch target 26 + 9 + 9 = 44 high, and the negative margins bring its
 * share of the row back to 26.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  labelBox: { flexShrink: 1 },
  label: textStyles.largeBold,
  // Enlarges the touch target without taking space in the row.
  touchable: { paddingVertical: 9, paddingHorizontal: 2, marginVertical: -9, marginHorizontal: -2 },
  track: { width: 42, height: 26, borderRadius: 13, justifyContent: 'center' },
  knob: {
    width: 22,
    height: 22,
    borderRadius: 11,
    backgroundColor: COLORS.white,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.3)',
  },
});
