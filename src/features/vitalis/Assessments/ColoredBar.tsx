/*
 * Draws one coloured band and, if the value lies in it, a round marker and a small pointer. The
 * marker's place depends on the band's width in pixels, which is known only after layout: the
 * first render draws the bare bar, `onLayout` stores the width, and the next render adds the
 * marker and starts its slide.
 */
import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { nativeDriver } from '@/base/theme/motion';
import { COLORS } from '@/base/theme/palette';
import { INDICATOR_SIZE, indicatorOffset } from './indicatorOffset';

type Props = {
  /** The band's bounds. */
  rangeMinMax?: { min: number; max: number };
  rangeValue?: number;
  /** Whether the value is in this band. */
  showIndicator?: boolean;
  indicatorColor?: string;
  /** Above this value the scale is open-ended. */
  bmiOverWeightValue?: number;
  customStyles?: StyleProp<ViewStyle>;
};

/** One band of `RangeBar`. The marker slides to the value, and a pointer links it to the box below. */
export function ColoredBar({
  rangeMinMax = { min: 0, max: 1 },
  rangeValue = 0,
  showIndicator = false,
  indicatorColor,
  bmiOverWeightValue,
  customStyles,
}: Props) {
  const [width, setWidth] = useState(0);
  // Created once through the state initialiser, so the marker keeps its place between renders.
  const [moving] = useState(() => new Animated.Value(0));
  const offset = indicatorOffset(rangeValue, rangeMinMax, width, bmiOverWeightValue);

  useEffect(() => {
    // Waits for a measured width. A value of 0 counts as no value and starts no slide.
    if (!showIndicator || !rangeValue || !width) return;
    // Starts from the marker's current place, so a changed value slides on from there. The pointer
    // is set to `offset` directly and does not slide.
    const slide = Animated.timing(moving, { toValue: offset, duration: 1000, useNativeDriver: nativeDriver });
    slide.start();
    // Stops a running slide before the next one starts and on unmount.
    return () => slide.stop();
  }, [moving, showIndicator, rangeValue, width, offset]);

  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.bar, { backgroundColor: indicatorColor }, customStyles]}
    >
      {showIndicator && width > 0 && (
        <>
          <Animated.View
            style={[styles.indicator, { borderColor: indicatorColor, transform: [{ translateX: moving }] }]}
          />
          <View style={[styles.pointer, { left: offset + (INDICATOR_SIZE - 13) / 2 }]} />
        </>
      )}
    </View>
  );
}

/**
 * The pointer is a square of 13 turned by 45 degrees. Its bordered top left corner then points up
 * as a tip, and half the size difference added to `offset` centres it under the marker.
 */
const styles = StyleSheet.create({
  bar: { height: 6 },
  indicator: {
    position: 'absolute',
    top: -5,
    width: INDICATOR_SIZE,
    height: INDICATOR_SIZE,
    borderRadius: INDICATOR_SIZE / 2,
    borderWidth: 2,
    backgroundColor: COLORS.white,
  },
  pointer: {
    position: 'absolute',
    top: 20,
    width: 13,
    height: 13,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    borderColor: COLORS.blue1,
    backgroundColor: COLORS.white,
    transform: [{ rotate: '45deg' }],
  },
});
