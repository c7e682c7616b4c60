import type { AgentInfo } from '../../../services/requests/policies';
import { ListState } from '../../../ui/ListState/ListState';
import { Modal } from '../../../ui/Modal/Modal';
import { AgentCard } from './AgentCard';

type Props = {
  isVisible: boolean;
  modalName?: string;
  /** Until it is there, the sheet shows that it loads. */
  agentData?: AgentInfo;
  setShowPopup: (isVisible: boolean) => void;
};

export function OfferMyAgentModal({ isVisible, modalName = 'Modal Title', agentData, setShowPopup }: Props) {
  const close = () => setShowPopup(false);
  return (
    <Modal
      isVisible={isVisible}
      title={modalName}
      onPressClose={close}
      onPressBackdrop={close}
      customContainerStyle={{ minHeight: '50%' }}
    >
      {agentData?.name ? <AgentCard agent={agentData} /> : <ListState isLoading />}
    </Modal>
  );
}
