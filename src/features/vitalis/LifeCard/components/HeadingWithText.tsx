/*
 * Renders an icon with a text beside it, both in grey.
 */
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { FontedText } from '@/ui/text/FontedText';

/**
 * Renamed to Icon because JSX treats a lower-case tag as a built-in element.
 */
export const HeadingWithText = ({ icon: Icon, text = '' }: { icon: LucideIcon; text?: string }) => (
  <View style={styles.row}>
    <Icon size={22} color={COLORS.darkgray} />
    <FontedText text={text} style={styles.text} />
  </View>
);

/**
 * The colour follows the spread so that it wins over one set there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: {
    flexShrink: 1,
    ...textStyles.regular,
    color: COLORS.darkgray2,
  },
});
