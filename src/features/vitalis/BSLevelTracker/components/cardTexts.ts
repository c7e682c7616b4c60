import { StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily, fontSizes } from '@/base/theme/theme';

const { NotoSans } = fontFamily;

/** The look of the cards under the charts. */
export const cardTexts = StyleSheet.create({
  card: { flexDirection: 'column', borderWidth: 1, borderColor: COLORS.blue2 },
  text: { fontFamily: NotoSans.Regular, fontSize: fontSizes.secondary, lineHeight: 20 },
  bold: { fontFamily: NotoSans.Bold, fontSize: fontSizes.secondary, lineHeight: 20 },
  level: { fontFamily: NotoSans.Bold, fontSize: fontSizes.h2, lineHeight: 34 },
});
