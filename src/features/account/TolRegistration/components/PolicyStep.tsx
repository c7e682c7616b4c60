import dayjs from 'dayjs';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import { type ComponentRef, useRef, useState } from 'react';
import { View } from 'react-native';
import { DAY_FIRST, dayOf } from '../../../../base/dates';
import { callHotline, promptHotline } from '../../../../platform/callHotline';
import { answerOf } from '../../../../services/failure';
import { registrationWithPolicy } from '../../../../services/requests/registration';
import { useAnalytics } from '../../../../state/AnalyticsProvider';
import { useLoader } from '../../../../state/LoaderProvider';
import { useLocalization } from '../../../../state/LocalizationProvider';
import { open } from '../../../../state/navigation';
import { useRegistration } from '../../../../state/RegistrationProvider';
import { useOneAtATime } from '../../../../state/useOneAtATime';
import { useTimeout } from '../../../../state/useTimeout';
import { Button } from '../../../../ui/Button/Button';
import { Input } from '../../../../ui/Input/Input';
import { InputDatePicker } from '../../../../ui/InputDatePicker/InputDatePicker';
import { OrvantaToast } from '../../../../ui/OrvantaToast/OrvantaToast';
import { useWords } from '../../../../ui/words';
import { NoticeSheet } from '../../TolLogin/components/NoticeSheet';
import { QuitSheet } from '../../TolLogin/components/QuitSheet';
import { StepPage } from '../../TolLogin/components/StepPage';
import { useField } from '../../TolLogin/useField';
import { Consent } from './Consent';
import { MaintenanceSheet } from './MaintenanceSheet';

const SLID_IN_MS = 500;

type Props = {
  /** A company's policy covers many members: the employee id tells them apart. */
  isCorporate?: boolean;
  /** The page's name in the analytics. */
  page: string;
  onBack: () => void;
  onQuit: () => void;
  /** The policy is known, and has no account yet. */
  onRegistered: (registration: { uuid: string; phoneNumber?: string }) => Promise<void> | void;
};

/** Finds the policy that a registration is for. */
export function PolicyStep({ isCorporate = false, page, onBack, onQuit, onRegistered }: Props) {
  const { translate } = useLocalization();
  const { moreInformation } = useWords();
  const { linkClick } = useAnalytics();
  const { setLoading } = useLoader();
  const { getData, setData } = useRegistration();
  const run = useOneAtATime();
  const [sheet, setSheet] = useState<'help' | 'maintenance' | 'hasAccount' | 'unknown' | 'quit'>();
  const close = () => setSheet(undefined);
  const call = isCorporate ? promptHotline : callHotline;
  const entry = useRef<ComponentRef<typeof Input>>(null);
  useTimeout(() => entry.current?.focus(), isCorporate ? null : SLID_IN_MS);

  const missing = (typed: string) => (typed ? undefined : translate('registration', 'required_field_error'));
  const policyNumber = useField(
    (typed) =>
      missing(typed) ??
      (/^[A-Za-z0-9]+$/.test(typed) ? undefined : translate('registration', 'letter_n_numbers_error')),
    { isEager: true },
  );
  const dateOfBirth = useField(
    (typed) =>
      missing(typed) ??
      (dayOf(typed, DAY_FIRST)?.isBefore(dayjs()) ? undefined : translate('registration', 'invalid_date')),
    { isEager: true },
  );
  const employeeId = useField((typed) => (isCorporate ? missing(typed) : undefined), { isEager: true });

  async function register() {
    const answer = await registrationWithPolicy({
      policyHolderType: getData()?.policyHolderType || undefined,
      policyNumber: policyNumber.value,
      dateOfBirth: dayOf(dateOfBirth.value, DAY_FIRST)?.format('YYYY-MM-DD'),
      employeeId: isCorporate ? employeeId.value : undefined,
    });
    setLoading(false);
    if (answer.data?.lifeLineDown) setSheet('maintenance');
    else if (answer.status === 200 && answer.data) await onRegistered(answer.data);
  }

  function explain(failure: unknown) {
    const answer = answerOf(failure);
    if (!answer) return OrvantaToast.show({ text1: 'Please try again later.', type: 'info' });
    if (answer.status === 503) return setSheet('maintenance');
    const isKnown = ['RGR001', 'RGR003'].includes(answer.data?.errors?.errorCode ?? '');
    setSheet(isKnown ? 'hasAccount' : 'unknown');
  }

  function submit() {
    const fields = [policyNumber, dateOfBirth, employeeId];
    if (fields.filter((field) => !field.check()).length) return;
    if (isCorporate)
      setData({ policyNumber: policyNumber.value, dateOfBirth: dateOfBirth.value, employeeId: employeeId.value });
    void run(() => register().catch(explain));
  }

  return (
    <>
      <StepPage
        header={translate('registration', 'account_registration_title')}
        onBack={onBack}
        onClose={() => {
          void linkClick('CloseBtn', `${page}:close`);
          setSheet('quit');
        }}
        title={translate('registration', 'company_policy_title')}
        foot={
          <>
            <Consent />
            <Button text={translate('registration', 'continue_button')} onPress={submit} />
          </>
        }
      >
        <View style={{ gap: 16 }}>
          <Input
            {...policyNumber.field}
            onBlur={undefined}
            ref={entry}
            label={translate('registration', 'policy_number_field')}
            autoCapitalize="sentences"
            autoCorrect={false}
            icon={CircleQuestionMark}
            iconLabel={moreInformation}
            onPressIcon={() => setSheet('help')}
          />
          <InputDatePicker
            label={translate('registration', 'dob_field')}
            displayPattern={DAY_FIRST}
            inputEditable
            maximumDate={isCorporate ? new Date() : undefined}
            isError={dateOfBirth.field.isError}
            errorMessage={dateOfBirth.field.errorMessage}
            onChange={(date) => dateOfBirth.field.onChangeText(date ?? '')}
          />
          {isCorporate && (
            <Input
              {...employeeId.field}
              onBlur={undefined}
              label={translate('registration', 'employee_id_number_field')}
              autoCapitalize="sentences"
              autoCorrect={false}
            />
          )}
        </View>
      </StepPage>
      <NoticeSheet
        isVisible={sheet === 'help'}
        title={translate('registration', 'policy_info_title')}
        text={translate('registration', 'policy_info_subtitle')}
        button={translate('registration', 'call_customer_support_button')}
        onPress={call}
        onClose={close}
      />
      <MaintenanceSheet isVisible={sheet === 'maintenance'} onClose={close} />
      <NoticeSheet
        isVisible={sheet === 'hasAccount'}
        title={translate('registration', 'policy_info_1')}
        text={translate('registration', 'policy_info_3')}
        button={translate('registration', 'log_in')}
        onPress={() => {
          close();
          open('loginScreen');
        }}
        onClose={close}
      />
      <NoticeSheet
        isVisible={sheet === 'unknown'}
        title={translate('registration', 'policy_info_2')}
        text={translate('registration', 'policy_info_4')}
        button={translate('registration', 'call_customer_support_button')}
        onPress={call}
        onClose={close}
      />
      <QuitSheet journey="registration" isVisible={sheet === 'quit'} onProceed={onQuit} onClose={close} />
    </>
  );
}
