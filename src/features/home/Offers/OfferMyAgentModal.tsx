import { View } from 'react-native';
import { AgentCard } from '@/features/policy/CustomerPortal/AgentCard';
import type { AgentInfo } from '@/services/requests/policies';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { Modal } from '@/ui/sheets/Modal';

/** Keeps the sheet from growing when the agent has loaded. */
const CARD_HEIGHT = 300;

type Props = {
  isVisible: boolean;
  modalName?: string;
  /** The sheet shows a loading state until it is set. */
  agentData?: AgentInfo;
  hasFailed?: boolean;
  onRetry?: () => void;
  setShowPopup: (isVisible: boolean) => void;
};

export function OfferMyAgentModal({
  isVisible,
  modalName = 'Modal Title',
  agentData,
  hasFailed,
  onRetry,
  setShowPopup,
}: Props) {
  const close = () => setShowPopup(false);
  return (
    <Modal isVisible={isVisible} title={modalName} onPressClose={close} onPressBackdrop={close}>
      {agentData ? (
        <AgentCard agent={agentData} />
      ) : (
        <View style={{ minHeight: CARD_HEIGHT }}>
          <ListState isLoading={!hasFailed} hasFailed={hasFailed} onRetry={onRetry} />
        </View>
      )}
    </Modal>
  );
}
