import { type ReactElement, useState } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { listKey } from '@/base/listKey';
import { Dots } from './Dots';
import { SectionHeader } from './SectionHeader';
import { snapping, snappingCard } from './snapping';

type Props<Item> = {
  data: readonly Item[];
  /** An item without a key is known by its position. */
  keyOf: (item: Item, index: number) => string | number | undefined;
  /** Fills the card's width, and its height too when a neighbouring card is taller. */
  renderCard: (item: Item) => ReactElement;
  /** Without a title the strip has no heading. */
  title?: string;
  /** Shows the number of cards after the title. */
  isCounted?: boolean;
  /** Opens the whole list, by an arrow or the words "View All" beside the title. */
  onPressNext?: () => void;
  link?: 'arrow' | 'words';
  /** A page takes nearly the whole screen, unless the cards have a width of their own. */
  cardWidth?: number;
  gap?: number;
  /** The carousel snaps to multiples of this; by default to each page. */
  snapEvery?: number;
  /** Cards per dot (default 1). When set, dots are hidden unless there are more cards than this. */
  cardsPerDot?: number;
  style?: StyleProp<ViewStyle>;
};

/** The padding before the first card, and the minimum after the last. */
const MARGIN = 16;

/** The carousel with heading and dots that all sections of the home tab use. */
export function CardCarousel<Item>({
  data,
  keyOf,
  renderCard,
  title,
  isCounted = true,
  onPressNext,
  link,
  gap = 10,
  cardWidth,
  snapEvery,
  cardsPerDot,
  style,
}: Props<Item>) {
  const page = useWindowDimensions().width / 1.1;
  const [active, setActive] = useState(0);
  const dots = dotCount(data.length, cardsPerDot);
  const width = cardWidth ?? page - gap;
  const step = width + gap;
  const stops = data.map((_, index) => (snapEvery ? index * snapEvery : index * page + page * 0.975));

  if (title === undefined && !data.length) return null;
  return (
    <View style={style}>
      {title !== undefined && (
        <SectionHeader
          title={title}
          count={isCounted ? data.length : undefined}
          onPressNext={onPressNext}
          link={link}
        />
      )}
      {data.length > 0 && (
        <FlatList
          horizontal
          data={data}
          keyExtractor={(item, index) => listKey(keyOf(item, index), index)}
          renderItem={({ item }) => <View style={[snappingCard, { width, marginRight: gap }]}>{renderCard(item)}</View>}
          // Known offsets avoid measuring, which would re-render the list after each card.
          getItemLayout={(_, index) => ({ index, length: step, offset: MARGIN + step * index })}
          maxToRenderPerBatch={snapEvery ? 3 : 2}
          showsHorizontalScrollIndicator={false}
          overScrollMode="never"
          bounces={false}
          {...snapping(stops)}
          scrollEventThrottle={32}
          onScroll={({ nativeEvent }) => setActive(dotOf(nativeEvent, page, dots))}
          contentContainerStyle={[styles.strip, { paddingRight: MARGIN - gap }]}
        />
      )}
      {/* The space is kept even without dots, to match the placeholder's height. */}
      {data.length > 0 && <Dots count={dots} active={Math.min(active, dots - 1)} />}
    </View>
  );
}

function dotCount(cards: number, cardsPerDot?: number) {
  if (!cardsPerDot) return cards;
  return cards > cardsPerDot ? Math.ceil(cards / cardsPerDot) : 0;
}

/** Narrow cards end before their last page begins: at the end the last dot is the active one. */
function dotOf({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent, page: number, dots: number) {
  const isAtEnd = contentOffset.x > 0 && contentOffset.x + layoutMeasurement.width >= contentSize.width - 1;
  return isAtEnd ? dots - 1 : Math.round(contentOffset.x / page);
}

// The room above and below is for the cards' shadows.
const styles = StyleSheet.create({ strip: { paddingLeft: MARGIN, paddingVertical: 8 } });
