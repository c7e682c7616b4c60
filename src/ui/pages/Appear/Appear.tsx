/*
 * Animates its content in and out by driving one progress value between 0 and 1, from which
 * opacity and offset follow.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, useWindowDimensions } from 'react-native';
import { nativeDriver } from '@/base/theme/motion';
import { type AppearProps, IN_MS, OUT_MS } from './appearTypes';

/** Moves in when it is mounted, and out when it is no longer visible. */
export function Appear({ isVisible, by, style, ...rest }: AppearProps) {
  const { height } = useWindowDimensions();
  const [progress] = useState(() => new Animated.Value(0));
  // A rise starts from the window's height until layout reports the view's own; other moves start
  // 60 points higher.
  const [way] = useState(() => new Animated.Value(by === 'rise' ? height : -60));

  useEffect(() => {
    const motion = Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      duration: isVisible ? IN_MS : OUT_MS,
      easing: isVisible ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver: nativeDriver,
    });
    motion.start();
    // Stopping keeps the current value, so a reversal midway continues from there.
    return () => motion.stop();
  }, [isVisible, progress]);

  // At progress 0.25, a distance of -60 leaves an offset of -45.
  const away = progress.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  return (
    <Animated.View
      {...rest}
      onLayout={by === 'rise' ? ({ nativeEvent }) => way.setValue(nativeEvent.layout.height) : undefined}
      style={[
        style,
        by !== 'rise' && { opacity: progress },
        by !== 'fade' && { transform: [{ translateY: Animated.multiply(away, way) }] },
      ]}
    />
  );
}
