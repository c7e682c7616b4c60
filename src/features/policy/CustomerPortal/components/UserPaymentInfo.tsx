import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import type { PolicyFinancialDetail, PolicyInfo } from '@/services/requests/customerPortal';
import { useLocalization } from '@/state/LocalizationProvider';
import { FontedText } from '@/ui/text/FontedText';
import { policyValues } from '../policyFigures';
import { FigureRows } from './FigureRows';
import { LearnMore } from './LearnMore';

type Props = { paymentData?: PolicyInfo; financialDetails?: PolicyFinancialDetail };

/** What the policy is worth. */
export function UserPaymentInfo({ paymentData = {}, financialDetails = {} }: Props) {
  const { language } = useLocalization();
  const { disclaimer, surrenderAmountNotice, surrenderAmountNoticeEN } = financialDetails;
  return (
    <>
      {disclaimer ? (
        <View style={styles.card}>
          <CircleAlert size={20} color={COLORS.blue2} />
          <FontedText text={disclaimer} style={styles.disclaimer} />
        </View>
      ) : null}
      <FigureRows figures={policyValues(paymentData, financialDetails, language)} />
      <LearnMore notice={language === 'en' ? surrenderAmountNoticeEN : surrenderAmountNotice} />
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    marginVertical: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: COLORS.selected,
  },
  disclaimer: {
    flex: 1,
    ...textStyles.regular,
    textTransform: 'capitalize',
  },
});
