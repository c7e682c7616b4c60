/*
 * Takes the one-time code for the journey named by the route's source. The typed code, or a flag
 * asking for a new one, is added to the route's request and given to goOn together with the last
 * response. Refusals arrive through usePingError: a wrong code becomes an error on the page, and
 * too many attempts open a sheet whose closing leads back to the journey's start. The resend limit
 * has a sheet of its own.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open } from '@/state/navigation';
import { NoticeSheet } from '@/ui/sheets/NoticeSheet';
import { CodePage } from './CodePage';
import { codeTarget } from './codeTarget';
import { ResendLimitSheet } from './components/ResendLimitSheet';
import { type PingRouteParams, refusalOf } from './flow/pingFlow';
import { useJourney } from './useJourney';
import { usePingError } from './usePingError';

type Props = StaticScreenProps<PingRouteParams | undefined>;

export default function VerifyAccount({ route: { params } }: Props) {
  const { translate } = useLocalization();
  const { header, goOn, start, flow } = useJourney(params?.source);
  const [isWrong, setIsWrong] = useState(false);
  const [isOver, setIsOver] = useState(false);
  // A recovery steps back to the e-mail entry instead of the previous screen, and has its own
  // wording for when the attempts run out.
  const isRecovery = flow === 'recovery';

  usePingError((error) => {
    // Refusals other than these two change nothing here.
    const refusal = refusalOf(error);
    if (refusal === 'VALIDATION_ERROR INVALID_OTP') setIsWrong(true);
    if (refusal === 'REQUEST_FAILED OTP_ATTEMPTS_LIMIT') setIsOver(true);
  });

  return (
    <>
      <CodePage
        header={header}
        onBack={isRecovery ? () => open('enterEmail') : goBack}
        onClose={() => open('loginScreen')}
        subtitle={codeTarget(params, translate)}
        button={translate('registration', 'continue_button')}
        error={isWrong ? translate('login', 'invalid_verification_code') : undefined}
        onCode={(otp) => void goOn({ ...params?.request, otp }, params?.response)}
        onResend={() => void goOn({ ...params?.request, otpResend: true }, params?.response)}
      />
      <NoticeSheet
        isVisible={isOver}
        title={translate('login', 'ping_login_otp_error_title')}
        text={translate('login', isRecovery ? 'ping_login_otp_error_tryagain' : 'ping_login_otp_error_content')}
        button={translate('login', isRecovery ? 'ok_button' : 'log_in_button')}
        onClose={() => {
          // Cleared before leaving, because a screen can stay mounted beneath the one opened next
          // and would still show the sheet on return.
          setIsOver(false);
          open(start);
        }}
      />
      <ResendLimitSheet source={params?.source} />
    </>
  );
}
