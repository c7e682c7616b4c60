/*
 * Identifies a policy holder by date of birth, plus an employee id for a corporate policy, and
 * then has a one-time code sent. Submitting validates the fields and starts two requests in a row:
 * login yields the uuid and phone number, and sendOtp needs that uuid. Only when both answer 200
 * does the code screen open, with the uuid and number as its parameters. After each request the
 * flow stops if the user has left this screen, so a late answer cannot pull them elsewhere.
 * Failures go to the parent's callbacks, to a notice here or to tryLater.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { View } from 'react-native';
import { DAY_FIRST, dayOf } from '@/base/dates';
import { type AuthErrorBody, responseOf } from '@/services/failure';
import { login, sendOtp } from '@/services/requests/login';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useIsStillInFront } from '@/state/hooks/useIsStillInFront';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open } from '@/state/navigation';
import { Button } from '@/ui/buttons/Button';
import { Input } from '@/ui/fields/Input/Input';
import { InputDatePicker } from '@/ui/fields/InputDatePicker';
import { useField } from '@/ui/fields/useField';
import { StepPage } from '@/ui/pages/StepPage';
import { NoticeSheet } from '@/ui/sheets/NoticeSheet';
import { tryLater } from '../tryLater';

type Answer = { status: number; data?: AuthErrorBody } | undefined;

type Props = {
  /**
   * While undefined, submitting still validates the fields but sends no request.
   */
  policyNumber: string | undefined;
  /** A company's policy covers many members: the employee id tells them apart. */
  isCorporate: boolean;
  onClose: () => void;
  /**
   * Called for every failed login request, whatever its error code and even after the user has
   * left the screen.
   */
  onUnknown?: (answer: Answer) => void;
  onCodeNotSent: (answer: Answer) => void;
};

/** Logs the holder of a policy in with a one-time code in place of a password. */
export function DetailsLogin({ policyNumber, isCorporate, onClose, onUnknown, onCodeNotSent }: Props) {
  const { translate } = useLocalization();
  const { pageView } = useAnalytics();
  const run = useOneAtATime();
  const isInFront = useIsStillInFront();
  const [isUnsuccessful, setIsUnsuccessful] = useState(false);
  // A date that cannot be read makes dayOf's result undefined, which falls into the same error as
  // a date in the future.
  const dateOfBirth = useField(
    (typed) => (dayOf(typed, DAY_FIRST)?.isBefore(dayjs()) ? undefined : translate('registration', 'invalid_date')),
    { isEager: true },
  );
  // A personal policy shows no such field, so an empty value has to pass there or the form could
  // never be submitted.
  const employeeId = useField(
    (typed) => (typed || !isCorporate ? undefined : translate('login', 'required_field_error')),
    { isEager: true },
  );

  async function logIn() {
    // The field works in the day-first pattern while the request wants year first: 5 March 1990 is
    // sent as 1990-03-05.
    const dob = dayOf(dateOfBirth.value, DAY_FIRST)?.format('YYYY-MM-DD');
    const details = isCorporate ? { employeeId: employeeId.value } : {};
    const found = await login({ id: policyNumber, dob, ...details }).catch((failure) => {
      const answer = responseOf(failure);
      onUnknown?.(answer);
      // LGN001 gets the notice about the details entered; other failures are reported as
      // temporary, and only if this screen is still in front.
      if (answer?.data?.errors?.errorCode === 'LGN001') setIsUnsuccessful(true);
      else if (isInFront()) tryLater();
    });
    // A caught failure leaves found undefined, so it stops here as well and no code is requested
    // for an unknown holder.
    if (found?.status !== 200 || !isInFront()) return;
    const { uuid, phoneNumber } = found.data.data;
    // The catch turns a failure into a result without a status of 200. The parent therefore hears
    // of it first, and then tryLater runs below if the screen is still in front.
    const sent = await sendOtp({ uuid, type: 'LOGIN', isResend: false }).catch((failure) =>
      onCodeNotSent(responseOf(failure)),
    );
    if (!isInFront()) return;
    if (sent?.status !== 200) return tryLater();
    // Recorded only once the code has been sent, so abandoned and failed attempts do not count as
    // a completed step.
    void pageView(`login:enter ${isCorporate ? 'corporate' : 'personal'} details`, 'login:enter email/policy');
    open('registrationOTP', {
      mobileNumber: phoneNumber,
      module: { from: isCorporate ? 'LoginCorp' : 'LoginPers', title: 'Login', uuid },
      ...(isCorporate ? {} : { isPersonalPolicy: true }),
    });
  }

  function submit() {
    // Filtering calls check on both fields, so both can show their errors at once; joining the
    // checks with && would stop at the first failure. With one field failing, the list has length
    // 1 and the form is incomplete.
    const isComplete = [dateOfBirth, employeeId].filter((field) => !field.check()).length === 0;
    if (isComplete && policyNumber) void run(logIn);
  }

  return (
    <>
      <StepPage
        header={translate('login', 'login')}
        onBack={goBack}
        onClose={onClose}
        title={translate('login', 'login_details_title')}
        subtitle={translate('login', 'login_details_content')}
        foot={<Button text={translate('login', 'login')} onPress={submit} />}
      >
        <View style={{ gap: 16 }}>
          <InputDatePicker
            label={translate('login', 'dob_field')}
            displayPattern={DAY_FIRST}
            inputEditable
            maximumDate={new Date()}
            isError={dateOfBirth.field.isError}
            errorMessage={
              dateOfBirth.typed === ''
                ? translate('registration', 'required_field_error')
                : dateOfBirth.field.errorMessage
            }
            onChange={(date) => dateOfBirth.field.onChangeText(date ?? '')}
          />
          {isCorporate && (
            <Input
              {...employeeId.field}
              label={translate('login', 'employee_id_number_field')}
              autoCapitalize="sentences"
            />
          )}
        </View>
      </StepPage>
      <NoticeSheet
        isVisible={isUnsuccessful}
        title={translate('login', 'invalid_error_modal_title2')}
        text={translate('login', 'invalid_error_modal_subtitle2')}
        button={translate('login', 'ok_button')}
        onClose={() => setIsUnsuccessful(false)}
      />
    </>
  );
}
