/*
 * Draws the user's policies under a header that links to adding another one. One function builds
 * the card for both layouts: a vertical stack on the insurance tab or for a single policy, and a
 * carousel otherwise. The shortcuts on a card either navigate, fetch the last receipt as a
 * document, or start a payment, whose web sheet is rendered once beneath the cards.
 */
import { StyleSheet, View } from 'react-native';
import { useDocument } from '@/features/shared/Documents/useDocument';
import { getLastEReceipt } from '@/services/requests/customerPortal';
import type { PolicySummary } from '@/services/requests/policies';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useAuth } from '@/state/AuthProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { open, resetTo } from '@/state/navigation';
import { CardCarousel } from '@/ui/cards/CardCarousel/CardCarousel';
import { SectionHeader } from '@/ui/cards/CardCarousel/SectionHeader';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { PolicyCard } from './components/PolicyCard';
import { usePremiumPayment } from './usePremiumPayment';

type Props = {
  policyData: PolicySummary[];
  /** The insurance tab stacks the cards vertically. */
  isMyInsurance?: boolean;
};

/** The user's policies, each with its shortcuts. */
export function MyPolicyNewCard({ policyData, isMyInsurance = false }: Props) {
  const { profile } = useAuth();
  const { translate } = useLocalization();
  const { linkClick } = useAnalytics();
  // `pay` and `sheet` belong together: the payment is shown through the one `ModalWithWebview`
  // that receives `sheet`, so that element has to stay rendered for as long as a card can call
  // `pay`.
  const { pay, sheet } = usePremiumPayment();
  const save = useDocument();
  // Undefined while there is no profile; the screens for adding a policy and tracking documents
  // are then opened without an id.
  const uuid = profile?.uuid;

  // Sets no key itself, because the layouts do it: the stack wraps each card in a keyed view and
  // the carousel is given `keyOf`. Both use the policy number, which must therefore be unique in
  // the list.
  const card = (policy: PolicySummary) => {
    const { policyNumber, status } = policy;
    return (
      <PolicyCard
        policy={policy}
        onPress={() => {
          linkClick('PolicyDashboard');
          // `PrevRoute` follows the same flag as the layout, so anywhere but on the insurance tab
          // the dashboard is told `Home`, even when a single policy is drawn as a stack.
          resetTo('PolicyDashboard', { policyNumber, status, PrevRoute: isMyInsurance ? 'MyInsurance' : 'Home' });
        }}
        onPressCertificate={() => open('PremiumCertificate', { policyNumber })}
        onPressReceipt={() => void save(() => getLastEReceipt(policyNumber), `Last_E-Receipt-${policyNumber}`)}
        onPressPay={() => pay()}
        onPressTracker={() => open('DocumentTracker', { policyNumber, profileUuid: uuid })}
      />
    );
  };
  return (
    <View>
      <SectionHeader
        title={translate('dashboard', 'my_policy_title')}
        count={policyData.length || undefined}
        linkText={translate('dashboard', 'add_policy_title')}
        onPressNext={() => open('AddPolicy', { uuid })}
      />
      {isMyInsurance || policyData.length === 1 ? (
        <View style={styles.stack}>
          {policyData.map((policy) => (
            <View key={policy.policyNumber}>{card(policy)}</View>
          ))}
        </View>
      ) : (
        <CardCarousel data={policyData} keyOf={({ policyNumber }) => policyNumber} renderCard={card} />
      )}
      <ModalWithWebview {...sheet} />
    </View>
  );
}

const styles = StyleSheet.create({ stack: { gap: 16, paddingHorizontal: 16, paddingVertical: 8 } });
