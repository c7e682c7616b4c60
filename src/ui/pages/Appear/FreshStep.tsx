import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Appear } from './Appear';
import { TouchGuard } from './TouchGuard';

/**
 * Wraps one question of a series; give each its own key. It ignores touches until it has appeared: a double tap
 * must not answer the next question too.
 */
export function FreshStep({ children }: { children: ReactNode }) {
  return (
    <Appear isVisible by="fade" style={styles.step}>
      {children}
      <TouchGuard />
    </Appear>
  );
}

const styles = StyleSheet.create({ step: { flex: 1 } });
