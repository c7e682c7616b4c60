/*
 * Takes a mobile number, registers it with the server, has a code sent to it and opens the page
 * that asks for the code. The number either joins an existing corporate registration or starts a
 * new one. Answers that arrive but cannot be used are handled in `register`, thrown failures in
 * `explain`. Both can open one of the page's sheets, which share a single state.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { type ComponentRef, useState } from 'react';
import { EXIT_EVENT } from '@/features/account/TolLogin/events';
import { tryLater } from '@/features/account/TolLogin/tryLater';
import { responseOf } from '@/services/failure';
import { sendOtp } from '@/services/requests/otp';
import { registrationCompanyUpdatePhone, registrationWithPolicy } from '@/services/requests/registration';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useFirstFocus } from '@/state/hooks/useFirstFocus';
import { useIsStillInFront } from '@/state/hooks/useIsStillInFront';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open, replace } from '@/state/navigation';
import { useRegistration } from '@/state/RegistrationProvider';
import { Button } from '@/ui/buttons/Button';
import { Input } from '@/ui/fields/Input/Input';
import { useField } from '@/ui/fields/useField';
import { StepPage } from '@/ui/pages/StepPage';
import { ExitAlert } from '@/ui/sheets/ExitAlert';
import { QuitSheet } from '@/ui/sheets/QuitSheet';
import { Consent } from './components/Consent';
import { MaintenanceSheet } from './components/MaintenanceSheet';

type Props = StaticScreenProps<
  | {
      /**
       * Chooses the page header only; the request takes the holder type from the registration
       * data.
       */
      policyHolderType?: string;
      /** False early in the flow: closing goes back without a confirmation. */
      closeBtn?: boolean;
      /** True from the step after the code: the holder type screen is no longer in the stack. */
      backArrowBtn?: boolean;
      /** The id of the corporate registration that the number is added to. */
      uuid?: string;
    }
  | undefined
>;

/** Asks for the mobile number and sends its verification code. */
export default function RegEnterMobileNumber({ route }: Props) {
  const { policyHolderType, closeBtn, backArrowBtn = false, uuid } = route.params ?? {};
  const { translate } = useLocalization();
  const { linkClick, errorLinkClick } = useAnalytics();
  const { getData, setData } = useRegistration();
  const run = useOneAtATime();
  const isInFront = useIsStillInFront();
  // One value for three sheets, so no two of them can be visible together.
  const [sheet, setSheet] = useState<'maintenance' | 'exists' | 'quit'>();
  const close = () => setSheet(undefined);
  const entry = useFirstFocus<ComponentRef<typeof Input>>();
  // If this screen stayed in the stack, a corporate member would return to it with the old registration.
  const toChoice = () => (backArrowBtn ? replace('registrationPolicyCheck') : open('registrationPolicyCheck'));

  // Exactly ten digits, the first not zero: 1234567890 passes, 0123456789 and 12345 do not. The
  // country code is shown as a fixed prefix and must not be typed.
  const number = useField(
    (typed) => {
      if (!typed) return translate('registration', 'required_field_error');
      return /^[1-9][0-9]{9}$/.test(typed) ? undefined : translate('registration', 'mobile_no_error');
    },
    { isEager: true },
  );
  // The form that the server gets, without the plus sign: 1234567890 becomes 8801234567890.
  const msisdn = `880${number.value}`;

  // Two requests in a row, the second needing the id that the first returns. After each one the
  // page must still be in front, so leaving early also keeps the code from being sent.
  async function register() {
    // The route's `uuid` decides: with one, the number is added to that registration; without one,
    // a new registration is made for the stored holder type.
    const answer = await (uuid
      ? registrationCompanyUpdatePhone({ uuid, msisdn })
      : registrationWithPolicy({ policyHolderType: getData()?.policyHolderType || undefined, msisdn }));
    if (!isInFront()) return;
    const { uuid: registration, phoneNumber, lifeLineDown } = answer.data;
    // Tested before the status, so a reported outage shows the maintenance sheet even when the
    // answer would also fail the next test.
    if (lifeLineDown) return setSheet('maintenance');
    // A 200 without an id is no use: both the sending and the checking of the code need it.
    if (answer.status !== 200 || !registration) return tryLater();
    setData({ uuid: registration, phoneNumber });
    const sent = await sendOtp({ uuid: registration, type: 'REGISTRATION', isResend: false });
    if (!isInFront()) return;
    if (sent.status !== 200) return tryLater();
    void linkClick('Continue');
    // `closeBtn` travels on as `isRegJourney`: when it is false, closing the code page opens the
    // policy check without asking.
    open('registrationOTP', {
      isRegJourney: closeBtn,
      mobileNumber: phoneNumber,
      msisdn,
      module: { from: 'Registration', title: 'Account Registration', uuid: registration },
    });
  }

  // Receives whatever `register` throws. A 503 means maintenance, RGR001 a number already in use,
  // and the rest, including a failure with no response at all, gets the general message.
  function explain(failure: unknown) {
    if (!isInFront()) return;
    const answer = responseOf(failure);
    if (answer?.status === 503) return setSheet('maintenance');
    // The optional chain turns a missing response or body into undefined, which differs from
    // RGR001 and so ends in `tryLater`.
    if (answer?.data?.errors?.errorCode !== 'RGR001') return tryLater();
    const counters = { event301to400: { event307: { value: 1 } } };
    void errorLinkClick('Continue', '', 'other', counters, 'Phone number exist to a policy number');
    setSheet('exists');
  }

  function submit() {
    if (!number.check()) return;
    // Kept without the 880 prefix, and before the request, so it is stored even if the
    // registration fails.
    setData({ mobileNumber: number.value });
    void run(() => register().catch(explain));
  }

  // In the input, `onBlur={undefined}` has to stay after the spread of `number.field`: the later
  // prop wins, so a blur handler from the field would be switched off.
  return (
    <>
      <StepPage
        header={translate(
          'registration',
          policyHolderType === 'NON_POLICY' ? 'NON_PL_Mobile_no_title' : 'account_registration_title',
        )}
        onBack={backArrowBtn || closeBtn === false ? toChoice : goBack}
        onClose={
          closeBtn === false
            ? undefined
            : () => {
                void linkClick('CloseBtn', 'tolmar:registration np:enter mobile number:close');
                setSheet('quit');
              }
        }
        title={translate('registration', 'mobile_no_title')}
        subtitle={translate('registration', 'mobile_no_subtitle')}
        foot={
          <>
            <Consent />
            <Button text={translate('registration', 'continue_button')} onPress={submit} />
          </>
        }
      >
        <Input
          {...number.field}
          onBlur={undefined}
          ref={entry}
          label={translate('registration', 'primary_number_field')}
          prefixText="+880"
          maxLength={10}
          keyboardType="number-pad"
          autoComplete="tel-national"
          onSubmitEditing={submit}
        />
      </StepPage>
      <MaintenanceSheet isVisible={sheet === 'maintenance'} onClose={close} />
      <ExitAlert
        isVisible={sheet === 'exists'}
        modalHeight={290}
        titleText={translate('registration', 'existing_error_title')}
        descriptionText={translate('registration', 'existing_error_subtitle')}
        showSecondaryBtn={false}
        primaryButtonText={translate('registration', 'register_button')}
        onPressPrimaryButton={() => {
          // The sheet is closed first because `open` can leave this page in the stack; coming back
          // would otherwise show it again.
          close();
          toChoice();
        }}
        onPressClose={close}
        onPressBackdrop={close}
      />
      <QuitSheet
        journey="registration"
        isVisible={sheet === 'quit'}
        onProceed={() => {
          void errorLinkClick('Proceed', '', 'other', EXIT_EVENT);
          open('loginScreen');
        }}
        onClose={close}
      />
    </>
  );
}
