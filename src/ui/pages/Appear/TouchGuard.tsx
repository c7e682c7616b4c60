import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTimeout } from '@/state/hooks/useTimeout';
import { IN_MS } from './appearTypes';

/** Covers its parent and swallows every touch. In a browser, children can opt out of `pointerEvents="none"`. */
export const TouchShield = () => <View onStartShouldSetResponder={() => true} style={styles.shield} />;

/** Shields its parent while that appears: the second tap of a double tap must not land on what comes next. */
export function TouchGuard() {
  const [hasAppeared, setHasAppeared] = useState(false);
  useTimeout(() => setHasAppeared(true), IN_MS);
  return hasAppeared ? null : <TouchShield />;
}

const styles = StyleSheet.create({ shield: { ...StyleSheet.absoluteFill, zIndex: 2000 } });
