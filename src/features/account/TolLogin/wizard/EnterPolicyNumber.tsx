import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import { useState } from 'react';
import { callHotline } from '../../../../platform/callHotline';
import { answerOf } from '../../../../services/failure';
import { postData } from '../../../../services/httpClient';
import { useLocalization } from '../../../../state/LocalizationProvider';
import { Input } from '../../../../ui/Input/Input';
import { OrvantaButton } from '../../../../ui/OrvantaButton/OrvantaButton';
import { ServerErrorModal } from '../../../../ui/ServerErrorModal/ServerErrorModal';
import { useWords } from '../../../../ui/words';
import { API_URL_FORGOTPASSWORD_VERIFY } from '../addresses';
import { CustomLoader } from '../components/CustomLoader';
import { NoticeSheet } from '../components/NoticeSheet';
import { PolicyHelpSheet } from '../components/PolicyHelpSheet';
import { StepPage } from '../components/StepPage';
import type { RecoveryDetails } from '../ForgotPassword';
import { useField } from '../useField';

const FAILURES = 4;

type Found = Omit<RecoveryDetails, 'isCustomer'>;

export function EnterPolicyNumber({ onVerifyPolicySuccess }: { onVerifyPolicySuccess: (found: Found) => void }) {
  const { translate } = useLocalization();
  const { moreInformation } = useWords();
  const [failures, setFailures] = useState(0);
  const [isLoading, setIsLoading] = useState(false);
  const [sheet, setSheet] = useState<'help' | 'tooMany' | 'server'>();
  const policyNumber = useField((typed) => (typed ? undefined : translate('login', 'required_field_error')));
  const close = () => setSheet(undefined);

  async function verify() {
    if (!policyNumber.check() || isLoading) return;
    if (failures >= FAILURES) return setSheet('tooMany');
    close();
    setIsLoading(true);
    try {
      const body = { isCustomer: true, policyNumber: policyNumber.value };
      const { status, data } = await postData(API_URL_FORGOTPASSWORD_VERIFY, body);
      if (status !== 200) return;
      setFailures(0);
      onVerifyPolicySuccess({ ...data.data, policyNumber: policyNumber.value });
    } catch (failure) {
      if (answerOf(failure)?.status !== 400) return setSheet('server');
      setFailures(failures + 1);
      if (failures + 1 === FAILURES) setSheet('tooMany');
    } finally {
      setIsLoading(false);
    }
  }

  return (
    <>
      <StepPage
        title={translate('registration', 'company_policy_title')}
        subtitle={translate('login', 'login_details_content')}
        foot={
          <OrvantaButton
            isFullWidth
            text={translate('login', 'request_verification_code')}
            onPress={() => void verify()}
          />
        }
      >
        <Input
          {...policyNumber.field}
          isError={policyNumber.field.isError || failures > 0}
          errorMessage={policyNumber.field.errorMessage ?? translate('login', 'invalid_mobile_no_error')}
          label={translate('registration', 'policy_number_field')}
          icon={CircleQuestionMark}
          iconLabel={moreInformation}
          onPressIcon={() => setSheet('help')}
        />
      </StepPage>
      {isLoading && <CustomLoader />}
      <PolicyHelpSheet isVisible={sheet === 'help'} onClose={close} />
      <NoticeSheet
        isVisible={sheet === 'tooMany'}
        title={translate('login', 'forgot_email_modal_title')}
        text={translate('login', 'forgot_email_modal_subtitle')}
        button={translate('login', 'call_customer_support_button')}
        onPress={callHotline}
        onClose={close}
      />
      <ServerErrorModal
        isVisible={sheet === 'server'}
        onPressPrimaryButton={() => void verify()}
        onPressSecondaryButton={callHotline}
        onPressClose={close}
        onPressBackdrop={close}
      />
    </>
  );
}
