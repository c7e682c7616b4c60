/*
 * Asks a user without a policy for a given name and signs them in without an account. If the route
 * brings a number, the name known for it is fetched first and fills the field. Submitting signs in
 * with the name and the registration's id, then opens the success page in its signed-in form.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { getUserGivenName } from '@/services/requests/registration';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { Button } from '@/ui/buttons/Button';
import { Input } from '@/ui/fields/Input/Input';
import { useField } from '@/ui/fields/useField';
import { StepPage } from '@/ui/pages/StepPage';
import { greetAs } from './introduction';
import { useNameRules } from './useNameRules';
import { useSignInWithoutAccount } from './useSignInWithoutAccount';

type Props = StaticScreenProps<{ uuid?: string; msisdn?: string; policyHolderType?: string } | undefined>;

/** The last step without a policy: a name to be greeted by is all that the app needs. */
export default function RegEnterGivenName({ route }: Props) {
  const { uuid, msisdn } = route.params ?? {};
  const { translate } = useLocalization();
  const { linkClick } = useAnalytics();
  const run = useOneAtATime();
  const signInWithoutAccount = useSignInWithoutAccount();
  const name = useField(useNameRules().givenName, { isEager: true });

  // A late answer must not overwrite typing. If the user has entered 'Ra' when 'Rahim' arrives,
  // `typed` is no longer undefined and 'Ra' stays. As an effect event this sees the latest field,
  // not the one from when the request began.
  const fill = useEffectEvent((known: string) => {
    if (known && name.typed === undefined) name.field.onChangeText(known);
  });
  // The known name is only a convenience, so a failed lookup is dropped and the field is left to
  // the user.
  const load = useEffectEvent((number: string) =>
    run(async () => fill((await getUserGivenName(number)).data.data)).catch(() => {}),
  );
  useEffect(() => {
    if (msisdn) void load(msisdn);
  }, [msisdn]);

  async function finish(registration: { uuid: string; givenName: string }) {
    // A false result ends here: no click is reported and the success page stays closed.
    if (!(await signInWithoutAccount(registration))) return;
    void linkClick('Skip');
    void greetAs(registration.givenName);
    open('registrationSuccess', { skipBtn: true });
  }

  function submit() {
    // The name is checked first, so its error can show; the sign-in also needs the `uuid` from the
    // route.
    if (name.check() && uuid) void run(() => finish({ uuid, givenName: name.value }));
  }

  // Arrow and cross share one target. With these params the number step gets no close handler, and
  // its back arrow replaces it with the policy check.
  const toNumber = () => open('registrationEnterMobileNumber', { closeBtn: false, backArrowBtn: true });
  return (
    <StepPage
      header={translate('registration', 'Non_P_account_registration_title')}
      onBack={toNumber}
      onClose={toNumber}
      title={translate('registration', 'Non_enter_usename_title')}
      foot={<Button text={translate('registration', 'continue_button')} onPress={submit} />}
    >
      <Input
        {...name.field}
        label="Given Name"
        autoCapitalize="sentences"
        autoComplete="given-name"
        onSubmitEditing={submit}
      />
    </StepPage>
  );
}
