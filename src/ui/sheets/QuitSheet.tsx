import { useLocalization } from '@/state/LocalizationProvider';
import { ExitAlert } from './ExitAlert';

type Props = {
  isVisible: boolean;
  /** What is given up; its dictionary holds the texts. */
  journey?: 'login' | 'registration';
  title?: string;
  onProceed: () => void;
  onClose: () => void;
};

/** Asks before typed information is lost. */
export function QuitSheet({ isVisible, journey = 'login', title, onProceed, onClose }: Props) {
  const { translate } = useLocalization();
  return (
    <ExitAlert
      isVisible={isVisible}
      titleText={title ?? translate(journey, 'quit_modal_title')}
      descriptionText={translate(journey, 'quit_modal_content')}
      showSecondaryBtn={false}
      primaryButtonText={translate(journey, 'proceed_button')}
      onPressPrimaryButton={() => {
        onClose();
        onProceed();
      }}
      onPressClose={onClose}
      onPressBackdrop={onClose}
    />
  );
}
