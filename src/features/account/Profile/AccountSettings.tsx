import { useState } from 'react';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open } from '@/state/navigation';
import { HeaderAnimatedTolV2 } from '@/ui/headers/HeaderAnimatedTolV2/HeaderAnimatedTolV2';
import { AccountDeletionConfirmModal } from './components/AccountDeletionConfirmModal';
import { Action } from './ProfileLogin';

export default function AccountSettings() {
  const { translate } = useLocalization();
  const [isExplained, setIsExplained] = useState(false);
  const hide = () => setIsExplained(false);
  const leaveTo = (route: 'DelectQuestionPrompt' | 'dashboard') => () => {
    hide();
    open(route);
  };
  return (
    <HeaderAnimatedTolV2
      title={translate('profile', 'label_account_settings')}
      headerType="small"
      showBackBtn
      onPressBack={goBack}
    >
      <Action text={translate('profile', 'label_account_deletion_btn')} onPress={() => setIsExplained(true)} />
      <AccountDeletionConfirmModal
        isVisible={isExplained}
        onPressClose={hide}
        onPressBackdrop={hide}
        onPressProcess={leaveTo('DelectQuestionPrompt')}
        onPressCancel={leaveTo('dashboard')}
      />
    </HeaderAnimatedTolV2>
  );
}
