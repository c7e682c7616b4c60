import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily, fontStyles } from '@/base/theme/theme';
import type { PolicyTransaction } from '@/services/requests/customerPortal';
import { useLocalization } from '@/state/LocalizationProvider';
import { RowLink } from '@/ui/buttons/RowLink';
import { FontedText } from '@/ui/text/FontedText';
import { formatMoney } from '../portalFormats';
import { portalIcons } from '../portalIcons';

type Props = { payment: PolicyTransaction; onPressReceipt: (receiptNumber: string) => void };

/** One payment, and its receipt when it has one. */
export function Transaction({
  payment: { amount, paymentDate, paymentType, paymentMethod, receiptNumber },
  onPressReceipt,
}: Props) {
  const text = useLocalization().translate('customerportal', 'e_receipt');
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <FontedText text={formatMoney(amount)} style={fontStyles.h4} />
        {paymentDate ? <FontedText text={paymentDate} style={styles.text} /> : null}
        <View style={styles.kind}>
          <FontedText text={paymentType} style={[styles.text, styles.bold]} />
          {paymentMethod ? (
            <View style={styles.method}>
              <FontedText text={paymentMethod} color={COLORS.darkblue} style={styles.small} />
            </View>
          ) : null}
        </View>
      </View>
      {receiptNumber ? (
        <RowLink
          text={text}
          aria-label={`${text} ${receiptNumber}`}
          image={portalIcons.LastEReceiptIcon}
          onPress={() => onPressReceipt(receiptNumber)}
        />
      ) : null}
    </View>
  );
}

const { NotoSans } = fontFamily;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray,
  },
  texts: { flex: 1, gap: 2 },
  text: textStyles.regular,
  bold: { fontFamily: NotoSans.Bold },
  kind: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  method: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 6, backgroundColor: COLORS.hover },
  small: { fontFamily: NotoSans.Bold, fontSize: 12, lineHeight: 17 },
});
