import Trash2 from 'lucide-react-native/icons/trash-2';
import { useState } from 'react';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { useAuth } from '@/state/AuthProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open } from '@/state/navigation';
import { Button } from '@/ui/buttons/Button';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { StepPage, stepText } from '@/ui/pages/StepPage';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { AccountDeletionConfirmModal } from './components/AccountDeletionConfirmModal';

/** The last confirmation before the password step. */
export default function DelectMyAccountPrompt() {
  const { translate } = useLocalization();
  const username = useAuth().profile?.email;
  const [isExplained, setIsExplained] = useState(false);
  const hide = () => setIsExplained(false);
  const cancel = () => open('dashboard');
  return (
    <>
      <StepPage
        header={translate('profile', 'account_delection_prompt_title')}
        onBack={goBack}
        onClose={cancel}
        picture={
          <Picture
            source={require('./pictures/Exclamation_mark.svg')}
            contentFit="contain"
            style={{ width: '100%', height: 160 }}
          />
        }
        title={translate('profile', 'del_prompt_title')}
        subtitle={
          <>
            <FontedText text={translate('profile', 'del_prompt_sub_title')} style={stepText} />
            <FontedText
              text={translate('profile', 'del_prompt_bold_line')}
              color={COLORS.blue2}
              style={[stepText, { paddingVertical: 10, fontFamily: fontFamily.NotoSans.Bold }]}
              onTextPress={() => setIsExplained(true)}
            />
          </>
        }
        foot={
          <>
            <OrvantaButton
              isFullWidth
              icon={Trash2}
              text={translate('profile', 'delete_permanently_btn')}
              onPress={() => username && open('delectEnterPassword', { username, route: 'DelectMyAccount' })}
            />
            <Button primary={false} text={translate('profile', 'delete_permanently_cn_btn')} onPress={cancel} />
          </>
        }
      />
      <AccountDeletionConfirmModal isVisible={isExplained} bottomSheet onPressClose={hide} onPressBackdrop={hide} />
    </>
  );
}
