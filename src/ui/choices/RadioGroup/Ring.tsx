/*
 * Draws the round mark of an option and animates its dot, which grows when selected and shrinks
 * away when not. Colour and border width follow the props at once, without animation.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { nativeDriver } from '@/base/theme/motion';
import { COLORS } from '@/base/theme/palette';

type Props = { isSelected: boolean; isPressed?: boolean; isError?: boolean; color?: string };

/** The ring and dot of every radio option. */
export function Ring({ isSelected, isPressed = false, isError = false, color }: Props) {
  // Kept in state so that one value lasts across renders. It starts at 0, so a ring that is
  // mounted selected grows its dot too.
  const [scale] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const duration = isSelected ? 50 : 30;
    Animated.timing(scale, { toValue: isSelected ? 1 : 0, duration, useNativeDriver: nativeDriver }).start();
  }, [scale, isSelected]);

  // A given color wins over the error, and the error over the press: a pressed ring in error is
  // red, but 3 wide.
  const borderColor = color ?? (isError ? COLORS.red : isPressed ? COLORS.darkblue : COLORS.darkgray2);
  return (
    <View style={[styles.ring, { borderColor, borderWidth: isPressed ? 3 : 2 }]}>
      <Animated.View style={[styles.dot, { transform: [{ scale }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: COLORS.darkestgray },
});
