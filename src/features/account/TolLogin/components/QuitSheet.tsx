import { useLocalization } from '../../../../state/LocalizationProvider';
import { ExitAlert } from '../../../../ui/ExitAlert/ExitAlert';

type Props = {
  isVisible: boolean;
  /** What is given up; its dictionary holds the texts. */
  journey?: 'login' | 'registration';
  onProceed: () => void;
  onClose: () => void;
};

/** Asks before typed information is lost. */
export function QuitSheet({ isVisible, journey = 'login', onProceed, onClose }: Props) {
  const { translate } = useLocalization();
  return (
    <ExitAlert
      isVisible={isVisible}
      titleText={translate(journey, 'quit_modal_title')}
      descriptionText={translate(journey, 'quit_modal_content')}
      showSecondaryBtn={false}
      primaryButtonText={translate(journey, 'proceed_button')}
      onPressPrimaryButton={onProceed}
      onPressClose={onClose}
      onPressBackdrop={onClose}
    />
  );
}
