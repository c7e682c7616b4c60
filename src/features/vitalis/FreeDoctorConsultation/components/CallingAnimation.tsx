/*
 * Pulses two translucent white discs behind a centred figure. Each disc has one Animated.Value,
 * created with the component and shared by the effect that drives it and the transform that shows
 * it. The loops start on mounting and stop on unmounting. Going from the dots to the photo touches
 * neither the values nor the effect, so the pulse runs on through the change.
 */
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { nativeDriver } from '@/base/theme/motion';
import { COLORS } from '@/base/theme/palette';
import { Avatar } from '@/ui/photos/Avatar/Avatar';

type Props = {
  isSearching?: boolean;
  /** The URL of the doctor's photo. */
  imagePath?: string | null;
};

/**
 * Scales of a disc 200 wide: it settles at 225 for the first and at 300, the width of the room,
 * for the second. peak is also the React key, so the values must differ.
 */
const discs = [
  { peak: 1.125, opacity: 0.2 },
  { peak: 1.5, opacity: 0.15 },
];

/** Loops: scales up from zero, overshoots, settles and shrinks again. */
function pulse(scale: Animated.Value, peak: number) {
  // An endless animation that counted as an interaction would hold back work queued in
  // InteractionManager, hence isInteraction: false.
  const move = (toValue: number) =>
    Animated.timing(scale, {
      toValue,
      duration: 1000,
      easing: Easing.elastic(1),
      isInteraction: false,
      useNativeDriver: nativeDriver,
    });
  // Two moves of 1000 ms each make one pass last two seconds.
  return Animated.loop(Animated.sequence([move(0), move(peak)]));
}

/** Two pulsing discs: behind three dots during the search, then behind the doctor's photo. */
export function CallingAnimation({ isSearching = true, imagePath }: Props) {
  const [scales] = useState(() => discs.map(() => new Animated.Value(0)));
  useEffect(() => {
    // The cast is sound because scales is mapped from discs and has one value for each index.
    const pulses = Animated.parallel(discs.map(({ peak }, index) => pulse(scales[index] as Animated.Value, peak)));
    pulses.start();
    return () => pulses.stop();
  }, [scales]);
  return (
    <View aria-hidden style={styles.room}>
      {discs.map(({ peak, opacity }, index) => (
        <Animated.View key={peak} style={[styles.disc, { opacity, transform: [{ scale: scales[index] ?? 0 }] }]} />
      ))}
      {isSearching ? (
        <View style={styles.centre}>
          {[COLORS.dot1, COLORS.dot2, COLORS.dot3].map((backgroundColor) => (
            <View key={backgroundColor} style={[styles.dot, { backgroundColor }]} />
          ))}
        </View>
      ) : (
        <Avatar imageURL={imagePath} icon={Stethoscope} size={160} />
      )}
    </View>
  );
}

/**
 * The discs are positioned absolutely, so they take no space and lie on top of each other; the
 * room's alignment still centres them behind the figure.
 */
const styles = StyleSheet.create({
  room: { width: 300, height: 300, alignItems: 'center', justifyContent: 'center' },
  disc: { position: 'absolute', width: 200, height: 200, borderRadius: 100, backgroundColor: COLORS.white },
  centre: {
    width: 160,
    height: 160,
    borderRadius: 80,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    backgroundColor: COLORS.white,
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
