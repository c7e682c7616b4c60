import { View } from 'react-native';
import { open, returnTo } from '../../../state/navigation';
import { FeedbackSplashScreen } from '../../../ui/FeedbackSplashScreen/FeedbackSplashScreen';
import { HeaderInnerPageGradient } from '../../../ui/HeaderInnerPageGradient/HeaderInnerPageGradient';
import { OrvantaButton } from '../../../ui/OrvantaButton/OrvantaButton';
import { images } from '../../home/DashBoard/images';

export default function MedEasyConfirmationPage() {
  return (
    <View style={{ flex: 1 }}>
      <FeedbackSplashScreen
        iconImage={images.successWoman2}
        headingText="Order Placed Successfully"
        descriptionText="One of our representative will contact you shortly to confirm the order."
        primaryBtnText="Go to home"
        onPressPrimary={() => returnTo('Home')}
      >
        <OrvantaButton
          isFullWidth
          variant="secondary-reverse"
          text="View All Orders"
          onPress={() => open('OrderHistory')}
        />
      </FeedbackSplashScreen>
      <HeaderInnerPageGradient title="Health Mart" showBackButton={false} showCloseButton={false} />
    </View>
  );
}
