import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { nativeDriver } from '../base/motion';

/** `progress` runs to 1 when something is shown and back to 0 when it is hidden; it stays present until it has left. */
export function usePresence(isVisible: boolean, onArrive?: () => void) {
  const [progress] = useState(() => new Animated.Value(0));
  const [isPresent, setIsPresent] = useState(isVisible);
  if (isVisible && !isPresent) setIsPresent(true);

  const end = useEffectEvent((isShown: boolean) => (isShown ? onArrive?.() : setIsPresent(false)));
  useEffect(() => {
    const motion = Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      duration: isVisible ? 280 : 200,
      easing: isVisible ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver: nativeDriver,
    });
    motion.start(({ finished }) => finished && end(isVisible));
    return () => motion.stop();
  }, [isVisible, progress]);

  return { progress, isPresent };
}
