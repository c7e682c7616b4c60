/*
 * Shows a policy's product, amount, number and status in a pressable upper part, with separate
 * actions below it. `Status` tries to read a due premium from the description and falls back to
 * the plain text, while `CardAction` draws the text links. The card only reports presses, and the
 * caller decides what each one opens.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily, fontStyles } from '@/base/theme/theme';
import type { PolicySummary } from '@/services/requests/policies';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { cardSurface } from '@/ui/cards/cardStyle';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';
import { duePremium, wholeTaka } from '../portalFormats';

type Props = {
  policy: PolicySummary;
  /**
   * Called for the upper part only. The actions lie outside that `Pressable`, so pressing one of
   * them doesn't open the policy as well.
   */
  onPress: () => void;
  onPressCertificate: () => void;
  onPressReceipt: () => void;
  onPressPay: () => void;
  /**
   * Used only if the policy has `policyTrackerButtonAvailable`; otherwise its button isn't
   * rendered.
   */
  onPressTracker: () => void;
};

/** A policy's summary and its most used shortcuts. */
export const PolicyCard = ({
  policy,
  onPress,
  onPressCertificate,
  onPressReceipt,
  onPressPay,
  onPressTracker,
}: Props) => (
  <View style={styles.card}>
    <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.policy, pressed && styles.pressed]}>
      <FontedText text={policy.productName} style={styles.name} />
      <View style={[styles.row, styles.figures]}>
        <View style={styles.first}>
          <FontedText text={policy.amountTitle} style={styles.small} />
          <FontedText text={wholeTaka(policy.amountValue)} style={styles.amount} />
        </View>
        <View style={styles.second}>
          <FontedText text={`#${policy.policyNumber}`} style={styles.bold} />
          <Status policy={policy} />
        </View>
      </View>
    </Pressable>
    <View style={[styles.row, styles.actions]}>
      <View style={styles.links}>
        <CardAction text="Premium Certificate" onPress={onPressCertificate} />
        <CardAction text="Last E-Receipt" onPress={onPressReceipt} />
      </View>
      <OrvantaButton text="Pay Premium" onPress={onPressPay} style={styles.pay} />
    </View>
    {policy.policyTrackerButtonAvailable && (
      <OrvantaButton
        variant="secondary"
        text="Policy Document Tracker"
        onPress={onPressTracker}
        style={styles.tracker}
      />
    )}
  </View>
);

/**
 * Splits a description that `duePremium` recognises into parts, so that the amount and the date
 * can be bold. The parts share one paragraph, and the line break before the label puts the date on
 * its own line. A passed due date turns only the date red.
 */
function Status({ policy: { statusDescription, dueDatePassed } }: Pick<Props, 'policy'>) {
  // A falsy result means the description has no due premium to highlight, and it is shown
  // unchanged.
  const due = duePremium(statusDescription);
  if (!due) return <FontedText text={statusDescription} style={styles.small} />;
  return (
    <Paragraph style={styles.small}>
      <FontedText text={due.lead} style={styles.small} />
      <FontedText text={due.amount} style={[styles.small, styles.strong]} />
      <FontedText text={`\n${due.label}: `} style={styles.small} />
      <FontedText text={due.date} style={[styles.small, styles.strong, dueDatePassed && styles.late]} />
    </Paragraph>
  );
}

/**
 * Fades to half opacity while pressed. Its minimum height of 44 keeps a one-line link easy to hit.
 */
const CardAction = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.action, pressed && { opacity: 0.5 }]}>
    <FontedText text={text} color={COLORS.blue2} style={styles.bold} />
  </Pressable>
);

const { NotoSans } = fontFamily;
/**
 * The right padding of `first` and `second` serves as the gap between them, and the negative
 * margin of `figures` cancels it at the row's end. In a space of 300 the row is 312 wide: `first`
 * takes at least 156 and `second` starts from 140.4, so both fit on one line. Once the amount
 * needs more than 171.6, `second` wraps below it and grows to the full width. Changing the 12
 * means changing it in all three styles.
 */
const styles = StyleSheet.create({
  card: { ...cardSurface, flex: 1 },
  policy: { gap: 8, padding: 16, paddingBottom: 12, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  pressed: { backgroundColor: COLORS.selected },
  // With large text the amount and the button need more than their share, and the row's parts stack.
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
  figures: { marginRight: -12 },
  first: { minWidth: '50%', maxWidth: '100%', paddingRight: 12 },
  second: { flexGrow: 1, flexBasis: '45%', paddingRight: 12 },
  links: { flexGrow: 1, flexBasis: '35%', marginRight: 12 },
  name: fontStyles.h4,
  amount: { ...fontStyles.h3, marginTop: 2 },
  small: { fontFamily: NotoSans.Regular, fontSize: 12, lineHeight: 18, color: COLORS.darkgray2 },
  strong: { fontFamily: NotoSans.Bold },
  late: { color: COLORS.red },
  bold: textStyles.bold,
  actions: {
    alignItems: 'center',
    marginHorizontal: 16,
    paddingVertical: 6,
    borderTopWidth: 1,
    borderTopColor: COLORS.gray,
  },
  action: { minHeight: 44, justifyContent: 'center' },
  pay: { alignSelf: 'center' },
  tracker: { alignSelf: 'stretch', marginHorizontal: 16, marginBottom: 16 },
});
