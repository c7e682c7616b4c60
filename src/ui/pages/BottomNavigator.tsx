/*
 * Builds a tab bar from a list of items and slides a line along its top edge to the focused tab.
 * Each item becomes a screen whose focus event starts the slide. Labels report their measured
 * height, and the tallest sets the shared item height, from which the bar's height and the line's
 * position follow. Every screen has its own error boundary and loading fallback, so one that fails
 * or still loads leaves the bar in place.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { LucideIcon } from 'lucide-react-native';
import { type ComponentType, Suspense, useState } from 'react';
import { Animated, type LayoutChangeEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import { nativeDriver } from '@/base/theme/motion';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { FontedText } from '@/ui/text/FontedText';
import { useInsets } from './useInsets';

export type BottomTabItem = {
  /**
   * The React key of the tab, so it must be unique within the list.
   */
  id: number;
  /** The tab's route. */
  text: string;
  /** The label, already translated. */
  value: string;
  img: LucideIcon;
  // biome-ignore lint/suspicious/noExplicitAny: a tab's screen types its own parameters
  component: ComponentType<any>;
};

type Props = { data?: BottomTabItem[] /** The market, which every tab gets as a parameter. */; region?: string };

/**
 * Created once, outside the component: a new navigator on each render would be a new component
 * type and remount every tab.
 */
const Tabs = createBottomTabNavigator();
const ITEM_HEIGHT = 55;
/** What an item needs besides its label: the icon and the padding. */
const AROUND_LABEL = 38;

export function BottomNavigator({ data = [], region = 'np' }: Props) {
  // Four tabs in a window 400 wide get slots of 100. The line is then 60 wide and starts 20 into
  // its slot, which centres it; the third tab, index 2, shifts it by 200.
  const slot = useWindowDimensions().width / data.length;
  const { bottom } = useInsets();
  const [itemHeight, setItemHeight] = useState(ITEM_HEIGHT);
  /** With large text the bar grows to hold its tallest label. */
  function makeRoom({ nativeEvent }: LayoutChangeEvent) {
    // One line of 14 wants 52, which the initial 55 already holds; two lines want 66 and raise all
    // items.
    const wanted = AROUND_LABEL + nativeEvent.layout.height;
    // Several labels can report before the next render and would all compare with the same old
    // height, so the updater takes the maximum again.
    if (wanted > itemHeight) setItemHeight((current) => Math.max(current, wanted));
  }
  // With no inset 59 is needed, the bar is 90 high, and half of the spare 31 goes above the items.
  // With an inset of 34 the need is 93, so the bar is 93 high and nothing is spare.
  const needed = itemHeight + 4 + bottom;
  const height = Math.max(90, needed);
  const [focusedTab] = useState(() => new Animated.Value(0));
  // The animated value is a tab's index, not a distance. It is multiplied by the slot's width on
  // render, so the line stays under its tab when the window changes width.
  const slideTo = (toValue: number) => Animated.spring(focusedTab, { toValue, useNativeDriver: nativeDriver }).start();
  return (
    <View style={styles.host}>
      <Tabs.Navigator
        screenLayout={({ children }) => (
          <ErrorBoundary>
            <Suspense fallback={<View style={styles.host} />}>{children}</Suspense>
          </ErrorBoundary>
        )}
        screenOptions={{
          headerShown: false,
          tabBarLabelPosition: 'below-icon',
          tabBarActiveTintColor: COLORS.blue2,
          tabBarInactiveTintColor: COLORS.darkgray,
          tabBarItemStyle: { height: itemHeight },
          // Centred in the space above the home indicator.
          tabBarStyle: [styles.bar, { height, paddingTop: 2 + (height - needed) / 2 }],
          sceneStyle: styles.host,
        }}
      >
        {data.map(({ id, text, value, img: Icon, component }, index) => (
          <Tabs.Screen
            key={id}
            name={text}
            component={component}
            initialParams={{ region }}
            listeners={{ focus: () => slideTo(index) }}
            options={{
              tabBarAccessibilityLabel: value,
              tabBarIcon: ({ color }) => <Icon size={26} color={color} />,
              tabBarLabel: ({ color }) => (
                <FontedText
                  text={value}
                  maxFontSizeMultiplier={1.7} // the longest word has to fit a quarter of the screen
                  onLayout={makeRoom}
                  color={color}
                  style={styles.label}
                />
              ),
            }}
          />
        ))}
      </Tabs.Navigator>
      <Animated.View
        pointerEvents="none"
        style={[
          styles.indicator,
          { bottom: height - 4, width: slot - 40, transform: [{ translateX: Animated.multiply(focusedTab, slot) }] },
        ]}
      />
    </View>
  );
}

/**
 * `flexShrink: 0` keeps a label at its full height, so `onLayout` measures what the text needs and
 * not what the bar leaves it.
 */
const styles = StyleSheet.create({
  host: { flex: 1, backgroundColor: COLORS.white },
  bar: { backgroundColor: '#F6F6F6', paddingBottom: 0 },
  label: { flexShrink: 0, fontFamily: fontFamily.NotoSans.Regular, fontSize: 10, lineHeight: 14, textAlign: 'center' },
  indicator: { position: 'absolute', left: 20, height: 4, backgroundColor: COLORS.blue2 },
});
