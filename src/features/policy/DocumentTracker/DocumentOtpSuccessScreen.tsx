import { StyleSheet, View } from 'react-native';
import { returnTo } from '@/state/navigation';
import { TitleBand } from '@/ui/headers/TitleBand';
import { FeedbackSplashScreen } from '@/ui/pages/FeedbackSplashScreen/FeedbackSplashScreen';

const goHome = () => returnTo('dashboard');

/** The receipt of the printed policy is confirmed. */
export default function DocumentOtpSuccessScreen() {
  return (
    <View style={styles.page}>
      <FeedbackSplashScreen
        iconImage={require('./pictures/success.svg')}
        headingText="Thank you for your confirmation"
        descriptionText="You can now enjoy all the benefits that come with your policy."
        primaryBtnText="Go to home"
        onPressPrimary={goHome}
      />
      <View pointerEvents="box-none" style={styles.band}>
        <TitleBand showBackButton={false} onPressClose={goHome} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  band: { position: 'absolute', top: 0, left: 0, right: 0 },
});
