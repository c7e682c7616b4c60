/*
 * Fills the `note` slot of `TextInfoCard1` with a small grey label above a semi-bold value, and
 * leaves the title, body and link to that card. `rest` is spread first, so the props set here win
 * over anything of the same name in it.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily, fontSizes } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';
import { TextInfoCard1, type TextInfoCardProps } from './TextInfoCard1';

type Props = TextInfoCardProps & { subtitle?: string; subDesc?: string };

/** `TextInfoCard1` with an extra labelled value. */
export const TextInfoCard2 = ({
  subtitle = 'subtitle prop',
  subDesc = 'subDesc prop',
  cta = 'cta prop , onPressCTA prop',
  ...rest
}: Props) => (
  <TextInfoCard1
    {...rest}
    cta={cta}
    childContainerStyle={styles.panel}
    note={
      <View>
        <FontedText text={subtitle} style={styles.label} />
        <FontedText text={subDesc} style={styles.value} />
      </View>
    }
  />
);

const { NotoSans } = fontFamily;
/**
 * `panel` is merged over the base card's panel style, whose gap of 8 therefore stays; the
 * spreading shows once the panel is taller than its contents.
 */
const styles = StyleSheet.create({
  panel: { justifyContent: 'space-between' },
  label: { fontFamily: NotoSans.Regular, fontSize: fontSizes.labels, lineHeight: 18, color: COLORS.darkgray2 },
  value: { fontFamily: NotoSans.SemiBold, fontSize: fontSizes.secondary, lineHeight: 20 },
});
