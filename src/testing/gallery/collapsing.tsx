/*
 * Shows the collapsing headers one at a time above the same filler page, so that each can be
 * scrolled and compared. Collapsing holds the name of the chosen variant, looks up its component
 * in a table and hands it the row of names and fourteen numbered cards as children. Some entries
 * give those children straight to a header component. The others go through OwnScroll, which makes
 * the scroll view itself and ties it to the header through one shared animated value.
 */
import { type ComponentType, type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { nativeDriver } from '@/base/theme/motion';
import { COLORS } from '@/base/theme/palette';
import { useLocalization } from '@/state/LocalizationProvider';
import { AnimationScrollHeader } from '@/ui/headers/AnimationScrollHeader';
import { HeaderAnimatedTol } from '@/ui/headers/HeaderAnimatedTol';
import { HeaderAnimatedTolV2 } from '@/ui/headers/HeaderAnimatedTolV2/HeaderAnimatedTolV2';
import { HeaderAnimatedTolV3 } from '@/ui/headers/HeaderAnimatedTolV3';
import { HeaderWithStepsAnimated } from '@/ui/headers/HeaderWithStepsAnimated';
import { FontedText } from '@/ui/text/FontedText';

type PageProps = { children: ReactNode };
const buttons = { showBackBtn: true, showCloseBtn: true };
/**
 * Passed as the container style of the children, so the gray belongs to the area around the cards
 * and not to the cards, which have their own background.
 */
const gray = { backgroundColor: COLORS.lightgray };

/**
 * Reads the localization hook, so it may only be called while a component renders. The short and
 * the long title let the same header be seen with little and with much text.
 */
function useTitles() {
  const { translate } = useLocalization();
  return {
    short: translate('dashboard', 'my_health'),
    long: translate('bloodsugarlevel', 'select_profile_page_title'),
  };
}

/** A page with a scroll view of its own. */
function OwnScroll({ Header, children }: PageProps & { Header: typeof AnimationScrollHeader }) {
  // The lazy initializer creates one Animated.Value and keeps it for the life of the component.
  // The scroll event writes the vertical offset into it and the header reads it; a new value on
  // each render would break that link.
  const [scrolling] = useState(() => new Animated.Value(0));
  // Whatever the header passes to handleImageHeight becomes the top padding of the scrolled
  // content. Until the first report the padding is 1.
  const [height, setHeight] = useState(1);
  return (
    <View style={{ flex: 1 }}>
      <Header
        {...buttons}
        scrolling={scrolling}
        handleImageHeight={setHeight}
        subTitle={useTitles().long}
        headerType="medium"
        isProgressBar={false}
      />
      <Animated.ScrollView
        contentContainerStyle={{ paddingTop: height }}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolling } } }], {
          useNativeDriver: nativeDriver,
        })}
      >
        {children}
      </Animated.ScrollView>
    </View>
  );
}

/**
 * The entries are components and must be rendered as elements, not called, because they use the
 * useTitles hook. Keeping the table outside Collapsing gives each entry a stable identity; entries
 * made during render would be remounted on every update and lose their scroll position.
 */
const pages: Record<string, ComponentType<PageProps>> = {
  first: (page) => <HeaderAnimatedTol {...page} {...buttons} title={useTitles().short} isProgressBar={false} />,
  shrunk: (page) => <HeaderAnimatedTol {...page} {...buttons} title={useTitles().long} shrinkHeader />,
  'no-stepper': (page) => (
    <HeaderAnimatedTolV2
      {...page}
      {...buttons}
      title={useTitles().long}
      headerType="no-stepper"
      childrenContainerStyles={gray}
    />
  ),
  // Index 0 in stickyHeaderIndices refers to the first child, which here is the row of names.
  stepper: (page) => (
    <HeaderAnimatedTolV2
      {...page}
      {...buttons}
      title={useTitles().long}
      initialStep={3}
      finalStep={4}
      progressBarBG={COLORS.lightgray}
      stickyHeaderIndices={[0]}
    />
  ),
  light: (page) => <HeaderAnimatedTolV3 {...page} {...buttons} title={useTitles().short} initialStep={2} />,
  open: (page) => <HeaderAnimatedTolV3 {...page} {...buttons} title={useTitles().short} lifeSupport />,
  // These two take only the children out of the page props, since OwnScroll supplies the buttons,
  // the title and the scrolling value to whichever header it gets.
  steps: ({ children }) => <OwnScroll Header={HeaderWithStepsAnimated}>{children}</OwnScroll>,
  scroll: ({ children }) => <OwnScroll Header={AnimationScrollHeader}>{children}</OwnScroll>,
};

/** The headers that collapse while the page scrolls. */
export default function Collapsing() {
  const [chosen, choose] = useState('no-stepper');
  // A name without an entry falls back to a plain View, which still shows the links so that
  // another variant can be picked. The element is keyed by the name, so a change of variant starts
  // with fresh state and a scroll offset of zero.
  const Page = pages[chosen] ?? View;
  return (
    <Page key={chosen}>
      <View style={styles.names}>
        {Object.keys(pages).map((name) => (
          <FontedText key={name} text={name} color={COLORS.blue2} onTextPress={() => choose(name)} />
        ))}
      </View>
      {Array.from({ length: 14 }, (_, row) => (
        <View key={row} style={styles.card}>
          <FontedText text={`${row + 1}`} />
        </View>
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({
  names: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 16, backgroundColor: COLORS.white },
  card: { margin: 8, marginHorizontal: 16, padding: 24, borderRadius: 12, backgroundColor: COLORS.selected },
});
