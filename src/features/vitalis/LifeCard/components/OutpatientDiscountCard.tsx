/*
 * Draws the discount card from the owner data passed in and the translated texts of
 * discountCardData. Two label and value rows sit between double rules, followed by the action
 * buttons, the card type and the terms. The signed-in profile decides which two rows appear. The
 * main widths follow the window, while the height grows with the texts, so a caller that needs the
 * height has to measure it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { useAuth } from '@/state/AuthProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { FontedText } from '@/ui/text/FontedText';
import { discountCardData } from '../discountCardData';
import { isTemporaryCard, shortened } from '../patient';

type Props = {
  ownerName?: string;
  policyNo?: string;
  validTill?: string;
  /** Action buttons, rendered on the card's left side. */
  children?: ReactNode;
};

/** The front of the card. */
export function OutpatientDiscountCard({ ownerName = '', policyNo = '', validTill = '', children }: Props) {
  // A change of language or profile redraws the card, because both are read from context and not
  // from the props.
  const { translate } = useLocalization();
  const { profile } = useAuth();
  const { width } = useWindowDimensions();
  const texts = discountCardData(translate);
  // Only the name is shortened; the policy number and the date are printed as they come.
  const holder = shortened(ownerName, 25);
  // A temporary card shows the name and the end of validity, any other card the owner and the
  // policy number. The translated labels serve as object keys, so the two labels of a pair must
  // differ, or the second row would replace the first. The rows appear in the order written here.
  const rows = isTemporaryCard(profile)
    ? { [texts.HEADING1_NAME]: holder, [texts.HEADING2_VALIDTILL]: validTill }
    : { [texts.HEADING1]: holder, [texts.HEADING2]: policyNo };
  // In a window 400 wide, the card is 340 wide and each label column 88. The fixed label width
  // lines up the colons, and the value takes the rest of the row. Line breaks in the terms become
  // spaces so that they run on as one paragraph.
  return (
    <View style={[styles.card, { width: width * 0.85 }]}>
      <View style={styles.line}>
        <View style={styles.brand}>
          <FontedText text={translate('lifecarddiscount', 'life_card_view_left')} style={styles.name} />
          <FontedText text="SM" style={styles.mark} />
        </View>
        <FontedText text={translate('lifecarddiscount', 'life_card_view_right')} style={styles.name} />
      </View>
      <View style={styles.rules} />
      {Object.entries(rows).map(([label, value]) => (
        <View key={label} style={styles.row}>
          <View style={[styles.label, { width: width * 0.22 }]}>
            <FontedText text={label} style={[styles.text, styles.labelText]} />
            <FontedText text=":" style={styles.text} />
          </View>
          <FontedText text={value} style={[styles.text, styles.value]} />
        </View>
      ))}
      <View style={styles.rules} />
      <View style={styles.row}>
        {children}
        <FontedText text={texts.CARD_TYPE} style={styles.type} />
      </View>
      <View style={styles.rule} />
      <FontedText text={translate('lifecarddiscount', 'terms_n_conditions_title')} style={styles.termsTitle} />
      <FontedText text={texts.TermsConditions.replaceAll('\n', ' ')} style={styles.terms} />
    </View>
  );
}

const { NotoSans, OrvantaCircular } = fontFamily;
/**
 * Shared by the single and the double rule. The double one adds a bottom border to a view 4 high,
 * which leaves a gap of 2 between its lines.
 */
const rule = { borderTopWidth: 1, borderColor: COLORS.darkestgray };
const styles = StyleSheet.create({
  card: { gap: 5, padding: 12, borderRadius: 10, backgroundColor: COLORS.gold },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  brand: { flexDirection: 'row', alignItems: 'flex-start', gap: 2 },
  name: { fontFamily: OrvantaCircular.Bold, fontSize: 16, lineHeight: 20 },
  mark: { fontFamily: OrvantaCircular.Medium, fontSize: 6, lineHeight: 10 },
  rule,
  rules: { ...rule, height: 4, borderBottomWidth: 1 },
  row: { flexDirection: 'row', gap: 8 },
  label: { flexDirection: 'row', justifyContent: 'space-between' },
  labelText: { flexShrink: 1 },
  text: textStyles.caption,
  value: { flex: 1, fontFamily: NotoSans.SemiBold },
  type: { flex: 1, alignSelf: 'center', fontFamily: NotoSans.Bold, fontSize: 12, lineHeight: 16, textAlign: 'right' },
  termsTitle: { fontFamily: NotoSans.Bold, fontSize: 9, lineHeight: 12, textAlign: 'center' },
  terms: { fontFamily: NotoSans.Regular, fontSize: 8.5, lineHeight: 11, textAlign: 'center' },
});
