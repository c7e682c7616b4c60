/*
 * Shows a splash screen saying that no order was sent, with one button that returns to Home and
 * another that opens the order history. The heading and advice come from the `en` and `bd` pair
 * through `useOwnTexts`, while the button labels and header title are fixed English strings. The
 * header draws neither a back nor a close button, so these two buttons are the ways out that the
 * page itself offers.
 */
import { View } from 'react-native';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { open, returnTo } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { HeaderInnerPageGradient } from '@/ui/headers/HeaderInnerPageGradient';
import { FeedbackSplashScreen } from '@/ui/pages/FeedbackSplashScreen/FeedbackSplashScreen';

const en = {
  title: 'Your order has not been sent',
  advice: 'This is only a preview. To order medicines, please use a partner’s store in the Health Mart.',
};
/**
 * `typeof en` makes the compiler reject a missing or misspelt key here.
 */
const bd: typeof en = {
  title: 'আপনার অর্ডার পাঠানো হয়নি',
  advice: 'এটি শুধু একটি প্রিভিউ। ওষুধ অর্ডার করতে অনুগ্রহ করে হেলথ মার্টের কোনো পার্টনার স্টোর ব্যবহার করুন।',
};

/** No service takes orders yet, so the page says where to order instead. */
export default function MedEasyConfirmationPage() {
  const texts = useOwnTexts({ en, bd });
  return (
    <View style={{ flex: 1 }}>
      <FeedbackSplashScreen
        iconImage={require('./pictures/heathMartSplash.svg')}
        headingText={texts.title}
        descriptionText={texts.advice}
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
