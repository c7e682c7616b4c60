/*
 * Gives `PhotoPicker` and the two sheets in `ImageCropper` the same padding, gaps and text styles.
 */
import { StyleSheet } from 'react-native';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';

export const photoSheetStyles = StyleSheet.create({
  body: { padding: 16, gap: 16 },
  title: { fontFamily: fontFamily.OrvantaCircular.Bold, fontSize: 18, lineHeight: 24 },
  text: textStyles.large,
});
