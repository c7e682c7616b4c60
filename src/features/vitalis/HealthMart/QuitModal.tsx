import { useLocalization } from '@/state/LocalizationProvider';
import { ExitAlert } from '@/ui/sheets/ExitAlert';

type Props = {
  isVisible: boolean;
  onPressClose: () => void;
  onPressBackdrop?: () => void;
  onPressContinue: () => void;
};

/** Says that the cart is gone, once the health mart has been left. */
export function QuitModal({ isVisible, onPressClose, onPressBackdrop, onPressContinue }: Props) {
  const { translate } = useLocalization();
  return (
    <ExitAlert
      isVisible={isVisible}
      titleText={translate('healthmart', 'quit_modal_title')}
      // The text breaks its lines for one width of screen.
      descriptionText={translate('healthmart', 'quit_modal_content').replace('\n', ' ')}
      showSecondaryBtn={false}
      primaryButtonText={translate('healthmart', 'ok_button')}
      onPressPrimaryButton={onPressContinue}
      onPressClose={onPressClose}
      onPressBackdrop={onPressBackdrop}
    />
  );
}
