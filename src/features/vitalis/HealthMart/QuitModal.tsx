import { useLocalization } from '@/state/LocalizationProvider';
import { ExitAlert } from '@/ui/sheets/ExitAlert';

type Props = {
  isVisible: boolean;
  onPressClose: () => void;
  onPressBackdrop?: () => void;
  onPressContinue: () => void;
};

/** Tells the user that the cart was emptied after leaving the health mart. */
export function QuitModal({ isVisible, onPressClose, onPressBackdrop, onPressContinue }: Props) {
  const { translate } = useLocalization();
  return (
    <ExitAlert
      isVisible={isVisible}
      titleText={translate('healthmart', 'quit_modal_title')}
      // The text's hard line break suits only one screen width.
      descriptionText={translate('healthmart', 'quit_modal_content').replace('\n', ' ')}
      showSecondaryBtn={false}
      primaryButtonText={translate('healthmart', 'ok_button')}
      onPressPrimaryButton={onPressContinue}
      onPressClose={onPressClose}
      onPressBackdrop={onPressBackdrop}
    />
  );
}
