import { logs } from '@/base/log';
import { scheduleReminder } from '@/services/requests/notifications';
import { useAuth } from '@/state/AuthProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { ExitAlert } from '@/ui/sheets/ExitAlert';

type Props = {
  isVisible: boolean;
  /** The reminder to schedule for the abandoned form. */
  reminder: Parameters<typeof scheduleReminder>[1];
  onQuit: () => void;
  onClose: () => void;
};

/** Asks for confirmation before the user abandons a request. */
export function QuitAlert({ isVisible, reminder, onQuit, onClose }: Props) {
  const { translate } = useLocalization();
  const uuid = useAuth().profile?.uuid;
  function quit() {
    onClose();
    onQuit();
    if (uuid) scheduleReminder(uuid, reminder).catch(logs('No reminder was scheduled.'));
  }
  return (
    <ExitAlert
      isVisible={isVisible}
      titleText={translate('leadgenform', 'quit_modal_title')}
      descriptionText={translate('leadgenform', 'quit_modal_description')}
      showSecondaryBtn={false}
      primaryButtonText={translate('leadgenform', 'quit_modal_button')}
      onPressPrimaryButton={quit}
      onPressClose={onClose}
      onPressBackdrop={onClose}
    />
  );
}
