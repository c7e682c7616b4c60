/*
 * Offers the policies as radio cards in a sheet and, on "Continue", carries out the one action the
 * caller named in `compDirection`. That action leads to the policy dashboard, to a screen found in
 * `screens`, or to a document request found in `documents`, tried in that order. The selection
 * lives with the caller: the chosen number comes in as a prop and changes go out through
 * `onPressRadio`. Undefined policies show as loading, an empty array as an empty list.
 */
import { StyleSheet, View } from 'react-native';
import { useDocument } from '@/features/shared/Documents/useDocument';
import type { PolicyAction } from '@/features/shared/EntryRules/getRes';
import { device } from '@/platform/device';
import { getBonusStatement, getLastEReceipt } from '@/services/requests/customerPortal';
import type { PolicySummary } from '@/services/requests/policies';
import { useLocalization } from '@/state/LocalizationProvider';
import { open, resetTo } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { RadioGroup } from '@/ui/choices/RadioGroup/RadioGroup';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { Modal } from '@/ui/sheets/Modal';
import { CustomRadioCard } from './components/CustomRadioCard';

/**
 * Maps an action to the route it opens. The two names can differ: `OnlineSubmission` opens
 * `OnlineSubmissionPortal`. `as const` keeps the values as literal route names instead of plain
 * strings.
 */
const screens = {
  PremiumCertificate: 'PremiumCertificate',
  OthersCertificate: 'OthersCertificate',
  OnlineSubmission: 'OnlineSubmissionPortal',
  ServiceRequestTracker: 'ServiceTrackerSummery',
} as const;
/**
 * Pairs an action with its request and the start of the file name. An action belongs either here
 * or in `screens`; `screens` is looked at first.
 */
const documents = {
  LastEReceipt: { ask: getLastEReceipt, name: 'Last_E-Receipt' },
  BonusStatement: { ask: getBonusStatement, name: 'Bonus_Statement' },
};

type Props = {
  modalTitle?: string;
  isVisible: boolean;
  /** Undefined while they load. */
  policyData?: PolicySummary[];
  /** The number of the chosen policy, which the caller keeps. */
  isSelected: string;
  /**
   * Without a handler that passes back a new `isSelected`, the number used by "Continue" stays as
   * it was.
   */
  onPressRadio?: (policyNumber: string) => void;
  /** What "Continue" does for the chosen policy. */
  compDirection: PolicyAction | 'PolicyDashboard';
  onPressClose: () => void;
  /** Hides the sheet; also called before "Continue" runs its action. */
  onPressBackdrop: () => void;
};

/** Lets the user choose the policy that a screen opens for, or whose document is fetched. */
export function MorePolicy({
  modalTitle = 'Select Policy',
  isVisible,
  policyData,
  isSelected: policyNumber,
  onPressRadio,
  compDirection,
  onPressClose,
  onPressBackdrop,
}: Props) {
  const { translate } = useLocalization();
  const save = useDocument();

  function proceed() {
    onPressBackdrop();
    // The dashboard is in neither table, so it has to be handled before the lookups. Both
    // platforms get the same parameters and differ only in how the screen is reached.
    if (compDirection === 'PolicyDashboard')
      return device.os === 'ios'
        ? open('PolicyDashboard', { policyNumber })
        : resetTo('PolicyDashboard', { policyNumber });
    if (compDirection in screens) return open(screens[compDirection as keyof typeof screens], { policyNumber });
    // The cast holds only while each remaining action has an entry in `documents`. For an action
    // in neither table the lookup gives undefined and the destructuring throws, so a new action
    // needs an entry in one of them.
    const { ask, name } = documents[compDirection as keyof typeof documents];
    // The request is handed over as a function, so it starts when `save` calls it. For
    // `LastEReceipt` and policy 123 the name is `Last_E-Receipt-123`.
    void save(() => ask(policyNumber), `${name}-${policyNumber}`);
  }
  return (
    <Modal
      isVisible={isVisible}
      title={modalTitle}
      onPressClose={onPressClose}
      onPressBackdrop={onPressBackdrop}
      footer={
        <View style={styles.footer}>
          <OrvantaButton isFullWidth text={translate('customerportal', 'Continue')} onPress={proceed} />
        </View>
      }
    >
      <RadioGroup
        direction="column"
        aria-label={modalTitle}
        value={policyNumber}
        onValueChange={onPressRadio}
        style={styles.list}
      >
        {policyData?.map((policy) => (
          <CustomRadioCard key={policy.policyNumber} value={policy.policyNumber} item={policy} />
        ))}
        {!policyData?.length && <ListState isLoading={!policyData} />}
      </RadioGroup>
    </Modal>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16 },
  footer: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 16 },
});
