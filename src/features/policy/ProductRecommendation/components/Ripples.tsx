/*
 * Runs one looping animation for each ring and derives both its size and its opacity from the same
 * value, which goes from 0 to 1. Losing focus or unmounting stops the loops, and regaining focus
 * starts them again.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { nativeDriver } from '@/base/theme/motion';
import { COLORS } from '@/base/theme/palette';

const RINGS = [0, 1, 2];
/**
 * The diameter at full scale; a ring starts at 0.35 of it, which is 105.
 */
const SIZE = 300;

/** Rings that expand and fade behind the centre content while the screen is focused. */
export function Ripples() {
  const isFocused = useIsFocused();
  // Created once in state, so that a new render keeps the values that the loops are driving.
  const [rings] = useState(() => RINGS.map(() => new Animated.Value(0)));
  useEffect(() => {
    if (!isFocused) return;
    // The delays of 0, 1000 and 2000 ms split the 3000 ms cycle into thirds, so the rings follow
    // each other evenly. The opacity is 0 at both ends, which hides the jump back to the small
    // size.
    const loops = rings.map((ring, index) =>
      Animated.sequence([
        Animated.delay(index * 1000),
        Animated.loop(
          Animated.timing(ring, {
            toValue: 1,
            duration: 3000,
            easing: Easing.out(Easing.quad),
            useNativeDriver: nativeDriver,
            isInteraction: false,
          }),
        ),
      ]),
    );
    for (const loop of loops) loop.start();
    return () => {
      for (const loop of loops) loop.stop();
    };
  }, [rings, isFocused]);

  return (
    <View aria-hidden pointerEvents="none" style={styles.place}>
      {rings.map((ring, index) => (
        <Animated.View
          key={RINGS[index]}
          style={[
            styles.ring,
            {
              opacity: ring.interpolate({ inputRange: [0, 0.1, 1], outputRange: [0, 0.3, 0] }),
              transform: [{ scale: ring.interpolate({ inputRange: [0, 1], outputRange: [0.35, 1] }) }],
            },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: COLORS.blue5 },
});
