/*
 * Draws one reading inside a `StripCard`: a header row with icon, title and information button,
 * and below it either a single figure or a systolic and diastolic pair. `isBloodPressure` makes
 * that choice, and both branches go through `Reading`, so a figure is laid out alike in either.
 * The component keeps no state and does no formatting; values and units arrive as finished text.
 */
import Info from 'lucide-react-native/icons/info';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { logs } from '@/base/log';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily, fontSizes } from '@/base/theme/theme';
import { Picture, type PictureProps } from '@/ui/photos/Picture';
import { IconPlaceholder } from '@/ui/photos/placeholders';
import { FontedText } from '@/ui/text/FontedText';
import { useWords } from '@/ui/text/words';
import { StripCard } from './StripCard';

type Props = {
  title?: string;
  icon?: PictureProps['source'];
  /**
   * The two ends of the strip's gradient; two equal colours, as in the default, give a plain
   * strip.
   */
  color?: readonly [string, string];
  value?: string;
  /**
   * Shared by both blood pressure figures: '120', '80' and 'mmHg' read "120 mmHg" and "80 mmHg".
   */
  unit?: string;
  /** Shows `systolic` and `diastolic` in place of `value`. */
  isBloodPressure?: boolean;
  /**
   * Ignored unless `isBloodPressure` is set. Left out, it shows as '-', independently of
   * `diastolic`.
   */
  systolic?: string;
  diastolic?: string;
  /**
   * Runs for the information button only; the card around it does not react to a press.
   */
  onInfoPress?: () => void;
  customContainerStyle?: StyleProp<ViewStyle>;
};

/** One vital sign. */
export function CardHealthInfo({
  title = 'Oxygen Saturation',
  icon = IconPlaceholder,
  color = [COLORS.berry, COLORS.berry],
  value = '21',
  unit = '',
  isBloodPressure = false,
  systolic = '-',
  diastolic = '-',
  onInfoPress = logs('onPress prop'),
  customContainerStyle,
}: Props) {
  // Names the information button for screen readers, as it holds an icon and no text.
  const words = useWords();
  return (
    <StripCard colors={color} stripWidth={6} containerStyle={customContainerStyle} panelStyle={styles.panel}>
      <View style={styles.header}>
        <Picture source={icon} contentFit="contain" style={styles.icon} />
        <FontedText text={title} style={styles.title} />
        <Pressable role="button" aria-label={words.moreInformation} onPress={onInfoPress} style={styles.info}>
          <Info size={20} color={COLORS.blue2} />
        </Pressable>
      </View>
      {isBloodPressure ? (
        <View style={styles.pressure}>
          <Reading label="Systolic" value={systolic} unit={unit} />
          <Reading label="Diastolic" value={diastolic} unit={unit} />
        </View>
      ) : (
        <Reading value={value} unit={unit} />
      )}
    </StripCard>
  );
}

/**
 * The gap before the unit is a space inside the value's own text.
 */
const Reading = ({ label, value, unit }: { label?: string; value: string; unit: string }) => (
  <View>
    {label && <FontedText text={label} style={styles.label} />}
    <View style={styles.reading}>
      <FontedText text={`${value} `} style={styles.value} />
      <FontedText text={unit} style={styles.unit} />
    </View>
  </View>
);

const { NotoSans, OrvantaCircular } = fontFamily;
/**
 * In `info`, padding of 12 around the icon of 20 gives a touch area of 44 by 44, and the negative
 * margin keeps the header row from growing with it.
 */
const styles = StyleSheet.create({
  panel: { minHeight: 113, justifyContent: 'space-between' },
  header: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 24, height: 24, marginRight: 8 },
  title: { flex: 1, fontFamily: OrvantaCircular.Bold, fontSize: fontSizes.h3, lineHeight: 24 },
  info: { padding: 12, margin: -12 },
  pressure: { width: '70%', flexDirection: 'row', justifyContent: 'space-between' },
  reading: { flexDirection: 'row', alignItems: 'baseline' },
  label: { fontFamily: NotoSans.Regular, fontSize: fontSizes.labels, lineHeight: 18, color: COLORS.darkgray2 },
  value: { fontFamily: NotoSans.Bold, fontSize: fontSizes.h3, lineHeight: 26 },
  unit: textStyles.regular,
});
