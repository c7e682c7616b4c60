/*
 * Summarises an insurance policy in a card that is one single press target. The two flags are
 * reduced to a `state` first, which supplies the strip's colours and, for a policy that is not
 * active, a status word. The foot of the card then shows that word, or the next premium payment if
 * there is none. `Pressable` passes its pressed state down, so `StripCard` shows its selected look
 * while a finger is on the card.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { logs } from '@/base/log';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily, fontSizes } from '@/base/theme/theme';
import { Picture, type PictureProps } from '@/ui/photos/Picture';
import { IconPlaceholder } from '@/ui/photos/placeholders';
import { FontedText } from '@/ui/text/FontedText';
import { StripCard } from './StripCard';

type Props = {
  policyName?: string;
  policyNumber?: string;
  clientName?: string;
  /**
   * Put in brackets as it stands, so it must carry its currency: '$50' with the date 'May 1' reads
   * "($50) due on May 1".
   */
  amount?: string;
  date?: string;
  icon?: PictureProps['source'];
  /**
   * Takes precedence over `pending` when both are set.
   */
  inactive?: boolean;
  pending?: boolean;
  /**
   * Runs for a press anywhere on the card; "See Details" is plain text and no link of its own.
   */
  onPress?: () => void;
  /**
   * Goes to the outer `Pressable`, so it can place or size the card but does not restyle the panel
   * inside.
   */
  customContainerStyle?: StyleProp<ViewStyle>;
};

const { blue1, blue2, darkestgray, darkgray2, dot3, mediumgray, purple } = COLORS;

/**
 * The text defaults are the names of the props, so one that is left out shows up on the card by
 * name.
 */
export function PolicyInfoCard({
  policyName = 'policyName prop',
  policyNumber = 'policyNumber prop',
  clientName = 'clientName prop',
  amount = 'amount prop',
  date = 'date prop',
  icon = IconPlaceholder,
  inactive = false,
  pending = false,
  onPress = logs('onPress prop'),
  customContainerStyle,
}: Props) {
  // Only the last case has no `word`, and that absence is what brings up the payment block. For
  // example, `pending` alone gives a purple strip and 'Pending Reinstatement', and `amount` and
  // `date` are not shown. A new state with a word hides the payment as well.
  const state =
    inactive === true
      ? { strip: [mediumgray, mediumgray], word: 'Inactive', color: darkestgray }
      : pending === true
        ? { strip: [purple, purple], word: 'Pending Reinstatement', color: purple }
        : { strip: [dot3, blue1] };
  return (
    <Pressable role="button" onPress={onPress} style={customContainerStyle}>
      {({ pressed }) => (
        <StripCard colors={state.strip as [string, string]} isSelected={pressed} panelStyle={styles.panel}>
          <View style={styles.row}>
            <View style={styles.texts}>
              <FontedText text={policyName} style={styles.name} />
              <View>
                <FontedText text="Policy number" style={styles.label} />
                <FontedText text={policyNumber} style={styles.body} />
              </View>
              <View>
                <FontedText text="Insured" style={styles.label} />
                <FontedText text={clientName} style={[styles.body, styles.client]} />
              </View>
            </View>
            <Picture source={icon} contentFit="contain" style={styles.icon} />
          </View>
          <View style={[styles.row, styles.foot]}>
            <FontedText text="See Details" style={[styles.body, styles.details]} />
            {state.word ? (
              <FontedText text={state.word} color={state.color} style={[styles.status, styles.bold]} />
            ) : (
              <View style={styles.payment}>
                <FontedText text="Next Premium Payment" style={[styles.label, styles.status]} />
                <View style={styles.due}>
                  <FontedText text={`(${amount}) due on `} style={styles.status} />
                  <FontedText text={date} style={[styles.status, styles.bold]} />
                </View>
              </View>
            )}
          </View>
        </StripCard>
      )}
    </Pressable>
  );
}

const { NotoSans, OrvantaCircular } = fontFamily;
/**
 * `client`, `details` and `bold` override the font of the style listed before them, so they must
 * stay last in their arrays. `due` may wrap, which moves a long date below the amount, still
 * aligned to the right.
 */
const styles = StyleSheet.create({
  panel: { gap: 14, justifyContent: 'space-between' },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  foot: { alignItems: 'flex-end', gap: 12 },
  texts: { flex: 1, gap: 8 },
  icon: { width: 32, height: 32, marginLeft: 8 },
  name: { fontFamily: OrvantaCircular.Bold, fontSize: fontSizes.h3, lineHeight: 24 },
  label: { fontFamily: NotoSans.Regular, fontSize: fontSizes.labels, lineHeight: 18, color: darkgray2 },
  body: textStyles.regular,
  client: { fontFamily: NotoSans.SemiBold },
  details: { fontFamily: NotoSans.Bold, color: blue2 },
  payment: { flexShrink: 1 },
  due: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
  status: { fontFamily: NotoSans.Regular, fontSize: fontSizes.labels, lineHeight: 18, textAlign: 'right' },
  bold: { fontFamily: NotoSans.Bold },
});
