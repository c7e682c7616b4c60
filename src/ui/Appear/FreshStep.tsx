import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTimeout } from '../../state/useTimeout';
import { Appear } from './Appear';
import { IN_MS } from './appearTypes';

/**
 * What answers one question of several; give each its own key. It takes no touch until it has appeared: a double tap
 * must not answer the next question too.
 */
export function FreshStep({ children }: { children: ReactNode }) {
  const [hasAppeared, setHasAppeared] = useState(false);
  useTimeout(() => setHasAppeared(true), IN_MS);
  return (
    <Appear isVisible by="fade" pointerEvents={hasAppeared ? 'auto' : 'none'} style={styles.step}>
      {children}
    </Appear>
  );
}

const styles = StyleSheet.create({ step: { flex: 1 } });
