/*
 * Takes the e-mail address, asks the server whether an account deletion is pending for it, and
 * passes it on to the password step through the registration data. A pending deletion opens a
 * sheet and keeps the user here; a failed request shows the general error. Where the back arrow
 * and the cross lead depends on how the flow was entered, so the route params are handed on as
 * well.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { type ComponentRef, useState } from 'react';
import { DeletionPendingSheet } from '@/features/account/TolLogin/DeletionPendingSheet';
import { isEmail } from '@/features/account/TolLogin/isEmail';
import { tryLater } from '@/features/account/TolLogin/tryLater';
import { accountDeletionCheck } from '@/services/requests/login';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useFirstFocus } from '@/state/hooks/useFirstFocus';
import { useIsStillInFront } from '@/state/hooks/useIsStillInFront';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open, openByName } from '@/state/navigation';
import { useRegistration } from '@/state/RegistrationProvider';
import { Button } from '@/ui/buttons/Button';
import { Input } from '@/ui/fields/Input/Input';
import { useField } from '@/ui/fields/useField';
import { StepPage } from '@/ui/pages/StepPage';
import { leaveFor } from './introduction';

/**
 * Inclusive: an address of 60 characters goes on to `isEmail`, one of 61 is refused.
 */
const LONGEST = 60;

type Props = StaticScreenProps<
  | {
      /** With a personal policy there is only the login page below this step. */
      newPolicyJouney?: boolean;
      /** False for a signed-in member: closing leads to `prevRoute`. */
      clsBtn?: boolean;
      prevRoute?: string;
      policyHolderType?: string;
      uuid?: string;
      loggedIn?: boolean;
      msisdn?: string;
    }
  | undefined
>;

/** The e-mail address is the new account's user name. */
export default function RegEnterEmail({ route }: Props) {
  const { newPolicyJouney = false, clsBtn, prevRoute } = route.params ?? {};
  const { translate } = useLocalization();
  const { linkClick } = useAnalytics();
  const { setData } = useRegistration();
  const run = useOneAtATime();
  const isInFront = useIsStillInFront();
  const [isPending, setIsPending] = useState(false);
  const entry = useFirstFocus<ComponentRef<typeof Input>>();

  // The first rule that fails gives the message: missing, then too long, then malformed. A
  // well-formed address of 61 characters therefore gets the length message.
  const address = useField(
    (typed) => {
      if (!typed) return translate('registration', 'required_field_error');
      if (typed.length > LONGEST) return translate('registration', 'alphanumeric_error');
      return isEmail(typed) ? undefined : translate('registration', 'error_text_email');
    },
    { isEager: true },
  );
  const email = address.value;

  // Does not handle a failed request itself: the rejection travels to `submit`, which decides
  // whether to show it.
  async function check() {
    const { data } = await accountDeletionCheck({ email });
    // The user may have left during the request; a late answer must not open a sheet or the next
    // step over another page.
    if (!isInFront()) return;
    // Null is the exception among falsy responses: the server also sends it for a pending deletion.
    if (data || data === null) return setIsPending(true);
    void linkClick('Continue', 'tolmar:registration:enter email:continue');
    // Has to come before the password step opens: that step reads the address from the
    // registration data and sends the user back here if there is none.
    setData({ email });
    // The password step needs `clsBtn` and `prevRoute` to close in the same way as this one.
    open('registrationCreatePassword', { clsBtn, prevRoute, newPolicyJouney });
  }

  function submit() {
    if (!address.check()) return;
    // The catch sits inside `run`, so the error message is part of the same run, and it is dropped
    // once the page is no longer in front.
    void run(() => check().catch(() => isInFront() && tryLater()));
  }

  // The order matters: a personal policy wins over `clsBtn`. With `newPolicyJouney` true and
  // `clsBtn` false, closing leads to the policy check and not to `prevRoute`.
  function close() {
    if (newPolicyJouney) void leaveFor('registrationPolicyCheck');
    else if (clsBtn === false) openByName(prevRoute ?? 'dashboard');
    else goBack();
  }

  return (
    <>
      <StepPage
        header={translate('registration', 'account_registration_title')}
        onBack={() => (newPolicyJouney ? void leaveFor('registrationPersonalPolicy') : goBack())}
        onClose={close}
        title={translate('registration', 'email_title')}
        foot={<Button text={translate('registration', 'continue_button')} onPress={submit} />}
      >
        <Input
          {...address.field}
          ref={entry}
          label={translate('registration', 'email_field')}
          autoCapitalize="sentences"
          autoComplete="email"
          autoCorrect={false}
          onSubmitEditing={submit}
        />
      </StepPage>
      <DeletionPendingSheet isVisible={isPending} onClose={() => setIsPending(false)} />
    </>
  );
}
