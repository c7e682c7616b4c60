import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { faceFor } from '@/base/theme/face';

/** Browsers do not tell how many lines a text took; its height does. `scale` is the phone's text size. */
export function lineCount(height: number, text: string, style: StyleProp<TextStyle>, scale: number) {
  const { fontSize = 14, lineHeight = fontSize * 1.2 } = faceFor(text, StyleSheet.flatten(style));
  return Math.max(1, Math.round(height / (lineHeight * scale)));
}
