/*
 * Shows what one policy covers, grouped by coverage type, above a button that opens claim
 * submission. The policy number, taken from the portal state or the route, keys a single request,
 * and the whole response body is kept because its `status` flag is read while drawing. Under the
 * groups at most one further element appears: a text when `status` is false, a placeholder while
 * the answer is pending, or the list state when there are no types to draw.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { keyboardScrollable } from '@/platform/accessibility';
import { getUserCoverageHistory, type PolicyInfo } from '@/services/requests/customerPortal';
import { useCousomerPortal } from '@/state/CousomerPortalProvider';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open } from '@/state/navigation';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { PagePlaceholder } from '@/ui/feedback/RequestSection';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { BottomBar } from '@/ui/pages/BottomBar';
import { FontedText } from '@/ui/text/FontedText';
import { CoverageType } from './components/CoverageType';

/** What a policy covers, by kind. */
export default function CoverageDetails({ route }: StaticScreenProps<PolicyInfo | undefined>) {
  const { translate } = useLocalization();
  const { policyNumber: given, maturityDate } = route.params ?? {};
  // The portal state wins over the route. `||` rather than `??` lets an empty string in the state
  // fall through to the route's number.
  const policyNumber = useCousomerPortal().paramsPolicyData || given;
  // An empty number becomes an undefined key. The placeholder below also requires a number, so a
  // page opened without one goes to the list state instead of waiting for an answer.
  const { data, hasFailed, reload } = useQuietLoad(
    policyNumber || undefined,
    async () => (await getUserCoverageHistory(policyNumber ?? '')).data,
  );
  // Each key is a coverage type and its value the entries of that type. Before an answer this is
  // an empty array, so the map draws nothing. Tinting goes by position: types 0, 2 and 4 are
  // tinted, 1 and 3 are not.
  const types = Object.entries(data?.data ?? {});
  return (
    <View style={styles.page}>
      <HeaderInnerPage
        title={translate('customerportal', 'heading_coverage_details_home')}
        onPressBack={goBack}
        showCloseButton={false}
      />
      <View style={styles.policy}>
        <FontedText text={translate('customerportal', 'coverage_details_policyNumber')} style={styles.text} />
        <FontedText text={policyNumber && `#${policyNumber}`} style={[styles.text, styles.bold]} />
      </View>
      <ScrollView {...keyboardScrollable} style={styles.page}>
        {types.map(([type, entries], index) => (
          <CoverageType key={type} type={type} entries={entries} maturityDate={maturityDate} isTinted={!(index % 2)} />
        ))}
        {data?.status === false ? (
          <FontedText text={` ${translate('customerportal', 'no_coverage_text')}`} style={[styles.text, styles.none]} />
        ) : policyNumber && !data && !hasFailed ? (
          <PagePlaceholder />
        ) : (
          !types.length && <ListState hasFailed={hasFailed} onRetry={reload} />
        )}
      </ScrollView>
      <BottomBar text="Claim Submission" onPress={() => open('ClaimSubmission')} />
    </View>
  );
}

const { NotoSans } = fontFamily;
/**
 * `page` serves both the outer view and the scroll view, so the list takes the height left between
 * the header and the bottom bar. `bold` must follow `text` in a style array, or the regular font
 * family would win.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  policy: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, padding: 16 },
  text: textStyles.regular,
  bold: { fontFamily: NotoSans.Bold },
  none: { padding: 32, textAlign: 'center' },
});
