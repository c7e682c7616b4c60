import type { ImageProps } from 'expo-image';
import { OrvantaButton } from '../OrvantaButton/OrvantaButton';
import { Consent, type ConsentProps } from '../SplashPage/Consent';
import { SkipLink, SplashPage } from '../SplashPage/SplashPage';

type Props = ConsentProps & {
  /** The feature's name, under the picture; also the header's title when `heading` is empty. */
  headerTitle: string;
  heading?: string;
  isClose?: boolean;
  onClose?: () => void;
  isBack?: boolean;
  onBack?: () => void;
  splashImage?: ImageProps['source'];
  description?: string;
  isDisclaimerVisible?: boolean;
  buttonTitle?: string;
  onContinue?: () => void;
  showSkip?: boolean;
  skipBtnTitle?: string;
  onSkip?: () => void;
};

/** The first visit of a health feature. */
export function FirstTimeBasicSplash({
  headerTitle,
  heading = '',
  isClose = true,
  onClose,
  isBack = false,
  onBack,
  splashImage,
  description = '',
  isDisclaimerVisible = true,
  buttonTitle = '',
  onContinue,
  showSkip = false,
  skipBtnTitle = 'Skip for Now',
  onSkip,
  ...consent
}: Props) {
  return (
    <SplashPage
      header={{
        title: heading || headerTitle,
        showCloseButton: isClose,
        onPressClose: onClose,
        showBackButton: isBack,
        onPressBack: onBack,
      }}
      picture={splashImage}
      heading={headerTitle}
      description={description}
      isFootBlue={!isDisclaimerVisible}
    >
      {isDisclaimerVisible && <Consent {...consent} />}
      <OrvantaButton
        isFullWidth
        variant={isDisclaimerVisible ? 'primary' : 'primary-reverse'}
        testID="bh-button-01"
        text={buttonTitle}
        onPress={() => onContinue?.()}
      />
      {showSkip && <SkipLink text={skipBtnTitle} onPress={onSkip} />}
    </SplashPage>
  );
}
