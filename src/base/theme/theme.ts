import { COLORS } from './palette';

export const {
  blue1,
  blue2,
  blue3,
  blue4,
  blue5,
  darkblue,
  green,
  green2,
  green3,
  black,
  white,
  darkestgray,
  darkgray,
  darkgray2,
  mediumgray,
  gray,
  lightgray,
  lightgray2,
  whitegray,
  berry,
  purple,
  yellow,
  teal,
  teal1,
  red,
  hover,
  dot1,
  dot2,
  dot3,
  borderBlack,
} = COLORS;

export const primaryColor = '#0090da';
export const primaryDarkColor = '#0061A0';
export const primaryLightColor = '#A4CE4E';
export const secondaryBerrishColor = '#db0a5b';
export const secondaryTealishColor = '#00ACA0';
export const secondaryPurplishColor = '#5f259f';
export const secondaryYellowishColor = '#FFC600';
export const secondaryRedishColor = '#DD2224';
export const activePrimaryColor = '#3CBDFF';
export const activePrimaryDarkColor = '#007ABC';
export const textDarkColor = '#333333';
export const textColor = '#75787D';
export const textLighterColor = '#707070';
export const textLightColor = '#FFFFFF';
export const neutralDarkestColor = '#75787B';
export const neutralDarkerColor = '#A7A8AA';
export const neutralDarkColor = '#D9D9D6';
export const neutralColor = '#F2F2F2';
export const neutralLightColor = '#FAFAFA';
export const toastErrorColor = '#FBE7E7';
export const toastSuccessColor = '#E5F7F5';
export const toastInfoColor = '#F3FBFF';
export const primaryBlueColor = '#007AFF';

export const fontFamily = {
  OrvantaCircular: {
    Normal: 'OrvantaCircular-Normal',
    NormalItalic: 'OrvantaCircular-NormalItalic',
    Light: 'OrvantaCircular-Light',
    LightItalic: 'OrvantaCircular-LightItalic',
    Medium: 'OrvantaCircular-Medium',
    MediumItalic: 'OrvantaCircular-MediumItalic',
    Bold: 'OrvantaCircular-Bold',
    BoldItalic: 'OrvantaCircular-BoldItalic',
  },
  NotoSans: {
    Regular: 'NotoSans-Regular',
    Italic: 'NotoSans-Italic',
    Bold: 'NotoSans-Bold',
    BoldItalic: 'NotoSans-BoldItalic',
    SemiBold: 'NotoSans-SemiBold',
    SemiBoldItalic: 'NotoSans-SemiBoldItalic',
  },
} as const;

export const fontSizes = {
  h1: 28,
  h2: 25,
  h3: 19,
  h4: 16,
  body: 16,
  labels: 12,
  link: 16,
  secondary: 14,
  cta: 14,
} as const;

const { OrvantaCircular, NotoSans } = fontFamily;

export const fontStyles = {
  h1: { fontFamily: OrvantaCircular.Bold, fontSize: fontSizes.h1, lineHeight: 30 },
  h2: { fontFamily: OrvantaCircular.Bold, fontSize: fontSizes.h2, lineHeight: 28 },
  h3: { fontFamily: OrvantaCircular.Bold, fontSize: fontSizes.h3, lineHeight: 24 },
  h4: { fontFamily: OrvantaCircular.Bold, fontSize: fontSizes.h4, lineHeight: 20 },
  body: { fontFamily: NotoSans.Regular, fontSize: fontSizes.body, lineHeight: 20 },
  labels: { fontFamily: NotoSans.Bold, fontSize: fontSizes.labels, lineHeight: 28 },
  link: { fontFamily: OrvantaCircular.Bold, fontSize: fontSizes.link, lineHeight: 28 },
  secondary: { fontFamily: NotoSans.Regular, fontSize: fontSizes.secondary, lineHeight: 28 },
  cta: { fontFamily: NotoSans.Bold, fontSize: fontSizes.cta, lineHeight: 28 },
} as const;
