import type { StaticScreenProps } from '@react-navigation/native';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '../../../base/palette';
import { fontFamily } from '../../../base/theme';
import { getServiceRequests, type ServiceRequestSummary } from '../../../services/requests/serviceRequests';
import { useLocalization } from '../../../state/LocalizationProvider';
import { goBack, open } from '../../../state/navigation';
import { useAnswer } from '../../../state/useLoad';
import { cardSurface } from '../../../ui/cardStyle';
import { FontedText } from '../../../ui/FontedText/FontedText';
import { ListState } from '../../../ui/ListState/ListState';
import { useInsets } from '../../../ui/useInsets';
import { StatusChip } from './components/StatusChip';
import { HeaderInnerPageV2 } from './HeaderInnerPageV2';

type Props = StaticScreenProps<{ policyNumber?: string } | undefined>;

const numberOf = ({ SRNumber }: ServiceRequestSummary) => SRNumber;

const openRequest = (request: ServiceRequestSummary) =>
  open(request.requestStatus === 'Declined' ? 'ServiceTrackerDetailsDecline' : 'ServiceTrackerDetails', { request });

/** What was asked for on a policy. */
export default function ServiceTrackerSummery({ route }: Props): React.JSX.Element {
  const policyNumber = route.params?.policyNumber;
  const { translate } = useLocalization();
  const { bottom } = useInsets();
  const {
    data: requests,
    hasFailed,
    reload,
  } = useAnswer(policyNumber, async () => (await getServiceRequests(policyNumber ?? '')).data.data ?? []);
  const isLoading = !!policyNumber && !requests && !hasFailed;
  return (
    <View style={styles.page}>
      <HeaderInnerPageV2 title="Service Request Tracker" showCloseButton={false} onPressBack={goBack} />
      <View style={styles.band}>
        <FontedText text={translate('customerportal', 'coverage_details_policyNumber')} style={styles.text} />
        <FontedText text={policyNumber} color={COLORS.active} style={styles.bold} />
      </View>
      <FlatList
        data={requests}
        keyExtractor={numberOf}
        renderItem={({ item }) => <RequestCard request={item} />}
        ListEmptyComponent={<ListState isLoading={isLoading} hasFailed={hasFailed} onRetry={reload} />}
        contentContainerStyle={[styles.list, { paddingBottom: 24 + bottom }]}
      />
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
        <FontedText text="SR Number" color={COLORS.darkgray} style={styles.label} />
        <FontedText text={request.SRNumber} style={styles.text} />
      </View>
      <View style={styles.right}>
        <FontedText text="Submission Date" color={COLORS.darkgray} style={styles.label} />
        <FontedText text={request.submissionDate} style={styles.text} />
      </View>
    </View>
  </Pressable>
);

const { NotoSans } = fontFamily;
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.whitegray },
  band: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 16,
    backgroundColor: COLORS.white,
    borderTopWidth: 1,
    borderTopColor: COLORS.lightgray2,
  },
  list: { flexGrow: 1, padding: 16, gap: 12 },
  card: { padding: 16, gap: 12 },
  pressed: { backgroundColor: COLORS.selected },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  type: { flex: 1 },
  right: { alignItems: 'flex-end' },
  bold: { fontFamily: NotoSans.Bold, fontSize: 14, lineHeight: 20 },
  text: { fontFamily: NotoSans.Regular, fontSize: 14, lineHeight: 20 },
  label: { fontFamily: NotoSans.Regular, fontSize: 12, lineHeight: 17 },
});
