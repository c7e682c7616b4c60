/*
 * Renders the body of the disclaimer sheet: a scrolling list of numbered paragraphs with a fixed
 * button below it. The language picks the digits and the mark after each number, and the window's
 * size sets the spacing. It holds no state, so closing is left to `onPressClose`.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { toBanglaNumber } from '@/base/digits';
import { COLORS } from '@/base/theme/palette';
import { fontSizes } from '@/base/theme/theme';
import { keyboardScrollable } from '@/platform/accessibility';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { FontedText } from '@/ui/text/FontedText';

export const CONSTANTS = { TnC: 'tnc', region: 'bd', LABEL_CLOSE: 'Close' };

/**
 * The text is also the React key of its paragraph, so no two items of one list may have the same
 * content.
 */
export type DisclaimerItem = { content: string };

type Props = {
  /** Only the first market has these paragraphs. */
  region?: string;
  onPressClose: () => void;
  modalButtonText: string;
  disclaimerModalContent?: DisclaimerItem[];
};

/** The numbered paragraphs of a disclaimer, above a button that closes them. */
export function TandC({
  region = CONSTANTS.region,
  onPressClose,
  modalButtonText,
  disclaimerModalContent = [],
}: Props) {
  const { language } = useLocalization();
  const { width, height } = useWindowDimensions();
  // Any other region gets an empty sheet body, without the button too.
  if (region !== CONSTANTS.region) return null;
  // Scales with the screen: a width of 400 gives a gap of 16, and a line height of 23 for the
  // paragraphs.
  const gap = width * 0.04;
  // Position 12 becomes "12. ", or "১২| " in Bangla. Positions start at 1, so the caller adds 1 to
  // the index.
  const numbered = (position: number) => (language === 'bd' ? `${toBanglaNumber(position)}| ` : `${position}. `);
  return (
    <View style={{ flex: 1 }}>
      <ScrollView
        {...keyboardScrollable}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: gap }}
      >
        {disclaimerModalContent.map(({ content }, index) => (
          <View key={content} style={{ flexDirection: 'row', paddingTop: gap }}>
            <FontedText text={numbered(index + 1)} style={[styles.text, { fontFamily: 'NotoSans-Bold' }]} />
            <FontedText text={content} style={[styles.text, { flex: 1, lineHeight: width * 0.0575 }]} />
          </View>
        ))}
      </ScrollView>
      <View style={[styles.footer, { paddingHorizontal: gap, paddingTop: height * 0.02, paddingBottom: gap }]}>
        <OrvantaButton text={modalButtonText} isFullWidth onPress={onPressClose} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { fontFamily: 'NotoSans-Regular', fontSize: fontSizes.body },
  footer: { borderTopWidth: 1, borderTopColor: COLORS.gray },
});
