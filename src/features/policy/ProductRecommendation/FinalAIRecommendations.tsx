import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '../../../base/palette';
import { open, openByName, returnTo } from '../../../state/navigation';
import { BottomInset } from '../../../ui/BottomInset/BottomInset';
import { CardCarousel } from '../../../ui/CardCarousel/CardCarousel';
import { ModalWithWebview } from '../../../ui/ModalWithWebview/ModalWithWebview';
import { useWebPage } from '../../../ui/ModalWithWebview/useWebPage';
import { ProductCard } from '../../home/Products/ProductCard';
import { HeaderInnerPageV2 } from '../PolicyService/HeaderInnerPageV2';
import { PictureCard } from './components/PictureCard';
import { offerList, productList, serviceList } from './recommendations';

const idOf = ({ id }: { id: number | string }) => id;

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
        <CardCarousel
          title="Products For You"
          isCounted={false}
          data={productList}
          keyOf={idOf}
          renderCard={({ picture, ...product }) => (
            <ProductCard
              isDetailed
              isBestMatch={product.id === productList[0]?.id}
              product={product}
              picture={picture}
            />
          )}
        />
        <CardCarousel
          title="Offer For You"
          isCounted={false}
          data={offerList}
          keyOf={idOf}
          renderCard={({ title, picture, urlLink, isButtonAvailable }) => (
            <PictureCard
              title={title}
              picture={picture}
              onPress={() => {
                setHasConsultation(isButtonAvailable);
                show(urlLink);
              }}
            />
          )}
        />
        <CardCarousel
          title="Service Recommended For You"
          isCounted={false}
          data={serviceList}
          keyOf={idOf}
          renderCard={({ title, picture, navigation, params }) => (
            <PictureCard title={title} picture={picture} link="Start" onPress={() => openByName(navigation, params)} />
          )}
        />
        <BottomInset />
      </ScrollView>
      <ModalWithWebview
        {...sheet}
        isLeadGenButton={hasConsultation}
        leadGenButtonText="Book A Free Insurance Consultation"
        onClickLeadGenBtn={() => {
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
