/*
 * Draws a bordered row with an info icon and a text beside it. The caller supplies the text, and
 * its `style` comes after the notice's own, so it can override the box.
 */
import Info from 'lucide-react-native/icons/info';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { toastInfoColor } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';

type Props = { text: string; style?: StyleProp<ViewStyle> };

/** Tells the user that a page is only a preview, so that nobody relies on it. */
export const PreviewNotice = ({ text, style }: Props) => (
  <View style={[styles.notice, style]}>
    <View>
      <Info size={20} color={COLORS.blue2} />
    </View>
    <FontedText text={text} style={styles.text} />
  </View>
);

/**
 * `flex: 1` gives the text the width left by the icon, so a long text wraps inside the box.
 */
const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.hover,
    backgroundColor: toastInfoColor,
  },
  text: { flex: 1, ...textStyles.regular },
});
