import { useState } from 'react';
import { useRequest } from '@/features/account/TolLogin/wizard/useRequest';
import { responseOf } from '@/services/failure';
import { verifyOldPassword } from '@/services/requests/changePassword';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { goBack, openByName } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { TextLink } from '@/ui/buttons/TextLink';
import { CustomLoader } from '@/ui/feedback/CustomLoader';
import { CustomInput } from '@/ui/fields/CustomInput';
import { useField } from '@/ui/fields/useField';
import { StepPage } from '@/ui/pages/StepPage';
import { ServerErrorModal } from '@/ui/sheets/ServerErrorModal/ServerErrorModal';
import { ForgotPassword } from './ForgotPassword';
import { callSupport } from './support';
import { useMember } from './useMember';

const WRONG = {
  en: 'This is not your current password.',
  bd: 'এটি আপনার বর্তমান পাসওয়ার্ড নয়।',
};

export default function ChangePassword() {
  const wrongPassword = useOwnTexts(WRONG);
  const { userName } = useMember();
  const { isLoading, request } = useRequest();
  const [isRefused, setIsRefused] = useState(false);
  const [sheet, setSheet] = useState<'server' | 'recovery'>();
  const close = () => setSheet(undefined);
  const password = useField((typed) => (typed ? undefined : 'Please Enter the password'));
  const { isError, errorMessage, onChangeText, value } = password.field;

  function submit() {
    close();
    if (!password.check()) return;
    void request(() => verifyOldPassword({ mobileNumber: userName, oldPassword: value }), {
      onAnswer: () => openByName('EnterNewPassword', { oldPassword: value }),
      onFailure(failure) {
        if (responseOf(failure)?.status === 400) setIsRefused(true);
        else setSheet('server');
      },
    });
  }

  return (
    <>
      <StepPage
        header="Change Password"
        onBack={goBack}
        title="Enter Your Old Password"
        foot={<OrvantaButton isFullWidth text="Next" testID="subumitBtn" onPress={submit} />}
      >
        <CustomInput
          placeHolder="Current Password"
          secureTextEntry
          autoComplete="current-password"
          testID="password"
          value={value}
          setValue={(typed) => {
            setIsRefused(false);
            onChangeText(typed);
          }}
          errMsg={isError ? errorMessage : isRefused ? wrongPassword : undefined}
        />
        <TextLink text="Forgot password" onPress={() => setSheet('recovery')} />
      </StepPage>
      {isLoading && <CustomLoader offSetVal={0} />}
      <ServerErrorModal
        isVisible={sheet === 'server'}
        onPressPrimaryButton={submit}
        onPressSecondaryButton={callSupport}
        onPressClose={close}
        onPressBackdrop={close}
      />
      <ForgotPassword
        isVisible={sheet === 'recovery'}
        onPressClose={close}
        onPressBackdrop={close}
        onPressBack={close}
        onChildClose={close}
      />
    </>
  );
}
