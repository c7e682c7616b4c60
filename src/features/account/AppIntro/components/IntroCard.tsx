/*
 * Draws one slide: the illustration, a heading with its text, and a note that is the same on each
 * slide. The card supplies picture and texts already translated; only the note is looked up here,
 * and its first line break becomes a space so that it flows beside the icon. The slide scrolls
 * vertically inside the slider's horizontal scrolling.
 */
import Info from 'lucide-react-native/icons/info';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import type { useLocalization } from '@/state/LocalizationProvider';
import { FontedText } from '@/ui/text/FontedText';
import type { IntroSliderCard } from '../getIntroSliderData';

/**
 * `width` must be the slider's own card width, since the slider divides its scroll offset by it to
 * find the current card.
 */
type Props = { width: number; card: IntroSliderCard; translate: ReturnType<typeof useLocalization>['translate'] };

/** One introduction slide. The illustration shrinks to fit the texts before the slide starts to scroll. */
export function IntroCard({ width, card: { heading, subTitle, SvgImage }, translate }: Props) {
  // The illustration may take at most 34% of the window's height: 272 of 800.
  const { height } = useWindowDimensions();
  return (
    <ScrollView style={{ width }} contentContainerStyle={styles.card} showsVerticalScrollIndicator={false}>
      <SvgImage style={{ maxHeight: height * 0.34 }} />
      <View style={styles.texts}>
        <FontedText role="heading" text={heading} style={[fontStyles.h2, styles.middle]} />
        <FontedText text={subTitle} style={[styles.text, styles.middle]} />
      </View>
      <View style={styles.note}>
        <Info size={24} color={COLORS.blue2} />
        <FontedText text={translate('appintro', 'sticky_note').replace('\n', ' ')} style={styles.noteText} />
      </View>
    </ScrollView>
  );
}

/**
 * `flexGrow` with `space-evenly` spreads the parts over a slide that has room to spare; the `gap`
 * keeps them 16 apart when it has none.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-evenly', gap: 16, paddingHorizontal: 8 },
  texts: { gap: 12 },
  middle: { textAlign: 'center' },
  text: textStyles.large,
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: COLORS.lightgray,
  },
  noteText: { flex: 1, ...textStyles.regular },
});
