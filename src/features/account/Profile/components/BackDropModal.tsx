/*
 * Asks whether to change or remove a field's value, with the field worked into the question by
 * textAbout. Closing is the parent's task, through isVisible.
 */
import { useLocalization } from '@/state/LocalizationProvider';
import { ExitAlert } from '@/ui/sheets/ExitAlert';
import { type RemovableField, textAbout } from '../profileFields';

type Props = {
  isVisible: boolean;
  field: RemovableField;
  /**
   * Called without onClose, so the handler itself has to hide the sheet.
   */
  onRemove: () => void;
  onChange: () => void;
  /**
   * Serves both the close button and the backdrop.
   */
  onClose: () => void;
};

/** For a field that has a value. */
export function BackDropModal({ isVisible, field, onRemove, onChange, onClose }: Props) {
  const { translate } = useLocalization();
  return (
    <ExitAlert
      isVisible={isVisible}
      modalHeight="auto"
      titleText={textAbout(field, translate('profile', 'update_question'), translate)}
      descriptionText=""
      secondaryButtonText={translate('profile', 'label_remove')}
      onPressSecondaryButton={onRemove}
      primaryButtonText={translate('profile', 'label_change')}
      onPressPrimaryButton={onChange}
      onPressClose={onClose}
      onPressBackdrop={onClose}
    />
  );
}
