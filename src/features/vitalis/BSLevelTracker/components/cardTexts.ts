import { StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily, fontSizes } from '@/base/theme/theme';

const { NotoSans } = fontFamily;

/** Styles shared by the cards under the charts. */
export const cardTexts = StyleSheet.create({
  card: { flexDirection: 'column', borderWidth: 1, borderColor: COLORS.blue2 },
  text: textStyles.regular,
  bold: textStyles.bold,
  level: { fontFamily: NotoSans.Bold, fontSize: fontSizes.h2, lineHeight: 34 },
});
