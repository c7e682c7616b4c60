/*
 * Defines one set of table styles so that the header row and the item rows line up: both use the
 * same side padding and gap. The name column stretches, while the amount column is right-aligned
 * and at least 72 wide.
 */
import { StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily, fontStyles } from '@/base/theme/theme';

/**
 * Each weight is a separate font family, so bold text is selected through `fontFamily`, not
 * `fontWeight`.
 */
const { NotoSans } = fontFamily;

/** Styles of the item table, shared by the cart and the summary. */
export const cartStyles = StyleSheet.create({
  notice: { marginHorizontal: 16, marginBottom: 16 },
  heading: { ...fontStyles.h3, paddingHorizontal: 16 },
  heads: { flexDirection: 'row', gap: 8, paddingVertical: 8, paddingHorizontal: 16, backgroundColor: COLORS.lightgray },
  head: { fontFamily: NotoSans.Bold, fontSize: 12, lineHeight: 17 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12, paddingHorizontal: 16 },
  divided: { borderBottomWidth: 1, borderBottomColor: COLORS.gray },
  name: { flex: 1, ...textStyles.regular },
  amount: { minWidth: 72, fontFamily: NotoSans.SemiBold, fontSize: 14, lineHeight: 20, textAlign: 'right' },
  total: { ...fontStyles.h3 },
});
