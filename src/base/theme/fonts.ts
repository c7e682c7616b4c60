export const fonts = {
  OrvantaCircularNormal: 'OrvantaCircular-Normal',
  OrvantaCircularMedium: 'OrvantaCircular-Medium',
  OrvantaCircularBold: 'OrvantaCircular-Bold',
  NotoSansRegular: 'NotoSans-Regular',
  NotoSansMedium: 'NotoSans-Medium',
  NotoSansBold: 'NotoSans-Bold',
} as const;
