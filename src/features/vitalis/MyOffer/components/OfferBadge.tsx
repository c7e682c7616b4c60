import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';

/** The discount badge. */
export const OfferBadge = ({ text }: { text?: string }) =>
  text ? (
    <View style={styles.badge}>
      <FontedText text={text} color={COLORS.white} style={styles.text} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  badge: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: 12, backgroundColor: COLORS.berry },
  text: { fontFamily: fontFamily.NotoSans.Bold, fontSize: 11, lineHeight: 16, textAlign: 'center' },
});
