/*
 * Takes the new password at the end of a recovery and continues the recovery flow with it. The
 * route carries the request and response of the earlier steps; both go back into the flow together
 * with the password. A refusal returns through usePingError and is sorted into a sheet, or into
 * the general message of tryLater. The back key and the close button both ask before the recovery
 * is given up.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { fontFamily } from '@/base/theme/theme';
import { useBackKey } from '@/state/hooks/useBackKey';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { StepPage, stepText } from '@/ui/pages/StepPage';
import { NoticeSheet } from '@/ui/sheets/NoticeSheet';
import { QuitSheet } from '@/ui/sheets/QuitSheet';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';
import { type PingError, type PingRouteParams, refusalOf } from './flow/pingFlow';
import { useLogin } from './LoginProvider';
import { NewPasswordFields } from './NewPasswordFields';
import { tryLater } from './tryLater';
import { useNewPassword } from './useNewPassword';
import { usePasswordRules } from './usePasswordRules';
import { usePingError } from './usePingError';

type Props = StaticScreenProps<PingRouteParams | undefined>;

/** The end of a recovery. */
export default function EnterNewPassword({ route: { params } }: Props) {
  const { translate } = useLocalization();
  const { forgotPasswordPingFlow } = useLogin();
  // The name feeds both the password rules and the subtitle. Without a response, as in the
  // ForgotPassword wizard, which passes undefined params, there is no name to show and the
  // subtitle paragraph is left out.
  const userName = params?.response?.username ?? '';
  const form = useNewPassword(usePasswordRules(userName));
  // One value for three sheets, so no two of them can be visible together.
  const [sheet, setSheet] = useState<'quit' | 'weak' | 'tooSoon'>();
  const close = () => setSheet(undefined);
  // Used by the quit sheet and by 'tooSoon', where another try is pointless for now. The 'weak'
  // sheet only closes, which leaves the form open for a different password.
  const toLogin = () => open('loginScreen');

  useBackKey(() => setSheet('quit'));

  function forgotPasswordErrorRouter(error: PingError) {
    if (refusalOf(error) !== 'VALIDATION_ERROR ACCOUNT_RECOVERY_ERROR') return tryLater();
    // Only a present but empty list means 'tooSoon'. With [] the length is 0; with one satisfied
    // validator it is 1, and with no details or no list it is undefined, so both of these give
    // 'weak'.
    setSheet(error.details?.[0]?.satisfiedValidators?.length === 0 ? 'tooSoon' : 'weak');
  }
  usePingError(forgotPasswordErrorRouter);

  function submit() {
    // newPassword comes after the spread, so it wins over a value of that name in the earlier
    // request. The response is passed as the context from which the flow continues.
    if (form.check()) void forgotPasswordPingFlow({ ...params?.request, newPassword: form.password }, params?.response);
  }

  return (
    <>
      <StepPage
        header={translate('login', 'forgot_password_title')}
        onClose={() => setSheet('quit')}
        title={translate('login', 'reset_password_title')}
        subtitle={
          userName && (
            <Paragraph style={stepText}>
              <FontedText text={translate('login', 'reset_password_subtitle_1')} style={stepText} />
              <FontedText text={userName} style={[stepText, { fontFamily: fontFamily.NotoSans.Bold }]} />
              <FontedText text={translate('login', 'reset_password_subtitle_2')} style={stepText} />
            </Paragraph>
          )
        }
        foot={<OrvantaButton isFullWidth text={translate('login', 'submit_button')} onPress={submit} />}
      >
        <NewPasswordFields form={form} />
      </StepPage>
      <QuitSheet isVisible={sheet === 'quit'} journey="registration" onProceed={toLogin} onClose={close} />
      <NoticeSheet
        isVisible={sheet === 'weak'}
        title={translate('registration', 'password_info_title')}
        text={translate('registration', 'password_info_subtitle')}
        button={translate('registration', 're_create_password_button')}
        onClose={close}
      />
      <NoticeSheet
        isVisible={sheet === 'tooSoon'}
        title={translate('login', 'forgot_password_lock_title')}
        text={translate('login', 'forgot_password_lock_content')}
        button={translate('login', 'ok_button')}
        onClose={toLogin}
      />
    </>
  );
}
