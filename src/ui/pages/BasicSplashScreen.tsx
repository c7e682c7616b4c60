/*
 * Lays out a splash page as one column: header, picture, texts, and a foot with the consent line
 * and the buttons. Texts and foot claim minimum shares of the window's height, and the picture
 * grows into what is left. Props that the screen doesn't name itself are collected in `consent`
 * and go to the consent line alone. `showDisclaimer` decides more than that line: the foot's
 * background and the colour of the skip text follow it too.
 */
import type { ComponentProps } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { HeaderInnerPageGradient } from '@/ui/headers/HeaderInnerPageGradient';
import type { PictureProps } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { Consent, type ConsentProps } from './Splash/Consent';
import { SplashPicture } from './Splash/SplashPicture';
import { splashTexts } from './Splash/splashTexts';
import { useInsets } from './useInsets';

type Props = ConsentProps & {
  headerTitle?: string;
  /**
   * Leaving it out, or passing undefined, shows the button; only an explicit false hides it.
   */
  showCloseBtn?: boolean;
  onClose?: () => void;
  showBackBtn?: boolean;
  onBack?: () => void;
  splashImage?: PictureProps['source'];
  splashImageStyles?: PictureProps['style'];
  /**
   * The large text under the picture; `headerTitle` is the one in the header.
   */
  heading?: string;
  headingStyles?: StyleProp<TextStyle>;
  description?: string;
  descriptionStyles?: StyleProp<TextStyle>;
  /** Without the consent line, the blue of the texts goes on under the buttons. */
  showDisclaimer?: boolean;
  /**
   * Independent of `showSkip`: the foot can hold both buttons, one or neither.
   */
  showContinue?: boolean;
  primaryBtnTitle?: string;
  /**
   * It doesn't follow the foot's colour by itself: a caller that turns the consent line off should
   * pick a variant that shows on blue.
   */
  continueBtnVariant?: ComponentProps<typeof OrvantaButton>['variant'];
  continueBtnID?: string;
  onContinue?: () => void;
  showSkip?: boolean;
  skipBtnTitle?: string;
  onSkip?: () => void;
  linkTextStyle?: StyleProp<TextStyle>;
  /**
   * Applied last, so it can override the foot's minimum height, padding and background.
   */
  btnContainerStyle?: StyleProp<ViewStyle>;
};

/** Image, texts and buttons. The image shrinks for long texts; only then does the page scroll. */
export function BasicSplashScreen({
  headerTitle,
  showCloseBtn = true,
  onClose,
  showBackBtn = false,
  onBack,
  splashImage,
  splashImageStyles,
  heading,
  headingStyles,
  description,
  descriptionStyles,
  showDisclaimer = true,
  showContinue = true,
  primaryBtnTitle = 'Continue',
  continueBtnVariant = 'primary',
  continueBtnID = 'BSS_continue-btn',
  onContinue,
  showSkip = false,
  skipBtnTitle = 'Skip for Now',
  onSkip,
  linkTextStyle,
  btnContainerStyle,
  ...consent
}: Props) {
  const { height } = useWindowDimensions();
  const { bottom } = useInsets();
  // In a window 800 high with a bottom inset of 34, the foot is at least 160 high and leaves 42
  // below its buttons. Without an inset, the larger of 20 and 8 leaves 20.
  const foot = { minHeight: height * 0.2, paddingBottom: Math.max(20, bottom + 8) };
  return (
    <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <HeaderInnerPageGradient
        title={headerTitle}
        showBackButton={showBackBtn}
        onPressBack={onBack}
        showCloseButton={showCloseBtn}
        onPressClose={onClose}
      />
      <SplashPicture source={splashImage} style={splashImageStyles} />
      <View style={[styles.texts, { minHeight: height * 0.27 }]}>
        <FontedText role="heading" text={heading} color={COLORS.white} style={[splashTexts.title, headingStyles]} />
        <FontedText text={description} color={COLORS.white} style={[splashTexts.body, descriptionStyles]} />
      </View>
      <View style={[styles.foot, foot, !showDisclaimer && { backgroundColor: COLORS.blue1 }, btnContainerStyle]}>
        {showDisclaimer && <Consent {...consent} />}
        {showContinue && (
          <OrvantaButton
            isFullWidth
            variant={continueBtnVariant}
            testID={continueBtnID}
            text={primaryBtnTitle}
            onPress={() => onContinue?.()}
          />
        )}
        {showSkip && (
          <FontedText
            text={skipBtnTitle}
            color={showDisclaimer ? COLORS.blue2 : COLORS.white}
            style={[styles.skip, linkTextStyle]}
            onTextPress={() => onSkip?.()}
          />
        )}
      </View>
    </ScrollView>
  );
}

/**
 * `flexGrow` on `page` stretches short contents to the full height, which gives the picture its
 * spare room; longer contents exceed it and scroll.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, backgroundColor: COLORS.white },
  texts: { alignItems: 'center', justifyContent: 'center', gap: 12, padding: 20, backgroundColor: COLORS.blue1 },
  foot: { justifyContent: 'flex-end', gap: 8, paddingTop: 12, paddingHorizontal: 16 },
  skip: {
    alignSelf: 'center',
    paddingVertical: 12,
    paddingHorizontal: 16,
    ...textStyles.bold,
  },
});
