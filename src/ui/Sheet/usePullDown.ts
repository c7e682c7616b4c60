import { useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { nativeDriver } from '../../base/motion';

/** Follows a finger that pulls down, and reports a long or quick pull. */
export function usePullDown(onPulled?: () => void) {
  const [pulled] = useState(() => new Animated.Value(0));
  const letGo = () => Animated.timing(pulled, { toValue: 0, duration: 200, useNativeDriver: nativeDriver }).start();
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => !!onPulled && dy > 8 && dy > Math.abs(dx),
    onPanResponderMove: (_, { dy }) => pulled.setValue(Math.max(0, dy)),
    onPanResponderRelease: (_, { dy, vy }) => {
      if (dy > 100 || vy > 0.5) onPulled?.();
      letGo();
    },
    onPanResponderTerminate: letGo,
  });
  return { pulled, panHandlers };
}
