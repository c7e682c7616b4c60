import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily, fontSizes } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';

export const HeadingWithText = ({ icon: Icon, text = '' }: { icon: LucideIcon; text?: string }) => (
  <View style={styles.row}>
    <Icon size={22} color={COLORS.darkgray} />
    <FontedText text={text} style={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: {
    flexShrink: 1,
    fontFamily: fontFamily.NotoSans.Regular,
    fontSize: fontSizes.secondary,
    lineHeight: 20,
    color: COLORS.darkgray,
  },
});
