import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { fontStyles } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  color?: string;
  /** The label of the result. */
  caption?: string;
  children: ReactNode;
};

/** A result screen's heading, beside a bar in the result's colour. */
export const ResultHeading = ({ color, caption, children }: Props) => (
  <View style={styles.heading}>
    <View style={[styles.bar, { backgroundColor: color }]} />
    <View style={styles.result}>
      <FontedText text={caption} style={fontStyles.body} />
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', gap: 12, marginTop: 24 },
  bar: { width: 6, minHeight: 50, borderRadius: 3 },
  result: { flex: 1, gap: 4 },
});
