import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { selectedButton } from '@/platform/accessibility';
import { FontedText } from '@/ui/text/FontedText';

type Props = { title?: string; isSelected?: boolean; onPress?: () => void; customStyle?: StyleProp<ViewStyle> };

/** One of a few choices in a row, in the form of a pill. */
export const OutlineButton = ({ title = 'Btn Title', isSelected = true, onPress, customStyle }: Props) => (
  <Pressable
    role="button"
    {...selectedButton(isSelected)}
    hitSlop={{ top: 4, bottom: 4 }}
    onPress={onPress}
    style={({ pressed }) => [styles.pill, customStyle, isSelected && styles.selected, pressed && { opacity: 0.6 }]}
  >
    <FontedText text={title} style={[styles.title, isSelected && styles.selectedTitle]} />
  </Pressable>
);

const styles = StyleSheet.create({
  pill: {
    minHeight: 36,
    minWidth: 60,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: 8,
    paddingHorizontal: 8,
    borderRadius: 30,
    borderWidth: 2,
    borderColor: COLORS.gray,
  },
  selected: { borderColor: COLORS.blue2, backgroundColor: COLORS.blue2 },
  title: { ...textStyles.regular, color: COLORS.black },
  selectedTitle: { fontFamily: fontFamily.NotoSans.Bold, color: COLORS.white },
});
