import { StyleSheet } from 'react-native';
import { textStyles } from '@/base/theme/textStyles';
import type { PolicySummary } from '@/services/requests/policies';
import { Modal } from '@/ui/sheets/Modal';
import { FontedText } from '@/ui/text/FontedText';
import { AddEmailView } from './components/AddEmailView';
import { type FilterBundle, TransactionFilter } from './components/TransactionFilter';
import { ViewCertificate } from './components/ViewCertificate';
import { MorePolicy } from './MorePolicy';
import { MyAgent } from './MyAgent';

type Props = {
  isVisible: boolean;
  /** Names what the sheet shows; "more policy" lets the user choose another policy. */
  title?: string;
  /** "Filter" shows the filter of `data`, any other text `modalContent` alone. */
  mode?: string;
  /** Shown in the header. */
  name?: string;
  /** A percentage of the screen height, or "auto". The sheet takes at least half the screen and grows with its content. */
  height?: `${number}%` | 'auto';
  /** Receives false when the sheet is to be hidden. */
  setShowPopup?: (isVisible: boolean) => void;
  /** Called by the close button inside the content. */
  onPressClose?: () => void;
  /** Hides the policy picker. */
  onPressBackdrop?: () => void;
  modalContent?: string;
  /** The agent's policy, a document as a data URL, or the policies to choose from. */
  nagivationPolicyData?: unknown;
  selectedPolicy?: string;
  setSelectedPolicy?: (policyNumber: string) => void;
  data?: FilterBundle;
};

const documents = ['Policy Statement', 'E-Receipt', 'Last E-Receipt', 'Bonus Statement', 'Annual Statement'];
const nothing = () => {};

/** The bottom sheet shared by the policy screens. */
export function CustomerModal({
  isVisible,
  title = '',
  mode = '',
  name = '',
  height = '100%',
  setShowPopup,
  onPressClose = nothing,
  onPressBackdrop = nothing,
  modalContent,
  nagivationPolicyData,
  selectedPolicy = '',
  setSelectedPolicy,
  data,
}: Props) {
  if (title === 'more policy')
    return (
      <MorePolicy
        isVisible={isVisible}
        onPressClose={onPressClose}
        onPressBackdrop={onPressBackdrop}
        policyData={nagivationPolicyData as PolicySummary[]}
        isSelected={selectedPolicy}
        onPressRadio={setSelectedPolicy}
        compDirection="PolicyDashboard"
      />
    );

  const hide = () => setShowPopup?.(false);
  const size = height === '50%' ? { customContainerStyle: { minHeight: '50%' } as const } : { height };
  return (
    <Modal {...size} isVisible={isVisible} title={name} onPressClose={hide} onPressBackdrop={hide}>
      {title === 'How to add an email?' && <AddEmailView onPressClose={onPressClose} />}
      {title === 'My Agent' && <MyAgent nagivationPolicyData={nagivationPolicyData as { policyNumber?: string }} />}
      {documents.includes(title) && <ViewCertificate title={title} nagivationPolicyData={nagivationPolicyData} />}
      {mode && modalContent ? <FontedText text={modalContent} style={styles.text} /> : null}
      {mode === 'Filter' && data && <TransactionFilter data={data} close={hide} />}
    </Modal>
  );
}

const styles = StyleSheet.create({
  text: { padding: 16, ...textStyles.large },
});
