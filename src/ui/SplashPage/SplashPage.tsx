import type { ImageProps } from 'expo-image';
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, View } from 'react-native';
import { COLORS } from '../../base/palette';
import { fontFamily, fontSizes } from '../../base/theme';
import { FontedText } from '../FontedText/FontedText';
import { HeaderInnerPageGradient } from '../HeaderInnerPageGradient/HeaderInnerPageGradient';
import type { TitleBandProps } from '../TitleBand/TitleBand';
import { useInsets } from '../useInsets';
import { SplashPicture } from './SplashPicture';

type Props = {
  header: Pick<TitleBandProps, 'title' | 'showBackButton' | 'onPressBack' | 'showCloseButton' | 'onPressClose'>;
  picture?: ImageProps['source'];
  pictureStyle?: ImageProps['style'];
  heading?: string;
  headingStyle?: StyleProp<TextStyle>;
  description?: string;
  descriptionStyle?: StyleProp<TextStyle>;
  /** The blue of the texts goes on under the buttons. */
  isFootBlue?: boolean;
  /** Consent line and buttons. */
  children: ReactNode;
};

/** Picture, texts and buttons of a feature's first visit. The picture gives way to long texts; then the page scrolls. */
export function SplashPage({
  header,
  picture,
  pictureStyle,
  heading,
  headingStyle,
  description,
  descriptionStyle,
  isFootBlue = false,
  children,
}: Props) {
  const { height } = useWindowDimensions();
  const { bottom } = useInsets();
  return (
    <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <HeaderInnerPageGradient {...header} />
      <SplashPicture source={picture} style={pictureStyle} />
      <View style={[styles.texts, { minHeight: height * 0.27 }]}>
        <FontedText role="heading" text={heading} color={COLORS.white} style={[splashTexts.title, headingStyle]} />
        <FontedText text={description} color={COLORS.white} style={[splashTexts.body, descriptionStyle]} />
      </View>
      <View
        style={[
          styles.foot,
          { minHeight: height * 0.2, paddingBottom: Math.max(20, bottom + 8) },
          isFootBlue && { backgroundColor: COLORS.blue1 },
        ]}
      >
        {children}
      </View>
    </ScrollView>
  );
}

/** The link under the main button. */
export function SkipLink({
  text,
  onPress,
  style,
}: {
  text: string;
  onPress?: () => void;
  style?: StyleProp<TextStyle>;
}) {
  return <FontedText text={text} color={COLORS.white} style={[styles.skip, style]} onTextPress={() => onPress?.()} />;
}

export const splashTexts = StyleSheet.create({
  title: {
    fontFamily: fontFamily.OrvantaCircular.Bold,
    fontSize: fontSizes.h2,
    lineHeight: 30,
    textAlign: 'center',
  },
  body: { fontFamily: fontFamily.NotoSans.Regular, fontSize: fontSizes.body, lineHeight: 26, textAlign: 'center' },
});

const styles = StyleSheet.create({
  page: { flexGrow: 1, backgroundColor: COLORS.white },
  texts: { alignItems: 'center', justifyContent: 'center', gap: 12, padding: 20, backgroundColor: COLORS.blue1 },
  foot: { justifyContent: 'flex-end', gap: 8, paddingTop: 12, paddingHorizontal: 16 },
  skip: {
    alignSelf: 'center',
    paddingVertical: 12,
    paddingHorizontal: 16,
    fontFamily: fontFamily.NotoSans.Bold,
    fontSize: fontSizes.cta,
    lineHeight: 20,
  },
});
