import type { TextStyle } from 'react-native';

const BANGLA = /[\u0980-\u09FF]/;

/** The brand font has no Bangla glyphs, phones use one font per text, and Bangla is taller than the text styles allow. */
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
