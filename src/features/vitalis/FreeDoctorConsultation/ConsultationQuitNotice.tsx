/*
 * A one-button information sheet built on `ExitAlert`. The button, the close control and a tap on
 * the backdrop all call the same `onClose`, and `isVisible` belongs to the caller, so the sheet
 * stays until the caller changes that prop.
 */
import { useLocalization } from '@/state/LocalizationProvider';
import { ExitAlert } from '@/ui/sheets/ExitAlert';

type Props = { isVisible: boolean; onClose: () => void };

/** Shown on the screen that the user returns to after quitting a consultation. */
export function ConsultationQuitNotice({ isVisible, onClose }: Props) {
  const { translate } = useLocalization();
  return (
    <ExitAlert
      isVisible={isVisible}
      titleText={translate('freedoctorconsultation', 'quit_modal_title')}
      descriptionText={translate('freedoctorconsultation', 'quit_modal_content')}
      showSecondaryBtn={false}
      primaryButtonText={translate('freedoctorconsultation', 'ok_button')}
      onPressPrimaryButton={onClose}
      onPressClose={onClose}
      onPressBackdrop={onClose}
    />
  );
}
