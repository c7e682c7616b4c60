/*
 * Mirrors React Native's keyboard events into state and drops both listeners on unmount.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** The on-screen keyboard's height in points, 0 while it is hidden. */
export function useKeyboard() {
  const [keyboardHeight, setHeight] = useState(0);
  const [isKeyboardVisible, setVisible] = useState(false);
  useEffect(() => {
    // Each handler sets height and visibility together, so the two values agree: a hidden keyboard
    // has height 0.
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
      setHeight(endCoordinates.height);
      setVisible(true);
    });
    const hidden = Keyboard.addListener('keyboardDidHide', () => {
      setHeight(0);
      setVisible(false);
    });
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return { isKeyboardVisible, keyboardHeight };
}
