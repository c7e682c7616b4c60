/*
 * Combines a sentence about the payments, a donut of the paid and remaining percentages, and a
 * legend with the numbers of premiums. The sentence and the legend use the counts, while the donut
 * uses the percentages, and the figure in its centre comes from `TotalPremiumPaidParcentage`. A
 * plan in the IPA phase gets another sentence and a plain icon in place of the due date and the
 * tooltip.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import type { PolicyInfo, PremiumInfograph } from '@/services/requests/customerPortal';
import { useLocalization } from '@/state/LocalizationProvider';
import type { TextKey } from '@/translations';
import { CustomTooltip } from '@/ui/feedback/CustomTooltip';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';
import { TotalPremiumPaidParcentage } from '../portalFormats';
import { Donut } from './Donut';

/**
 * Both may be missing while nothing is loaded; the empty defaults then give dashes in the sentence
 * and 0 in the chart.
 */
type Props = { paymentData?: PolicyInfo; infoGraphData?: PremiumInfograph };

/**
 * The string "45.5" becomes 45.5; a missing or non-numeric share becomes 0. The donut also limits
 * the results, so 110 paid and -10 remaining are drawn as 100 and 0, a full ring.
 */
const numberOf = (share: PremiumInfograph['paidPremiumPercentage']) => Number(share) || 0;

/** How far the policy is paid, and when the next premium is due. */
export function InfoGrap({ paymentData = {}, infoGraphData = {} }: Props) {
  const { translate, language } = useLocalization();
  const { paidPremium, remainingPremium, totalPaidPremium } = infoGraphData;
  // Bengali text is one point smaller than English.
  const text = [styles.text, { fontSize: language === 'bd' ? 13 : 14 }];
  // Fills the counts into a translated sentence. Only a missing count becomes a dash; a count of 0
  // is printed as 0.
  const told = (key: TextKey<'customerportal'>) =>
    translate('customerportal', key)
      .replaceAll('{paidPremium}', `${paidPremium ?? '–'}`)
      .replaceAll('{totalPaidPremium}', `${totalPaidPremium ?? '–'}`);
  // A plain function rather than a component, so it can use `translate` and `text` from this
  // render.
  const legend = (color: string, key: TextKey<'customerportal'>, count: typeof paidPremium) => (
    <View style={styles.entry}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <FontedText text={`${translate('customerportal', key)} (${count ?? ''})`} style={text} />
    </View>
  );

  // The spaces restrict the match to a separate word inside the name: "Gold IPA Plan" matches, but
  // "Principal Plan" doesn't, although it contains the same letters. Without a plan name the
  // policy counts as not being in the phase.
  const isIpa = paymentData.planName?.toLowerCase().includes(' ipa ');
  // An empty object means no data, so the formatter is skipped and the centre shows "0.0%".
  const share = Object.keys(infoGraphData).length ? TotalPremiumPaidParcentage(infoGraphData) : '0.0';
  return (
    <View style={styles.block}>
      <View style={styles.sentence}>
        <Paragraph style={[styles.words, text]}>
          <FontedText
            text={`${told(isIpa ? 'payment_info_disclaimer_ipa' : 'payment_info_disclaimer_1')} `}
            style={text}
          />
          {!isIpa && <FontedText text={translate('customerportal', 'payment_info_disclaimer_2')} style={text} />}
          <FontedText text={isIpa ? 'Policy is in IPA phase' : paymentData.dueDate} style={[text, styles.bold]} />
        </Paragraph>
        {isIpa ? (
          <CircleAlert size={24} color={COLORS.blue2} />
        ) : (
          <CustomTooltip title={translate('customerportal', 'disclaimer_infograply')} />
        )}
      </View>
      <Donut
        shares={[
          { value: Math.min(numberOf(infoGraphData.paidPremiumPercentage), 100), color: COLORS.blue2 },
          { value: Math.max(numberOf(infoGraphData.remainingPremiumPercentage), 0), color: COLORS.gray },
        ]}
      >
        <FontedText text={`${share}%`} color={COLORS.blue2} style={styles.share} />
        <FontedText text={translate('customerportal', 'premium_paid')} color={COLORS.blue2} style={styles.caption} />
      </Donut>
      <View style={styles.legend}>
        {legend(COLORS.blue2, 'paid_premium', paidPremium)}
        {legend(COLORS.mediumgray, 'remaining_premium', remainingPremium)}
        {legend(COLORS.white, 'total_number_of_premiums', totalPaidPremium)}
      </View>
    </View>
  );
}

const { NotoSans } = fontFamily;
/**
 * The caption's 104 keeps it narrower than the donut's hole, which is 120 wide, or 108 while a
 * segment is highlighted.
 */
const styles = StyleSheet.create({
  block: { gap: 16, paddingBottom: 16 },
  sentence: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  text: { fontFamily: NotoSans.Regular, lineHeight: 20 },
  bold: { fontFamily: NotoSans.Bold },
  share: { fontFamily: NotoSans.Bold, fontSize: 22, lineHeight: 28 },
  caption: { maxWidth: 104, fontFamily: NotoSans.Regular, fontSize: 13, lineHeight: 18, textAlign: 'center' },
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 16, rowGap: 4 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
