import { callHotline } from '@/platform/callHotline';
import { useLocalization } from '@/state/LocalizationProvider';
import { NoticeSheet } from '@/ui/sheets/NoticeSheet';

/** Shows where to find a policy number. */
export function PolicyHelpSheet({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const { translate } = useLocalization();
  return (
    <NoticeSheet
      isVisible={isVisible}
      title={translate('login', 'policy_info_title')}
      text={translate('login', 'policy_info_subtitle')}
      button={translate('login', 'call_customer_support_button')}
      onPress={callHotline}
      onClose={onClose}
    />
  );
}
