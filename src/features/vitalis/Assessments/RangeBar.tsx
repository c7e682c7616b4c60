import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, View } from 'react-native';
import { fontFamily, fontSizes } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';
import { ColoredBar } from './ColoredBar';

export type RangeBarSegment = {
  title: string;
  /** The label for the band's bounds. */
  range: string;
  color: string;
  /** Whether the value is in this band. */
  indicator: boolean;
  rangeMinMax: { min: number; max: number };
};

type Props = {
  /** The value to mark. */
  BMIRangeValue?: number;
  rangeBarValues?: RangeBarSegment[];
  /** The box that explains the value; a `ResultBox`. */
  TooltipItem?: ReactNode;
  showToolTip?: boolean;
  /** Above this value the marker is centred in its band. */
  bmiOverWeightValue?: number;
  rangeTitleStyle?: StyleProp<TextStyle>;
};

/** Caps font scaling: four bands must fit side by side, and the box below repeats the information. */
const MOST_GROWTH = 1.15;

/** A scale's bands side by side, with a marker at the value. */
export function RangeBar({
  BMIRangeValue = 0,
  rangeBarValues,
  TooltipItem,
  showToolTip = false,
  bmiOverWeightValue,
  rangeTitleStyle,
}: Props) {
  const { width } = useWindowDimensions();
  const radius = width * 0.05;
  const start = { borderTopLeftRadius: radius, borderBottomLeftRadius: radius };
  const end = { borderTopRightRadius: radius, borderBottomRightRadius: radius };
  return (
    <View>
      <View style={styles.row}>
        {(Array.isArray(rangeBarValues) ? rangeBarValues : []).map(
          ({ title, range, color, indicator, rangeMinMax }, index, { length }) => (
            <View key={title} style={styles.segment}>
              <View style={styles.texts}>
                <FontedText
                  text={title}
                  maxFontSizeMultiplier={MOST_GROWTH}
                  style={[styles.title, { fontSize: width * 0.03 }, rangeTitleStyle]}
                />
                <FontedText text={range} maxFontSizeMultiplier={MOST_GROWTH} style={styles.range} />
              </View>
              <ColoredBar
                rangeMinMax={rangeMinMax}
                rangeValue={BMIRangeValue}
                showIndicator={indicator}
                indicatorColor={color}
                customStyles={[index === 0 && start, index === length - 1 && end]}
                bmiOverWeightValue={bmiOverWeightValue}
              />
            </View>
          ),
        )}
      </View>
      {showToolTip && <View style={styles.tooltip}>{TooltipItem}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', zIndex: 1 }, // the pointer overlaps the box's border
  segment: { flex: 1, marginHorizontal: 1 },
  texts: { flex: 1, alignItems: 'center', marginBottom: 10 },
  title: { fontFamily: fontFamily.NotoSans.Bold, textAlign: 'center' },
  range: { fontFamily: fontFamily.NotoSans.Regular, fontSize: fontSizes.labels, lineHeight: 18, textAlign: 'center' },
  tooltip: { marginTop: 21 },
});
