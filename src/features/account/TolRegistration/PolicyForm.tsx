/*
 * Collects a policy number, a date of birth and, for a company policy, an employee id, then hands
 * them to the caller's `onSubmit`. `submit` validates the fields and runs the call through
 * useOneAtATime; a rejection goes to `explain`, which picks the sheet or message to show. The one
 * `sheet` state covers help, both rejection notices and the quit confirmation, so opening one
 * replaces another. What follows a success is up to the caller, as nothing here navigates in that
 * case.
 */
import dayjs, { type Dayjs } from 'dayjs';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import { type ComponentRef, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { DAY_FIRST, dayOf } from '@/base/dates';
import { tryLater } from '@/features/account/TolLogin/tryLater';
import { callHotline, promptHotline } from '@/platform/callHotline';
import { responseOf } from '@/services/failure';
import { useFirstFocus } from '@/state/hooks/useFirstFocus';
import { useIsStillInFront } from '@/state/hooks/useIsStillInFront';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { Button } from '@/ui/buttons/Button';
import { Input } from '@/ui/fields/Input/Input';
import { InputDatePicker } from '@/ui/fields/InputDatePicker';
import { useField } from '@/ui/fields/useField';
import { StepPage } from '@/ui/pages/StepPage';
import { NoticeSheet } from '@/ui/sheets/NoticeSheet';
import { QuitSheet } from '@/ui/sheets/QuitSheet';
import { useWords } from '@/ui/text/words';

/**
 * `dateOfBirth` allows undefined because parsing can fail, though `submit` gets that far only
 * after the date has passed its check. `employeeId` is undefined for a policy that is not a
 * company's.
 */
export type PolicyEntry = { policyNumber: string; dateOfBirth: Dayjs | undefined; employeeId?: string };

type Props = {
  header: string;
  /** A company's policy covers many members: the employee id tells them apart. */
  isCorporate?: boolean;
  onBack: () => void;
  /** Called by the close button, which also asks for confirmation. */
  onClose?: () => void;
  /**
   * Runs when the user confirms in the quit sheet, not when the close button is pressed.
   */
  onQuit: () => void;
  quitTitle?: string;
  /** Above the button. */
  note: ReactNode;
  button: string;
  /** Runs with the loader on. A rejection means that the policy was not accepted, or that there was no response. */
  onSubmit: (entry: PolicyEntry) => Promise<unknown>;
};

/** Asks for a policy by its number and its holder's birthday. */
export function PolicyForm({
  header,
  isCorporate = false,
  onBack,
  onClose,
  onQuit,
  quitTitle,
  note,
  button,
  onSubmit,
}: Props) {
  const { translate } = useLocalization();
  const { moreInformation } = useWords();
  const run = useOneAtATime();
  // Lets `explain` find out, after the wait, whether the user is still on this screen.
  const isInFront = useIsStillInFront();
  const [sheet, setSheet] = useState<'help' | 'hasAccount' | 'unknown' | 'quit'>();
  const close = () => setSheet(undefined);
  // Both sheets that offer customer support use this same choice.
  const call = isCorporate ? promptHotline : callHotline;
  const entry = useFirstFocus<ComponentRef<typeof Input>>(!isCorporate);

  // Returns undefined for a filled field, so the `??` in the validators below moves on to the
  // format check only when there is something to check.
  const missing = (typed: string) => (typed ? undefined : translate('registration', 'required_field_error'));
  // Only unaccented letters and digits pass: "AB123" is accepted, while "AB-123" and "AB 123" get
  // the format message. A space pasted at either end is refused too, as nothing is trimmed.
  const policyNumber = useField(
    (typed) =>
      missing(typed) ??
      (/^[A-Za-z0-9]+$/.test(typed) ? undefined : translate('registration', 'letter_n_numbers_error')),
    { isEager: true },
  );
  // Text that is not a date gives undefined and a future date gives false, so both end in the same
  // message. This check is what stops future dates on a personal policy, where the picker has no
  // maximum date.
  const dateOfBirth = useField(
    (typed) =>
      missing(typed) ??
      (dayOf(typed, DAY_FIRST)?.isBefore(dayjs()) ? undefined : translate('registration', 'invalid_date')),
    { isEager: true },
  );
  // The hook must be called on every render, so for a personal policy the field exists but its
  // validator accepts the empty value. That lets `submit` check all three fields alike.
  const employeeId = useField((typed) => (isCorporate ? missing(typed) : undefined), { isEager: true });

  function explain(failure: unknown) {
    // A late failure must not open a sheet or message over a screen the user has moved on to.
    if (!isInFront()) return;
    const answer = responseOf(failure);
    // No response says nothing about the policy, so the user is asked to try again instead of
    // being told it was refused.
    if (!answer) return tryLater();
    // These two codes lead to the notice with the login button. Another code, or a body without
    // one, falls back to '' or fails to match and opens the `unknown` notice.
    const isKnown = ['RGR001', 'RGR003'].includes(answer.data?.errors?.errorCode ?? '');
    setSheet(isKnown ? 'hasAccount' : 'unknown');
  }

  function submit() {
    const fields = [policyNumber, dateOfBirth, employeeId];
    // `filter` calls `check` on every field, so all errors appear together; `some` would stop at
    // the first invalid one.
    if (fields.filter((field) => !field.check()).length) return;
    const given = {
      policyNumber: policyNumber.value,
      dateOfBirth: dayOf(dateOfBirth.value, DAY_FIRST),
      employeeId: isCorporate ? employeeId.value : undefined,
    };
    // The catch sits inside `run`, so the form counts as busy until the failure has been
    // explained, and an explained rejection does not surface as unhandled.
    void run(() => onSubmit(given).catch(explain));
  }

  return (
    <>
      <StepPage
        header={header}
        onBack={onBack}
        onClose={() => {
          // The caller's handler comes first but does not leave the page by itself: the sheet
          // opened next asks for confirmation.
          onClose?.();
          setSheet('quit');
        }}
        title={translate('registration', 'company_policy_title')}
        foot={
          <>
            {note}
            <Button text={button} onPress={submit} />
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
      <NoticeSheet
        isVisible={sheet === 'hasAccount'}
        title={translate('registration', 'policy_info_1')}
        text={translate('registration', 'policy_info_3')}
        button={translate('registration', 'log_in')}
        onPress={() => {
          // Closed before navigating so that the notice is not still open if the user comes back
          // to this screen.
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
      <QuitSheet
        journey="registration"
        title={quitTitle}
        isVisible={sheet === 'quit'}
        onProceed={onQuit}
        onClose={close}
      />
    </>
  );
}
