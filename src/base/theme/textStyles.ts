import { fontFamily } from './theme';

const { Regular, Bold } = fontFamily.NotoSans;

/** The styles of running text; spread one into a style. Titles are in `fontStyles`. */
export const textStyles = {
  caption: { fontFamily: Regular, fontSize: 12, lineHeight: 17 },
  regular: { fontFamily: Regular, fontSize: 14, lineHeight: 20 },
  bold: { fontFamily: Bold, fontSize: 14, lineHeight: 20 },
  large: { fontFamily: Regular, fontSize: 16, lineHeight: 23 },
  largeBold: { fontFamily: Bold, fontSize: 16, lineHeight: 22 },
} as const;
