/*
 * Confirms that the password was changed and leads to the login screen, by the button as well as
 * by the close control in the title band.
 */
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { TitleBand } from '@/ui/headers/TitleBand';
import { FeedbackSplashScreen } from '@/ui/pages/FeedbackSplashScreen/FeedbackSplashScreen';

export default function ForgotPasswordSuccess() {
  const { translate } = useLocalization();
  const toLogin = () => open('loginScreen');
  return (
    <>
      <FeedbackSplashScreen
        iconImage={require('./pictures/success.svg')}
        headingText={translate('login', 'forgot_pass_success_title')}
        descriptionText={translate('login', 'forgot_pass_success_content')}
        primaryBtnText={translate('login', 'log_in_button')}
        onPressPrimary={toLogin}
      />
      <View pointerEvents="box-none" style={styles.header}>
        <TitleBand title={translate('login', 'forgot_password_title')} showBackButton={false} onPressClose={toLogin} />
      </View>
    </>
  );
}

/**
 * The header lies over the splash page rather than above it in the layout. Its wrapper is
 * box-none, so it takes no touches itself and only the band inside it does.
 */
const styles = StyleSheet.create({ header: { position: 'absolute', top: 0, left: 0, right: 0 } });
