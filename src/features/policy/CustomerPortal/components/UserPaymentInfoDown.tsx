import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { useLocalization } from '@/state/LocalizationProvider';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import type { Figure } from '../policyFigures';
import { portalIcons } from '../portalIcons';

const labels: Figure['label'][] = [
  'apl',
  'loan_outstanding_balance',
  'available_loan_limit',
  'cash_value',
  'surrender_amount',
  'surrender_charge',
  'processing_fee',
  'apl_amount',
  'loan_outstanding_balance_2',
  'net_surrender_amount',
];
const explained = ['apl', 'loan_outstanding_balance', 'cash_value'];

/** Replaces the figures while the insurer's system is down. */
export function UserPaymentInfoDown() {
  const { translate } = useLocalization();
  return (
    <View style={styles.panel}>
      <View aria-hidden>
        {labels.map((label) => (
          <View key={label} style={styles.row}>
            <FontedText text={translate('customerportal', label).replaceAll('\n', ' ')} style={styles.label} />
            {explained.includes(label) && <CircleAlert size={20} color={COLORS.hover} />}
          </View>
        ))}
      </View>
      <View style={styles.cover}>
        <Picture source={portalIcons.MaintenanceIcon} style={styles.icon} />
        <FontedText text="Temporarily Unavailable" color={COLORS.white} style={fontStyles.h3} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { overflow: 'hidden', marginTop: 16, paddingHorizontal: 16, borderRadius: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 40,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray,
  },
  label: textStyles.regular,
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
  },
  icon: { width: 56, height: 56 },
});
