import type { ImageProps } from 'expo-image';
import type { ComponentProps } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { OrvantaButton } from '../OrvantaButton/OrvantaButton';
import { Consent, type ConsentProps } from '../SplashPage/Consent';
import { SkipLink, SplashPage } from '../SplashPage/SplashPage';

type Props = ConsentProps & {
  headerTitle?: string;
  showCloseBtn?: boolean;
  onClose?: () => void;
  showBackBtn?: boolean;
  onBack?: () => void;
  splashImage?: ImageProps['source'];
  splashImageStyles?: ImageProps['style'];
  heading?: string;
  headingStyles?: StyleProp<TextStyle>;
  description?: string;
  descriptionStyles?: StyleProp<TextStyle>;
  showDisclaimer?: boolean;
  showContinue?: boolean;
  primaryBtnTitle?: string;
  continueBtnVariant?: ComponentProps<typeof OrvantaButton>['variant'];
  onContinue?: () => void;
  showSkip?: boolean;
  skipBtnTitle?: string;
  onSkip?: () => void;
  linkTextStyle?: StyleProp<TextStyle>;
  btnContainerStyle?: StyleProp<ViewStyle>;
};

/** The first-visit page with a switch for each of its parts. */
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
  onContinue,
  showSkip = false,
  skipBtnTitle = 'Skip for Now',
  onSkip,
  linkTextStyle,
  btnContainerStyle,
  ...consent
}: Props) {
  return (
    <SplashPage
      header={{
        title: headerTitle,
        showCloseButton: showCloseBtn,
        onPressClose: onClose,
        showBackButton: showBackBtn,
        onPressBack: onBack,
      }}
      picture={splashImage}
      pictureStyle={splashImageStyles}
      heading={heading}
      headingStyle={headingStyles}
      description={description}
      descriptionStyle={descriptionStyles}
      isFootBlue={!showDisclaimer}
    >
      <View style={[{ gap: 8 }, btnContainerStyle]}>
        {showDisclaimer && <Consent {...consent} />}
        {showContinue && (
          <OrvantaButton
            isFullWidth
            variant={continueBtnVariant}
            testID="BSS_continue-btn"
            text={primaryBtnTitle}
            onPress={() => onContinue?.()}
          />
        )}
        {showSkip && <SkipLink text={skipBtnTitle} onPress={onSkip} style={linkTextStyle} />}
      </View>
    </SplashPage>
  );
}
