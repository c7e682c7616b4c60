/*
 * Defines the card surface as a plain object, so that other stylesheets can spread it and add
 * their own layout, and then builds one such stylesheet on it. A change to the surface reaches
 * `cardContainer` and each other style that spreads it. In a row, `contentContainer` and
 * `mainIconWrapper` share the width 1 to 0.2, so 300 would split into 250 and 50.
 */
import { StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily, fontSizes } from '@/base/theme/theme';

const { OrvantaCircular, NotoSans } = fontFamily;

/** White, rounded and slightly raised: the base style of every card. */
export const cardSurface = {
  backgroundColor: COLORS.white,
  borderRadius: 8,
  boxShadow: '0 1px 6px rgba(0, 0, 0, 0.16)',
} as const;

/** The look of the home tab's cards. */
export const style = StyleSheet.create({
  cardContainer: { ...cardSurface, flexDirection: 'row', minHeight: 130, padding: 15 },
  contentContainer: { flex: 1, justifyContent: 'space-between' },
  mainIconWrapper: { flex: 0.2, alignItems: 'flex-end' },
  cardTitleStyle: {
    fontFamily: OrvantaCircular.Bold,
    fontSize: fontSizes.h3,
    lineHeight: 24,
    color: COLORS.darkestgray,
  },
  descriptionStyle: { fontFamily: NotoSans.Regular, fontSize: fontSizes.secondary, color: COLORS.darkestgray },
  iconStyle: { width: 32, height: 32 },
  eligibleContainer: { flexDirection: 'row', marginTop: 15 },
  lockStyle: {
    width: 18.5,
    height: 18.5,
    marginRight: 10,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.darkestgray,
  },
  lockIcon: { width: 8, height: 11 },
  marginBottom: { marginBottom: 5 },
  footerText: { fontFamily: NotoSans.Bold, fontSize: fontSizes.secondary, color: COLORS.blue2 },
  imgView: { marginLeft: 53 },
  styleImage: { width: 130, minHeight: 130 },
});
