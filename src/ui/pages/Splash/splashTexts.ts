/*
 * Holds the centred title and body styles of splash pages, over which `BasicSplashScreen` lays its
 * callers' own styles.
 */
import { StyleSheet } from 'react-native';
import { fontFamily, fontSizes } from '@/base/theme/theme';

export const splashTexts = StyleSheet.create({
  title: {
    fontFamily: fontFamily.OrvantaCircular.Bold,
    fontSize: fontSizes.h2,
    lineHeight: 30,
    textAlign: 'center',
  },
  body: { fontFamily: fontFamily.NotoSans.Regular, fontSize: fontSizes.body, lineHeight: 26, textAlign: 'center' },
});
