/*
 * Draws shares as arcs of one ring and widens the arc under the finger. Each share becomes a start
 * and a length, both as fractions of a full turn; the drawing and the hit test read the same
 * fractions, so they agree on where a part lies. Pressing stores the part's index, and releasing
 * clears it.
 */
import { type ReactNode, useState } from 'react';
import { type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

type Props = {
  /**
   * The colour is also the React key of the arc, so the shares need different colours.
   */
  shares: { value: number; color: string }[];
  /** Rendered in the centre. */
  children?: ReactNode;
};

const OUTER = 100;
const INNER = 60;
/**
 * Room for the highlight: a pressed stroke grows from 40 to 52 and reaches from radius 54 to 106,
 * exactly the edge of the 212 wide drawing.
 */
const MARGIN = 6;
const centre = OUTER + MARGIN;
const radius = (OUTER + INNER) / 2;
const length = 2 * Math.PI * radius;

/** A donut chart, clockwise from the top. A segment is highlighted while it is pressed. */
export function Donut({ shares, children }: Props) {
  const [pressed, setPressed] = useState<number>();
  // The 1 avoids a division by zero when there are no shares or all are 0.
  const total = shares.reduce((sum, { value }) => sum + value, 0) || 1;
  const parts = shares.map(({ value, color }, index) => {
    // Shares of 30 and 70 start at 0 and 0.3 of the turn.
    const before = shares.slice(0, index).reduce((sum, share) => sum + share.value, 0);
    return { color, start: before / total, share: value / total };
  });
  function press({ nativeEvent: { locationX, locationY } }: GestureResponderEvent) {
    // The angle is 0 at the top and grows clockwise, from -0.5 to 0.5 of a turn. A touch straight
    // left of the centre gives -0.25, which the next line turns into 0.75.
    const turn = Math.atan2(locationX - centre, centre - locationY) / (2 * Math.PI);
    setPressed(parts.findLastIndex(({ start, share }) => share > 0 && start <= (turn + 1) % 1));
  }
  return (
    <Pressable
      accessible={false}
      focusable={false}
      onPressIn={press}
      onPressOut={() => setPressed(undefined)}
      style={styles.chart}
    >
      <View aria-hidden pointerEvents="none" style={styles.ring}>
        <Svg width={2 * centre} height={2 * centre}>
          {parts.map(({ color, start, share }, index) => (
            <Circle
              key={color}
              cx={centre}
              cy={centre}
              r={radius}
              fill="none"
              stroke={color}
              strokeWidth={OUTER - INNER + (index === pressed ? 2 * MARGIN : 0)}
              strokeDasharray={[share * length, length]}
              strokeDashoffset={-start * length}
            />
          ))}
        </Svg>
      </View>
      <View pointerEvents="none" style={styles.middle}>
        {children}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chart: { alignSelf: 'center' },
  // An SVG circle's stroke starts at 3 o'clock.
  ring: { transform: [{ rotate: '-90deg' }] },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
