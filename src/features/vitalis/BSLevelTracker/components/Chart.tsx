import type { ReactNode } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily, fontSizes } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';
import { getChartAxisProps } from '../chartData';

export type ChartProps = {
  title: string;
  /** The index of the selected point or bar; -1 for none. */
  selected: number;
  onSelect: (position: number) => void;
  /** Shown when there are no readings. */
  emptyText?: string;
  /** The tooltip, rendered below the chart and pointing at the selected point or bar. */
  children?: ReactNode;
};

type Props = ChartProps & {
  levels: (number | null | undefined)[];
  /** The x-axis labels, each centred on `at`, a fraction of the width. */
  ticks: { at: number; text: string; isBold?: boolean }[];
  /** The tap targets, from left to right. */
  targets: { at: number; position: number; label: string }[];
  /** Renders the data; `x` and `y` convert to chart coordinates. */
  draw: (x: (at: number) => number, y: (level: number) => number) => ReactNode;
};

const SIDE = 16;
const AXIS = 36;
const ROOM = 8; // room for half a label above the top line and below the bottom one
const EDGE = 8; // left padding for half a point
const FINGER = 44;
const MOST_GROWTH = 1.15; // caps font scaling: the labels have fixed space, and the card repeats them

/** A chart of levels over time: grid lines, labels and tap targets. */
export function Chart({ title, selected, onSelect, emptyText, children, levels, ticks, targets, draw }: Props) {
  const { width } = useWindowDimensions();
  const plot = width - 2 * SIDE - AXIS;
  const { yAxisLabelTexts, noOfSections, maxValue } = getChartAxisProps(levels);
  const height = Math.max(200, noOfSections * 20);
  const x = (at: number) => EDGE + at * (plot - EDGE);
  const y = (level: number) => ROOM + height * (1 - level / maxValue);
  const lines = yAxisLabelTexts.map((label) => ({ label, top: y(Number(label)) }));
  const chosen = targets.find(({ position }) => position === selected);

  // Adjacent tap targets split the space between them.
  const areas = targets.map((target, index) => {
    const middle = x(target.at);
    const [before, after] = [targets[index - 1], targets[index + 1]];
    const left = Math.max(before ? (x(before.at) + middle) / 2 : 0, middle - FINGER / 2);
    const right = Math.min(after ? (x(after.at) + middle) / 2 : plot, middle + FINGER / 2);
    return { ...target, left, width: right - left };
  });

  return (
    <View>
      <View style={styles.chart}>
        <FontedText text={title} style={[styles.text, styles.title]} />
        <View style={{ height: height + 2 * ROOM, marginLeft: AXIS }}>
          {lines.map(({ label, top }) => (
            <View key={label} aria-hidden style={[styles.level, { top: top - 10 }]}>
              <FontedText text={label} maxFontSizeMultiplier={MOST_GROWTH} style={styles.text} />
            </View>
          ))}
          <View aria-hidden>
            <Svg width={plot} height={height + 2 * ROOM}>
              {lines.map(({ label, top }) => (
                <Line key={label} x1={0} x2={plot} y1={top} y2={top} stroke={COLORS.gray} />
              ))}
              {draw(x, y)}
            </Svg>
          </View>
          {emptyText && !targets.length && (
            <View style={styles.empty}>
              <FontedText text={emptyText} style={styles.emptyText} />
            </View>
          )}
          {areas.map(({ position, label, left, width: across }) => (
            <Pressable
              key={position}
              role="button"
              aria-label={label}
              aria-expanded={position === selected}
              onPress={() => onSelect(position)}
              style={({ pressed }) => [styles.area, { left, width: across }, pressed && styles.pressed]}
            />
          ))}
        </View>
        <View aria-hidden style={styles.ticks}>
          {ticks.map(({ at, text, isBold }, index) => (
            <View key={`${index}`} style={[styles.tick, { left: x(at) - 40 }]}>
              <FontedText
                text={text}
                maxFontSizeMultiplier={MOST_GROWTH}
                style={[styles.text, isBold && styles.bold]}
              />
            </View>
          ))}
        </View>
      </View>
      {chosen && children && (
        <View style={styles.card}>
          {children}
          <View aria-hidden style={[styles.pointer, { left: SIDE + AXIS + Math.min(x(chosen.at) - 7, plot - 22) }]} />
        </View>
      )}
    </View>
  );
}

const { NotoSans } = fontFamily;
const styles = StyleSheet.create({
  chart: { paddingHorizontal: SIDE, paddingBottom: 8, backgroundColor: COLORS.white },
  text: { fontFamily: NotoSans.Regular, fontSize: fontSizes.labels, lineHeight: 20 },
  title: { fontFamily: NotoSans.Bold },
  bold: { fontFamily: NotoSans.Bold },
  level: { position: 'absolute', left: -AXIS },
  area: { position: 'absolute', top: 0, bottom: 0, borderRadius: 4 },
  pressed: { backgroundColor: COLORS.hover, opacity: 0.5 },
  empty: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', padding: 16 },
  emptyText: {
    ...textStyles.regular,
    color: COLORS.darkgray2,
    textAlign: 'center',
  },
  ticks: { height: 24, marginLeft: AXIS },
  tick: { position: 'absolute', width: 80, alignItems: 'center' },
  card: { paddingHorizontal: SIDE, paddingTop: 12 },
  pointer: {
    position: 'absolute',
    top: 5,
    width: 14,
    height: 14,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    borderColor: COLORS.blue2,
    backgroundColor: COLORS.white,
    transform: [{ rotate: '45deg' }],
  },
});
