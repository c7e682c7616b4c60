/*
 * Fills the general quit question with the texts of the life card flow. Visibility stays with the
 * caller, so onStay has to hide the question again.
 */
import { useLocalization } from '@/state/LocalizationProvider';
import { QuitQuestion } from '@/ui/sheets/QuitQuestion';

type Props = { isVisible: boolean; onQuit: () => void; onStay: () => void };

/** Confirms quitting, which discards the input. */
export function QuitLifeCard({ isVisible, onQuit, onStay }: Props) {
  const { translate } = useLocalization();
  return (
    <QuitQuestion
      isVisible={isVisible}
      modalHeight="30%"
      title={translate('lifecarddiscount', 'quit_modal_title')}
      description={translate('lifecarddiscount', 'quit_modal_description')}
      button={translate('lifecarddiscount', 'proceed_button')}
      onQuit={onQuit}
      onClose={onStay}
    />
  );
}
