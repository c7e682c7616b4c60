/*
 * Moves its children with a downward drag and slides them back to zero when the finger lifts or
 * another responder takes the gesture over.
 */
import { type ReactNode, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { nativeDriver } from '@/base/theme/motion';

type Props = { onPulled?: () => void; children: ReactNode };

/** Follows a finger that pulls down, and reports a long or quick pull. */
export function PullDown({ onPulled, children }: Props) {
  const [way] = useState(() => new Animated.Value(0));
  const letGo = () => Animated.timing(way, { toValue: 0, duration: 200, useNativeDriver: nativeDriver }).start();
  const { panHandlers } = PanResponder.create({
    // Taps and mostly sideways moves stay with the children.
    onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > 8 && dy > Math.abs(dx),
    onPanResponderMove: (_, { dy }) => way.setValue(Math.max(0, dy)),
    onPanResponderRelease: (_, { dy, vy }) => {
      // A slow pull of 120 or a short flick at 0.6 both count. The content slides back either way.
      if (dy > 100 || vy > 0.5) onPulled?.();
      letGo();
    },
    onPanResponderTerminate: letGo,
  });
  return (
    <Animated.View {...panHandlers} style={{ transform: [{ translateY: way }] }}>
      {children}
    </Animated.View>
  );
}
