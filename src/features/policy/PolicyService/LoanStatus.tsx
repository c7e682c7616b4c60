import type { StaticScreenProps } from '@react-navigation/native';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { isInStack, open, replace } from '@/state/navigation';
import { RowLink } from '@/ui/buttons/RowLink';
import { cardSurface } from '@/ui/cards/cardStyle';
import { useInsets } from '@/ui/pages/useInsets';
import { FontedText } from '@/ui/text/FontedText';
import { SampleNotice } from './components/SampleNotice';
import { StatusChip } from './components/StatusChip';
import { HeaderInnerPageV2 } from './HeaderInnerPageV2';
import { LoanDetailsModal } from './LoanDetailsModal';
import { type LoanRequestRow, sampleLoans } from './sampleRequests';

type Props = StaticScreenProps<{ /** A new request is for this policy. */ policyNumber?: string } | undefined>;

/** Sample loan requests, and a button to start a new one. */
export default function LoanStatus({ route }: Props): React.JSX.Element {
  const policyNumber = route.params?.policyNumber;
  const { bottom } = useInsets();
  const [selected, select] = useState<LoanRequestRow>();
  const [isShown, setIsShown] = useState(false);

  function leave() {
    // If it were pushed on top of this screen, the portal would go back to it.
    if (isInStack('OnlineSubmissionPortal')) open('OnlineSubmissionPortal', { policyNumber });
    else replace('OnlineSubmissionPortal', { policyNumber });
  }
  function show(request: LoanRequestRow) {
    select(request);
    setIsShown(true);
  }
  return (
    <View style={styles.page}>
      <HeaderInnerPageV2 title="Loan Submission" showCloseButton={false} onPressBack={leave} />
      <ScrollView contentContainerStyle={[styles.list, { paddingBottom: 24 + bottom }]}>
        <SampleNotice />
        <FontedText
          text="This represents only submission status of your requested loan not disbursement or tracking."
          color={COLORS.darkgray2}
          style={styles.notice}
        />
        {sampleLoans.map((request) => (
          <RequestCard key={request.id} request={request} onPress={() => show(request)} />
        ))}
        <Pressable
          role="button"
          onPress={() => open('AccountDetails', { policyNumber })}
          style={({ pressed }) => [cardSurface, styles.apply, pressed && styles.pressed]}
        >
          <CirclePlus size={28} color={COLORS.blue2} />
          <FontedText text="Apply New Loan" color={COLORS.blue2} style={styles.bold} />
        </Pressable>
      </ScrollView>
      <LoanDetailsModal
        isVisible={isShown}
        data={selected}
        setShowModal={setIsShown}
        onPressBackdrop={() => setIsShown(false)}
        primaryButtonText="Download Acknowledgement Receipt"
        secondaryButtonText="Download Loan Application"
      />
    </View>
  );
}

const RequestCard = ({ request, onPress }: { request: LoanRequestRow; onPress: () => void }) => (
  <View style={[cardSurface, styles.card]}>
    <View style={styles.line}>
      <FontedText text={`Receipt #${request.receiptNumber}`} style={styles.bold} />
      <FontedText text={request.amount} style={styles.bold} />
    </View>
    <View style={styles.line}>
      <FontedText text={`Payt to: ${request.payTo}`} style={styles.text} />
      <StatusChip {...request} />
    </View>
    <View style={styles.line}>
      <FontedText text={request.date} color={COLORS.darkgray2} style={styles.text} />
      <RowLink text="View Details" aria-label={`View Details, #${request.receiptNumber}`} onPress={onPress} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.whitegray },
  list: { flexGrow: 1, padding: 16, gap: 12 },
  notice: { ...textStyles.regular, textAlign: 'center' },
  card: { padding: 16, gap: 8 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 24,
  },
  bold: textStyles.largeBold,
  text: textStyles.regular,
  apply: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12, padding: 20 },
  pressed: { backgroundColor: COLORS.selected },
});
