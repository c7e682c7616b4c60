import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Skeleton } from '@/ui/feedback/Skeleton';
import { SectionHeader } from './SectionHeader';

type Props = {
  title?: string;
  cardHeight: number;
  /** Same as the carousel's prop. */
  cardWidth?: number;
  hasDots?: boolean;
};

/** As tall as the carousel that replaces it, so that the layout does not shift. */
export function CarouselPlaceholder({ title, cardHeight, cardWidth, hasDots = true }: Props) {
  const { width } = useWindowDimensions();
  const card = { width: cardWidth ?? width / 1.1 - 10, height: cardHeight };
  return (
    <View aria-busy>
      {title !== undefined && <SectionHeader title={title} />}
      <View style={styles.strip}>
        {Array.from({ length: Math.ceil(width / card.width) }, (_, index) => (
          <Skeleton key={index} style={card} />
        ))}
      </View>
      {hasDots && <View style={styles.dots} />}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', gap: 10, paddingLeft: 16, paddingVertical: 8, overflow: 'hidden' },
  dots: { height: 8 },
});
