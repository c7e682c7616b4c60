import { type ReactElement, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Dots } from '@/ui/cards/CardCarousel/Dots';

type Props = {
  /** One keyed element per shortcut. */
  tiles: ReactElement[];
  /** The number of tiles on the first page. */
  len?: number;
  /** Extra style for the first page. */
  pageWidth?: StyleProp<ViewStyle>;
};

const MARGIN = 12;

/** Rows of four tiles, paged when there are more than `len`. The edge of the next page stays visible. */
export function ShortcutPages({ tiles, len = 8, pageWidth }: Props) {
  const { width } = useWindowDimensions();
  const [active, setActive] = useState(0);
  if (tiles.length <= len) return <View style={[styles.page, { width }, pageWidth]}>{tiles}</View>;

  const hasThird = tiles.length > 8;
  const pages = [
    { tiles: tiles.slice(0, len), width: MARGIN + width - (hasThird ? 15 : 44) },
    { tiles: tiles.slice(len, 8), width: width - (hasThird ? 10 : 0) },
    ...(hasThird ? [{ tiles: tiles.slice(8), width }] : []),
  ];
  return (
    <View>
      <ScrollView
        horizontal
        pagingEnabled
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={20}
        onScroll={({ nativeEvent }) => setActive(Math.round(nativeEvent.contentOffset.x / width))}
        contentContainerStyle={styles.pages}
      >
        {pages.map((page, index) => (
          <View
            key={page.tiles[0]?.key ?? index}
            style={[styles.page, { width: page.width }, index === 0 && [styles.first, pageWidth]]}
          >
            {page.tiles}
          </View>
        ))}
      </ScrollView>
      <Dots count={pages.length} active={active} />
    </View>
  );
}

const styles = StyleSheet.create({
  pages: { paddingBottom: 12 },
  first: { paddingLeft: MARGIN },
  page: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', rowGap: 20 },
});
