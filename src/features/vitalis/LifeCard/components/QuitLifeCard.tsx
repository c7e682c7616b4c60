import { useLocalization } from '@/state/LocalizationProvider';
import { ExitAlert } from '@/ui/sheets/ExitAlert';

type Props = { isVisible: boolean; onQuit: () => void; onStay: () => void };

/** Confirms quitting, which discards the input. */
export function QuitLifeCard({ isVisible, onQuit, onStay }: Props) {
  const { translate } = useLocalization();
  return (
    <ExitAlert
      isVisible={isVisible}
      modalHeight="30%"
      titleText={translate('lifecarddiscount', 'quit_modal_title')}
      descriptionText={translate('lifecarddiscount', 'quit_modal_description')}
      showSecondaryBtn={false}
      primaryButtonText={translate('lifecarddiscount', 'proceed_button')}
      onPressPrimaryButton={() => {
        onStay();
        onQuit();
      }}
      onPressClose={onStay}
      onPressBackdrop={onStay}
    />
  );
}
