/*
 * A fixed closing screen that promises a call within one business day; its button leads to Home,
 * and it holds no state.
 */
import { open } from '@/state/navigation';
import { FeedbackSplashScreen } from '@/ui/pages/FeedbackSplashScreen/FeedbackSplashScreen';

export default function UpdateMobileNumberSuccess() {
  return (
    <FeedbackSplashScreen
      iconImage={require('./pictures/message.svg')}
      headingText="We will call you within 1 business day."
      descriptionText="Thank you for you request."
      primaryBtnText="Done"
      onPressPrimary={() => open('Home')}
    />
  );
}
