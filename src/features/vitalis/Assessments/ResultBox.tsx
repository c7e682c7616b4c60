import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/base/risk';

/** The framed box under `RangeBar` that explains the value. */
export const ResultBox = ({ children }: { children: ReactNode }) => <View style={styles.box}>{children}</View>;

const styles = StyleSheet.create({
  box: { gap: 8, padding: 16, borderWidth: 1, borderRadius: 4, borderColor: colors.BLUE },
});
