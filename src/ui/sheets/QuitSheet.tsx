import { useLocalization } from '@/state/LocalizationProvider';
import { QuitQuestion } from './QuitQuestion';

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
    <QuitQuestion
      isVisible={isVisible}
      title={title ?? translate(journey, 'quit_modal_title')}
      description={translate(journey, 'quit_modal_content')}
      button={translate(journey, 'proceed_button')}
      onQuit={onProceed}
      onClose={onClose}
    />
  );
}
