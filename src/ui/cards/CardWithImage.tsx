/*
 * Shows a health tool as a pressable card: a title row on top, and below it the latest result or,
 * without one, a description. `CardWithImage` decides what is shown and hands the data to
 * `Result`, which lays out up to three `Figure`s. On iOS the card also offers the source behind
 * the tool, and `cite` opens it from two places: the icon beside the title and the card's
 * accessibility action. Both depend on `hasCitation`, so they appear and vanish together.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily, fontSizes } from '@/base/theme/theme';
import { config } from '@/config';
import { openAddress } from '@/platform/app';
import { device } from '@/platform/device';
import { CustomTooltip } from '@/ui/feedback/CustomTooltip';
import { Picture, type PictureProps } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { useWords } from '@/ui/text/words';
import { cardSurface } from './cardStyle';

/** The latest result of a health tool. */
export type HealthResultCardData = {
  /**
   * Colours the bar beside the result; without it there is no bar. It colours the value too if
   * `category` contains 'diabetes'.
   */
  indicatorColor?: string;
  /**
   * Shown as it stands, as the small label above the result.
   */
  assessmentDate?: string;
  result?: string;
  resultUnit?: string;
  /**
   * Never displayed; it only takes part in choosing the result's colour.
   */
  category?: string;
  /**
   * Without this title the first further figure is left out, even if its value and unit are set.
   */
  title1?: string;
  title1Value?: string;
  title1Unit?: string;
  title2?: string;
  title2Value?: string;
  title2Unit?: string;
};

type Props = {
  titleLine1: string;
  /** The tool's English name, where `titleLine1` is in another language. */
  toolName?: string;
  titleLine2?: string;
  /** Shown while there is no result. */
  description?: string;
  cardImage?: PictureProps['source'];
  onTextPress?: () => void;
  /**
   * An empty object counts as no result, just like leaving it out.
   */
  data?: HealthResultCardData;
  linkText?: string;
};

/**
 * Looked up by `toolName`, so the keys must match the English names exactly, including case. For a
 * name without an entry `cite` opens nothing.
 */
const citations: Record<string, string> = {
  'BMI Calculator': config.BMI_CITATION_URL,
  'Cardiac Assessment': config.CARDIAC_CITATION_URL,
  'Diabetes Risk Assessment': config.DIABETES_CITATION_URL,
};

/** One health tool: the whole card opens it. */
export function CardWithImage({
  titleLine1,
  toolName = titleLine1,
  titleLine2 = 'Start',
  description,
  cardImage,
  onTextPress,
  data = {},
}: Props) {
  // Counts keys, not values: `{}` shows the description, but `{ result: undefined }` has one key
  // and shows the result layout.
  const hasResult = Object.keys(data).length > 0;
  const words = useWords();
  const hasCitation = device.os === 'ios' && toolName !== 'Blood Sugar Level Tracker';
  // The empty catch keeps a failed opening from becoming an unhandled rejection; the user sees no
  // message from here.
  const cite = () => {
    const page = citations[toolName];
    if (page) void openAddress(page).catch(() => {});
  };
  return (
    <Pressable
      role="button"
      // A screen reader takes the card as one control and offers the icon inside as an action.
      accessibilityActions={hasCitation ? [{ name: 'cite', label: words.moreInformation }] : undefined}
      onAccessibilityAction={cite}
      onPress={onTextPress}
      style={({ pressed }) => [styles.card, pressed && { backgroundColor: COLORS.selected }]}
    >
      <View style={styles.titleRow}>
        <Picture source={cardImage} contentFit="contain" style={styles.icon} />
        <View style={styles.name}>
          <FontedText text={titleLine1} style={styles.title} />
          {hasCitation && <CustomTooltip citationLink={cite} />}
        </View>
        {titleLine2 ? <FontedText text={titleLine2} color={COLORS.blue2} style={styles.link} /> : null}
      </View>
      {hasResult ? <Result data={data} /> : <FontedText text={description} style={styles.description} />}
    </Pressable>
  );
}

function Result({ data }: { data: HealthResultCardData }) {
  const { indicatorColor, result, resultUnit, category = '' } = data;
  // The category is tested first and in lower case: 'prediabetes' takes `indicatorColor` even when
  // the result is 'High'. Otherwise 'High' gives berry, and any other result, such as 'Normal',
  // passes no colour.
  const color = category.includes('diabetes') ? indicatorColor : result === 'High' ? COLORS.berry : undefined;
  return (
    <View style={styles.result}>
      {indicatorColor ? <View style={[styles.indicator, { backgroundColor: indicatorColor }]} /> : null}
      <Figure label={data.assessmentDate} value={result} unit={resultUnit} color={color} />
      <View style={styles.extras}>
        {data.title1 ? <Figure label={data.title1} value={data.title1Value} unit={data.title1Unit} /> : null}
        {data.title2 ? <Figure label={data.title2} value={data.title2Value} unit={data.title2Unit} /> : null}
      </View>
    </View>
  );
}

/**
 * The space belongs to the unit's text, so a figure without a unit has no trailing gap.
 */
const Figure = ({ label, value, unit, color }: { label?: string; value?: string; unit?: string; color?: string }) => (
  <View style={styles.figure}>
    <FontedText text={label} style={styles.small} />
    <View style={styles.valueRow}>
      <FontedText text={value} color={color} style={styles.value} />
      {unit ? <FontedText text={` ${unit}`} style={styles.small} /> : null}
    </View>
  </View>
);

const { NotoSans } = fontFamily;
/**
 * `name` starts at 53% of the row and grows into what is left, while `link` never shrinks. The
 * automatic left margin keeps the link at the right edge, also after it has wrapped.
 */
const styles = StyleSheet.create({
  card: { ...cardSurface, minHeight: 130, padding: 15, gap: 14 },
  // With large text a long link moves below the title.
  titleRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  icon: { width: 24, height: 24, marginRight: 8 },
  title: { ...textStyles.largeBold, flexShrink: 1, marginRight: 8 },
  name: { flexGrow: 1, flexBasis: '53%', flexDirection: 'row', alignItems: 'center' },
  link: { ...textStyles.bold, marginLeft: 'auto', flexShrink: 0 },
  description: textStyles.regular,
  // With large text the further figures move below the result.
  result: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: 8 },
  indicator: { width: 6, height: 44, borderRadius: 3, marginRight: 10 },
  extras: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    columnGap: 6,
    paddingLeft: 6,
  },
  figure: { flexShrink: 1 },
  valueRow: { flexDirection: 'row', alignItems: 'baseline', flexWrap: 'wrap' },
  value: { fontFamily: NotoSans.Bold, fontSize: fontSizes.h3, lineHeight: 26 },
  small: { fontFamily: NotoSans.Regular, fontSize: fontSizes.labels, lineHeight: 18, color: COLORS.darkgray },
});
