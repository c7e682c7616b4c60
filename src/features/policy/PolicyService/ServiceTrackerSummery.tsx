import type { StaticScreenProps } from '@react-navigation/native';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open } from '@/state/navigation';
import { cardSurface } from '@/ui/cards/cardStyle';
import { useInsets } from '@/ui/pages/useInsets';
import { FontedText } from '@/ui/text/FontedText';
import { SampleNotice } from './components/SampleNotice';
import { StatusChip } from './components/StatusChip';
import { HeaderInnerPageV2 } from './HeaderInnerPageV2';
import { type ServiceRequestSummary, sampleServiceRequests } from './sampleRequests';

type Props = StaticScreenProps<{ policyNumber?: string } | undefined>;

const openRequest = (request: ServiceRequestSummary) =>
  open(request.requestStatus === 'Declined' ? 'ServiceTrackerDetailsDecline' : 'ServiceTrackerDetails');

/** Sample service requests, under the number of the policy. */
export default function ServiceTrackerSummery({ route }: Props): React.JSX.Element {
  const policyNumber = route.params?.policyNumber;
  const { translate } = useLocalization();
  const { bottom } = useInsets();
  return (
    <View style={styles.page}>
      <HeaderInnerPageV2 title="Service Request Tracker" showCloseButton={false} onPressBack={goBack} />
      <View style={styles.band}>
        <FontedText text={translate('customerportal', 'coverage_details_policyNumber')} style={styles.text} />
        <FontedText text={policyNumber} color={COLORS.active} style={styles.bold} />
      </View>
      <ScrollView contentContainerStyle={[styles.list, { paddingBottom: 24 + bottom }]}>
        <SampleNotice />
        {sampleServiceRequests.map((request) => (
          <RequestCard key={request.requestType} request={request} />
        ))}
      </ScrollView>
    </View>
  );
}

const RequestCard = ({ request }: { request: ServiceRequestSummary }) => (
  <Pressable
    role="button"
    onPress={() => openRequest(request)}
    style={({ pressed }) => [cardSurface, styles.card, pressed && styles.pressed]}
  >
    <View style={styles.line}>
      <FontedText text={request.requestType} style={[styles.bold, styles.type]} />
      <StatusChip {...request} />
    </View>
    <View style={styles.line}>
      <View>
        <FontedText text="SR Number" color={COLORS.darkgray2} style={styles.label} />
        <FontedText text={request.SRNumber} style={styles.text} />
      </View>
      <View style={styles.right}>
        <FontedText text="Submission Date" color={COLORS.darkgray2} style={styles.label} />
        <FontedText text={request.submissionDate} style={styles.text} />
      </View>
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.whitegray },
  band: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    padding: 16,
    backgroundColor: COLORS.white,
    borderTopWidth: 1,
    borderTopColor: COLORS.lightgray2,
  },
  list: { flexGrow: 1, padding: 16, gap: 12 },
  card: { padding: 16, gap: 12 },
  pressed: { backgroundColor: COLORS.selected },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  type: { flexGrow: 1, flexBasis: '45%' },
  right: { marginLeft: 'auto', alignItems: 'flex-end' },
  bold: textStyles.bold,
  text: textStyles.regular,
  label: textStyles.caption,
});
