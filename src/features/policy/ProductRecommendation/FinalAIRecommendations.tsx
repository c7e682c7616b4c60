/*
 * Lays out three carousels from fixed lists and owns the one web sheet that the offers share.
 * Pressing an offer stores whether its page goes with a consultation button, then shows its link
 * in the sheet. The button closes the sheet and opens the membership screen, while the services
 * navigate by themselves. Going back leads to Support, not to the loader that opened this screen.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { HeaderInnerPageV2 } from '@/features/policy/PolicyService/HeaderInnerPageV2';
import { open, returnTo } from '@/state/navigation';
import { BottomInset } from '@/ui/pages/BottomInset';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { useWebPage } from '@/ui/sheets/ModalWithWebview/useWebPage';
import { RecommendedOffer } from './components/RecommendedOffer';
import { RecommendedProduct } from './components/RecommendedProduct';
import { RecommendedService } from './components/RecommendedService';
import { offerList, productList, serviceList } from './recommendations';

/** What could suit the user: the insurer's products, offers and the app's own services. */
export default function FinalAIRecommendations() {
  const { show, hide, sheet } = useWebPage();
  const [hasConsultation, setHasConsultation] = useState(false);
  return (
    <View style={styles.page}>
      <HeaderInnerPageV2
        title="Recommendations For You"
        onPressBack={() => returnTo('Support')}
        showCloseButton={false}
      />
      <ScrollView contentContainerStyle={styles.sections}>
        <RecommendedProduct data={productList} />
        <RecommendedOffer
          data={offerList}
          onPressOffer={({ urlLink, isButtonAvailable }) => {
            // Set on every press because the sheet is shared: after the tax offer has set true,
            // the check-up offer must set false, or its page would show the button too.
            setHasConsultation(isButtonAvailable);
            show(urlLink);
          }}
        />
        <RecommendedService data={serviceList} />
        <BottomInset />
      </ScrollView>
      <ModalWithWebview
        {...sheet}
        isLeadGenButton={hasConsultation}
        leadGenButtonText="Book A Free Insurance Consultation"
        onClickLeadGenBtn={() => {
          // Hidden before navigating, as this screen can stay mounted beneath the next one with
          // its sheet still open.
          hide();
          open('GetMore', { membership: 'Premium', source: 'FinalAIRecommendations' });
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  sections: { gap: 24, paddingTop: 8, paddingBottom: 24 },
});
