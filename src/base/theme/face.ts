import type { TextStyle } from 'react-native';

const BANGLA = /[\u0980-\u09FF]/;

/** The brand face has no Bangla letters, phones take one face for a text, and Bangla stands taller than the type styles allow. */
export function faceFor(text: string, style: TextStyle): TextStyle {
  const { fontFamily = 'NotoSans-Regular', fontSize = 14, lineHeight } = style;
  if (!BANGLA.test(text)) return { ...style, fontFamily };
  return {
    ...style,
    fontFamily: fontFamily.startsWith('NotoSans')
      ? fontFamily
      : /Bold|Medium/.test(fontFamily)
        ? 'NotoSans-Bold'
        : 'NotoSans-Regular',
    lineHeight: lineHeight && Math.max(lineHeight, Math.ceil(fontSize * 1.35)),
  };
}
