import { useState } from 'react';
import { answerOf } from '../../../../services/failure';
import { postData } from '../../../../services/httpClient';
import { useLocalization } from '../../../../state/LocalizationProvider';
import { open } from '../../../../state/navigation';
import { useUserAduitActivities } from '../../../../state/useUserAduitActivities';
import { InputOTP } from '../../../../ui/InputOTP/InputOTP';
import { OrvantaButton } from '../../../../ui/OrvantaButton/OrvantaButton';
import { API_URL_FORGOTPASSWORD_VERIFY, API_URL_FORGOTPASSWORD_VERIFYOTP } from '../addresses';
import { CustomLoader } from '../components/CustomLoader';
import { NoticeSheet } from '../components/NoticeSheet';
import { ResendLine } from '../components/ResendLine';
import { StepPage } from '../components/StepPage';
import { SupportNote } from '../components/SupportNote';
import type { RecoveryDetails } from '../ForgotPassword';

const DIGITS = 6;
const FAILURES = 4;

type Props = {
  isInView: boolean;
  details: RecoveryDetails;
  onVerifyOtpSuccess: () => void;
  onChildClose: () => void;
};

const report = (failure: unknown) => {
  const { status, data } = answerOf<unknown>(failure) ?? {};
  useUserAduitActivities({
    status: 'ForgotPassword Ping Flow ',
    errorSteps: 'OnVerifyOTP ForgotPassword',
    errorRemarks: { status, data }, // the rest of a failure holds the code
    comments: 'authentication required fail log',
  });
};

export function VerifyAccount({ isInView, details, onVerifyOtpSuccess, onChildClose }: Props) {
  const { translate } = useLocalization();
  const { mobileNumber = '', policyNumber, transactionId } = details;
  const [code, setCode] = useState('');
  const [isIncomplete, setIsIncomplete] = useState(false);
  const [failures, setFailures] = useState(0);
  const [isLoading, setIsLoading] = useState(false);
  const [isOver, setIsOver] = useState(false);

  async function verify(userEnteredOTP: string) {
    if (isLoading) return;
    if (failures >= FAILURES) return setIsOver(true);
    setIsLoading(true);
    try {
      const { status } = await postData(API_URL_FORGOTPASSWORD_VERIFYOTP, { transactionId, userEnteredOTP });
      if (status === 200) onVerifyOtpSuccess();
    } catch (failure) {
      report(failure);
      setFailures(failures + 1);
      setIsOver(failures + 1 === FAILURES);
    } finally {
      setIsLoading(false);
    }
  }

  function submit() {
    setIsIncomplete(code.length < DIGITS);
    if (code.length === DIGITS) void verify(code);
  }

  /** The service sends a code with each check of the policy. */
  const resend = () => postData(API_URL_FORGOTPASSWORD_VERIFY, { isCustomer: true, policyNumber }).catch(() => false);

  function leave() {
    setIsOver(false);
    onChildClose();
    open('loginScreen');
  }

  return (
    <>
      <StepPage
        title={translate('login', 'verify_account')}
        subtitle={translate('login', 'verification_code_sent') + mobileNumber.slice(-4)}
        foot={<OrvantaButton isFullWidth text={translate('registration', 'continue_button')} onPress={submit} />}
      >
        {isInView && (
          <>
            <InputOTP
              isError={isIncomplete || failures > 0}
              errorMessage={translate('login', 'invalid_verification_code')}
              onCodeChanged={setCode}
              onCodeFilled={(filled) => void verify(filled)}
            />
            <ResendLine
              text={`${translate('login', 'resend_in')}{minutes}:{second}`}
              link={translate('login', 'sent_code_again')}
              waitSeconds={[120, 120]}
              onResend={resend}
            />
          </>
        )}
        <SupportNote journey="login" />
      </StepPage>
      {isLoading && <CustomLoader />}
      <NoticeSheet
        isVisible={isOver}
        title={translate('login', 'maximum_number_attempts')}
        text={translate('login', 'restart_registration')}
        button={translate('login', 'back_to_home')}
        onPress={leave}
        onClose={() => setIsOver(false)}
      />
    </>
  );
}
