/*
 * Draws a row of tabs above a horizontal pager and keeps the two in step through the pager's
 * scroll position. A tap on a tab just scrolls the pager; the scroll events that follow then
 * change the selected index, exactly as after a swipe. That index goes back to the bar, which
 * marks the tab and scrolls it into view.
 */
import { type ReactNode, useDeferredValue, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  /**
   * `key` identifies the page, and `label` serves as the React key in the bar, so both must be
   * unique among the tabs.
   */
  tabs: { key: string; label: string; page: ReactNode }[];
  /** Called when another tab becomes active. */
  onChangeTab?: (index: number) => void;
};

/** Swipeable pages under a tab bar. The first page renders at once, the others right after it. */
export function TabView({ tabs, onChangeTab }: Props) {
  const { width } = useWindowDimensions();
  const pager = useRef<ScrollView>(null);
  const [selected, setSelected] = useState(0);
  // False in the first render and true in a deferred one right after it, so the other pages don't
  // hold up the first.
  const hasOthers = useDeferredValue(true, false);

  // An effect event reads the current tab without being a dependency. Otherwise the effect would
  // run on each tab change and cut the swipe's animation short.
  const showAgain = useEffectEvent(() => {
    // Tab 2 lies at 800 when the width is 400, but at 1600 when it is 800. Tab 0 stays at 0.
    if (selected) pager.current?.scrollTo({ x: selected * width, animated: false });
  });
  useEffect(() => {
    if (width) showAgain(); // the phone was rotated
  }, [width]);

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (!nativeEvent.layoutMeasurement.width) return; // a browser hides covered pages, so their width is 0
    // The tab changes halfway: with a width of 400, an offset of 190 gives 0 and 210 gives 1.
    const index = Math.round(nativeEvent.contentOffset.x / width);
    // Many events arrive during one swipe, and a bounce past either end gives an index without a
    // tab.
    if (index === selected || !tabs[index]) return;
    setSelected(index);
    onChangeTab?.(index);
  }
  return (
    <View style={styles.view}>
      <TabBar
        labels={tabs.map(({ label }) => label)}
        selected={selected}
        onSelect={(index) => pager.current?.scrollTo({ x: index * width })}
      />
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        directionalLockEnabled
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={follow}
        style={styles.view}
      >
        {tabs.map(({ key, page }, index) => (
          // Browsers put each page into a box of the pager's own: the page shrinks to it, so that it scrolls.
          <View key={key} aria-hidden={index !== selected} style={{ width, flexGrow: 1, flexShrink: 1 }}>
            {(hasOthers || index === selected) && page}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

type BarProps = { labels: string[]; selected: number; onSelect: (index: number) => void };

function TabBar({ labels, selected, onSelect }: BarProps) {
  const bar = useRef<ScrollView>(null);
  const places = useRef<number[]>([]);
  useEffect(() => {
    const place = places.current[selected];
    // Leaves 48 points of the previous tab in sight: a tab at 200 scrolls to 152, one at 8 to 0.
    if (place !== undefined) bar.current?.scrollTo({ x: Math.max(0, place - 48) });
  }, [selected]);
  return (
    <ScrollView
      ref={bar}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.labels}
    >
      {labels.map((label, index) => {
        const isSelected = index === selected;
        return (
          <Pressable
            key={label}
            role="tab"
            aria-selected={isSelected}
            onLayout={({ nativeEvent }) => {
              places.current[index] = nativeEvent.layout.x;
            }}
            onPress={() => onSelect(index)}
            style={({ pressed }) => [styles.tab, isSelected && styles.selected, pressed && styles.pressed]}
          >
            <FontedText text={label} style={[styles.label, isSelected && styles.bold]} />
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

/**
 * The transparent border keeps labels from moving when a tab is selected, and `flexGrow: 0` keeps
 * the bar from taking height from the pages.
 */
const styles = StyleSheet.create({
  view: { flex: 1 },
  bar: { flexGrow: 0, flexShrink: 0, borderBottomWidth: 1, borderBottomColor: COLORS.gray },
  labels: { paddingHorizontal: 8 },
  tab: {
    minHeight: 48,
    minWidth: 56,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  selected: { borderBottomColor: COLORS.blue2 },
  pressed: { backgroundColor: COLORS.selected },
  label: textStyles.regular,
  bold: { fontFamily: fontFamily.NotoSans.Bold, color: COLORS.blue2 },
});
