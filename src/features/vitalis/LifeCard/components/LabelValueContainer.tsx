/*
 * Lays out a label and its value side by side, with an optional pencil button that lets the user
 * change the value.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';
import { PencilEdit } from './PencilEdit';

type Props = { labelText: string; valueText?: string | null; showPencilIcon?: boolean; onPencilClick?: () => void };

/**
 * The pencil receives the label text as well, so that its spoken name tells which value it
 * changes. Without showPencilIcon, onPencilClick is never used.
 */
export const LabelValueContainer = ({ labelText, valueText, showPencilIcon = false, onPencilClick }: Props) => (
  <View style={styles.row}>
    <FontedText text={labelText} style={styles.label} />
    <FontedText text={valueText} style={styles.value} />
    {showPencilIcon && <PencilEdit label={labelText} onPress={onPencilClick} />}
  </View>
);

/**
 * The value may shrink, so a long one wraps inside its column instead of pushing the pencil off
 * the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, alignItems: 'flex-start' },
  label: {
    width: '24%',
    flexShrink: 0, // aligns the values in one column
    fontFamily: fontFamily.NotoSans.Regular,
    fontSize: 12,
    lineHeight: 17,
    color: COLORS.darkgray2,
  },
  value: { flexShrink: 1, fontFamily: fontFamily.NotoSans.SemiBold, fontSize: 16, lineHeight: 24 },
});
