import { logs } from '@/base/log';
import { scheduleReminder } from '@/services/requests/notifications';
import { useAuth } from '@/state/AuthProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { QuitQuestion } from '@/ui/sheets/QuitQuestion';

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
    onQuit();
    if (uuid) scheduleReminder(uuid, reminder).catch(logs('No reminder was scheduled.'));
  }
  return (
    <QuitQuestion
      isVisible={isVisible}
      title={translate('leadgenform', 'quit_modal_title')}
      description={translate('leadgenform', 'quit_modal_description')}
      button={translate('leadgenform', 'quit_modal_button')}
      onQuit={quit}
      onClose={onClose}
    />
  );
}
