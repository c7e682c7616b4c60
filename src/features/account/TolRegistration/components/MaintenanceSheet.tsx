import { LifeLineDownModal } from '@/ui/sheets/LifeLineDownModal';

type Props = { isVisible: boolean; onClose: () => void };

/** Registration is unavailable while the policy system is down. */
export const MaintenanceSheet = ({ isVisible, onClose }: Props) => (
  <LifeLineDownModal
    isVisible={isVisible}
    txtValue="Thank you for your patience! Please check back soon for an improved experience."
    onPressCancel={onClose}
    onPressClose={onClose}
    onPressBackdrop={onClose}
  />
);
