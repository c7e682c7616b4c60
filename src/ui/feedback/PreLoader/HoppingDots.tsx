import { useEffect, useState } from 'react';
import { Animated, useWindowDimensions, View } from 'react-native';
import { nativeDriver } from '@/base/theme/motion';
import { COLORS } from '@/base/theme/palette';

const dots = [COLORS.dot1, COLORS.dot2, COLORS.dot3];

/** Each dot hops 400 ms after the one before; 1000 ms after the last, the first one hops again. */
function hopCycle(offsets: Animated.Value[]) {
  // In a browser, lists render more rows only between interactions, so the animation must not count as one.
  const move = (value: Animated.Value, toValue: number, duration = 300, delay = 0) =>
    Animated.timing(value, { toValue, duration, delay, isInteraction: false, useNativeDriver: nativeDriver });
  const hops = offsets.map((offset, index) => Animated.sequence([move(offset, -8, 300, index * 400), move(offset, 0)]));
  return Animated.loop(Animated.parallel([...hops, move(new Animated.Value(0), 0, 1800)]));
}

/** `size` is a dot's diameter as a share of the window's width. */
export function HoppingDots({ size = 0.025 }: { size?: number }) {
  const { width } = useWindowDimensions();
  const [offsets] = useState(() => dots.map(() => new Animated.Value(0)));
  useEffect(() => {
    const cycle = hopCycle(offsets);
    cycle.start();
    return () => cycle.stop();
  }, [offsets]);

  const diameter = width * size;
  return (
    <View style={{ width: width * 0.1, flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' }}>
      {dots.map((backgroundColor, index) => (
        <Animated.View
          key={backgroundColor}
          style={{
            width: diameter,
            height: diameter,
            borderRadius: diameter / 2,
            backgroundColor,
            transform: [{ translateY: offsets[index] ?? 0 }],
          }}
        />
      ))}
    </View>
  );
}
