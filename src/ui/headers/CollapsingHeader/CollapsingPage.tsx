import { type ReactNode, type Ref, useState } from 'react';
import {
  Animated,
  type ScrollView,
  type ScrollViewProps,
  StatusBar,
  type StatusBarStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { nativeDriver } from '@/base/theme/motion';
import { COLORS } from '@/base/theme/palette';
import { KeyboardRoom } from '@/ui/pages/KeyboardRoom';
import { useInsets } from '@/ui/pages/useInsets';
import { HeaderPicture } from '../HeaderPicture/HeaderPicture';
import { TitleBand } from '../TitleBand';
import { CollapsingHeader, type CollapsingHeaderProps, useCompactHeight } from './CollapsingHeader';
import { COLLAPSE_DISTANCE } from './scrollDrivenTypes';

type Props = Pick<ScrollViewProps, 'stickyHeaderIndices' | 'keyboardShouldPersistTaps'> & {
  /** "fixed" is collapsed from the start and scrolls nothing; "open" scrolls, and the header stays as it is. */
  mode?: 'collapsing' | 'fixed' | 'open';
  header: Omit<CollapsingHeaderProps, 'scroll' | 'onHeight'>;
  statusBar?: StatusBarStyle;
  /** Set only on a page that scrolls. */
  scrollRef?: Ref<ScrollView>;
  /** Renders a virtualised list instead of the scroll view and its children. The list takes the given props. */
  renderList?: (scrolling: ScrollViewProps) => ReactNode;
  childrenContainerStyles?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A page whose header owns its scroll view. */
export function CollapsingPage({ statusBar = 'light-content', ...props }: Props) {
  return (
    <KeyboardRoom style={styles.page}>
      <StatusBar barStyle={statusBar} />
      {props.mode === 'fixed' ? <FixedPage {...props} /> : <ScrollingPage {...props} />}
    </KeyboardRoom>
  );
}

function FixedPage({ header, childrenContainerStyles, children }: Props) {
  return (
    <>
      <View>
        <HeaderPicture source={header.picture} />
        <TitleBand {...header.buttons} title={header.title} titleID={header.titleID} color={header.color} />
      </View>
      <View style={[styles.page, childrenContainerStyles]}>{children}</View>
    </>
  );
}

function ScrollingPage({
  mode = 'collapsing',
  header,
  scrollRef,
  renderList,
  childrenContainerStyles,
  stickyHeaderIndices,
  keyboardShouldPersistTaps = 'handled',
  children,
}: Props) {
  const [scroll] = useState(() => new Animated.Value(0));
  const [height, setHeight] = useState(1);
  const compact = useCompactHeight(header.progress);
  const { bottom } = useInsets();
  const own = StyleSheet.flatten(childrenContainerStyles) ?? {};
  const ownBottom = Number(own.paddingBottom ?? own.paddingVertical ?? own.padding ?? 0);
  const collapsing: ScrollViewProps = {
    onScroll: Animated.event([{ nativeEvent: { contentOffset: { y: scroll } } }], { useNativeDriver: nativeDriver }),
    scrollEventThrottle: 16,
    // Scrolling snaps the header to expanded or collapsed, never half-way.
    snapToOffsets: [0, COLLAPSE_DISTANCE],
    snapToEnd: false,
    stickyHeaderIndices,
  };
  const scrolling: ScrollViewProps = {
    ...(mode === 'collapsing' && collapsing),
    keyboardShouldPersistTaps,
    showsVerticalScrollIndicator: false,
    // Begins under the collapsed header, where pinned children stay.
    style: { marginTop: compact },
    contentContainerStyle: [
      styles.content,
      { paddingTop: Math.max(0, height - compact) },
      own,
      { paddingBottom: ownBottom + bottom },
    ],
  };
  return (
    <>
      <CollapsingHeader {...header} scroll={scroll} onHeight={setHeight} />
      {renderList ? (
        renderList(scrolling)
      ) : (
        <Animated.ScrollView ref={scrollRef} {...scrolling}>
          {children}
        </Animated.ScrollView>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  content: { flexGrow: 1, backgroundColor: COLORS.white },
});
