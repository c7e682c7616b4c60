import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { useLocalization } from '@/state/LocalizationProvider';
import { CardCarousel } from '@/ui/cards/CardCarousel/CardCarousel';
import { cardSurface } from '@/ui/cards/cardStyle';
import { FontedText } from '@/ui/text/FontedText';

const cards = (count: number) => Array.from({ length: count }, (_, index) => `${index + 1}`);
const nothing = () => {};
const strip = {
  keyOf: (card: string) => card,
  renderCard: (card: string) => (
    <View style={styles.card}>
      <FontedText text={card} />
    </View>
  ),
};

export default function Carousels() {
  const { translate } = useLocalization();
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <CardCarousel
        {...strip}
        title={translate('dashboard', 'my_health')}
        link="words"
        onPressNext={nothing}
        data={cards(4)}
      />
      <CardCarousel
        {...strip}
        title={translate('dashboard', 'best_deals')}
        onPressNext={nothing}
        data={cards(7)}
        cardWidth={150}
        gap={12}
        snapEvery={150}
        cardsPerDot={3}
      />
      <CardCarousel
        {...strip}
        title={translate('dashboard', 'whats_new_title')}
        data={cards(5)}
        cardWidth={200}
        gap={12}
      />
      <CardCarousel {...strip} data={cards(1)} />
      <CardCarousel {...strip} title={translate('dashboard', 'other_resources_title')} data={[]} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: 60, gap: 24, backgroundColor: COLORS.whitegray },
  card: { ...cardSurface, height: 130, padding: 16 },
});
