/*
 * Maps the props of first-visit pages to those of the general splash page and fixes the main
 * button's test id.
 */
import type { PictureProps } from '@/ui/photos/Picture';
import { BasicSplashScreen } from './BasicSplashScreen';
import type { ConsentProps } from './Splash/Consent';

type Props = ConsentProps & {
  /** The feature's name, under the image; also the header's title when `heading` is empty. */
  headerTitle: string;
  heading?: string;
  /**
   * Left out, it falls to the default of `BasicSplashScreen`, which shows the close button; the
   * back button is hidden by default.
   */
  isClose?: boolean;
  onClose?: () => void;
  isBack?: boolean;
  onBack?: () => void;
  splashImage?: PictureProps['source'];
  description?: string;
  /**
   * Also picks the main button's variant, to suit the white or the blue foot.
   */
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
  heading,
  isClose,
  isBack,
  isDisclaimerVisible = true,
  buttonTitle = '',
  ...rest
}: Props) {
  // `rest` is spread first, so the props named after it win.
  return (
    <BasicSplashScreen
      {...rest}
      headerTitle={heading || headerTitle}
      heading={headerTitle}
      showCloseBtn={isClose}
      showBackBtn={isBack}
      showDisclaimer={isDisclaimerVisible}
      primaryBtnTitle={buttonTitle}
      continueBtnVariant={isDisclaimerVisible ? 'primary' : 'primary-reverse'}
      continueBtnID="bh-button-01"
    />
  );
}
