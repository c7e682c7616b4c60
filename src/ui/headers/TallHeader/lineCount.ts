import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { faceFor } from '@/base/theme/face';

/** Browsers report no line count, so it is derived from the height. `scale` is the font scale. */
export function lineCount(height: number, text: string, style: StyleProp<TextStyle>, scale: number) {
  const { fontSize = 14, lineHeight = fontSize * 1.2 } = faceFor(text, StyleSheet.flatten(style));
  return Math.max(1, Math.round(height / (lineHeight * scale)));
}
