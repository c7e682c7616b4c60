/*
 * Takes the holder's name, stores it in the registration data and opens the email step. A holder
 * of type 'NON_POLICY' sees a single name field and other titles; others see first and last name.
 * The close behaviour set by the opening page is applied here and handed on to the later steps.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { type ComponentRef, useState } from 'react';
import { View } from 'react-native';
import { EXIT_EVENT } from '@/features/account/TolLogin/events';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useFirstFocus } from '@/state/hooks/useFirstFocus';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open } from '@/state/navigation';
import { useRegistration } from '@/state/RegistrationProvider';
import { Button } from '@/ui/buttons/Button';
import { Input } from '@/ui/fields/Input/Input';
import { useField } from '@/ui/fields/useField';
import { StepPage } from '@/ui/pages/StepPage';
import { QuitSheet } from '@/ui/sheets/QuitSheet';
import { useNameRules } from './useNameRules';

/** For pages that offer a full account to a member who has given no more than a name. */
export type CreateAccountParams = {
  /** The profile's id. */
  uuid?: string;
  loggedIn?: boolean;
  /** Where closing a later step leads. */
  prevRoute?: string;
  showRegistration?: boolean;
  /** When false, closing this step goes back without a confirmation. */
  crossBtn?: boolean;
};
type Props = StaticScreenProps<
  (CreateAccountParams & { policyHolderType?: string; msisdn?: string; newPolicyJouney?: boolean }) | undefined
>;

/** Asks for the account holder's name. */
export default function RegEnterUsername({ route }: Props) {
  // Only an explicit false lets the cross go back at once; when `crossBtn` is left out, the quit
  // sheet comes first.
  const { policyHolderType, crossBtn, prevRoute } = route.params ?? {};
  // Decides the header, the title, the number of visible fields and whether a last name is stored.
  const isGivenNameOnly = policyHolderType === 'NON_POLICY';
  const { translate } = useLocalization();
  const { linkClick, errorLinkClick } = useAnalytics();
  const { setData } = useRegistration();
  const [isQuitting, setIsQuitting] = useState(false);
  // The given-name rule also serves the step for users without a policy, so a change to it affects
  // both pages.
  const rules = useNameRules();
  const first = useField(rules.givenName, { isEager: true });
  const last = useField(rules.lastName, { isEager: true });
  const entry = useFirstFocus<ComponentRef<typeof Input>>();

  function submit() {
    // `filter` runs the check of both fields before its result is counted. `some` would stop at
    // the first failure, and the second field would not be checked until the next attempt.
    if ([first, last].filter((field) => !field.check()).length) return;
    // Spreading false adds nothing, so for a given name only the update has no `lastname` key at
    // all, rather than one set to undefined.
    setData({ firstname: first.value, ...(!isGivenNameOnly && { lastname: last.typed }) });
    void linkClick('Continue');
    // The param changes its name here: `crossBtn` is the `clsBtn` of the later steps. With
    // `crossBtn` false and no `prevRoute`, closing goes back on this page but leads to 'dashboard'
    // from the email step.
    open('registrationEnterEmail', { clsBtn: crossBtn, prevRoute });
  }

  // Only the last-name field submits from the keyboard; with a single field the button is the way
  // on.
  return (
    <>
      <StepPage
        header={translate(
          'registration',
          isGivenNameOnly ? 'Non_P_account_registration_title' : 'account_registration_title',
        )}
        onBack={goBack}
        onClose={() => (crossBtn === false ? goBack() : setIsQuitting(true))}
        title={translate('registration', isGivenNameOnly ? 'Non_enter_usename_title' : 'enter_usename_title')}
        foot={<Button text={translate('registration', 'continue_button')} onPress={submit} />}
      >
        <View style={{ gap: 16 }}>
          <Input
            {...first.field}
            ref={entry}
            label={isGivenNameOnly ? 'Surname' : translate('registration', 'first_name_field')}
            autoCapitalize="sentences"
            autoComplete="given-name"
          />
          {!isGivenNameOnly && (
            <Input
              {...last.field}
              label={translate('registration', 'last_name_field')}
              autoCapitalize="sentences"
              autoComplete="family-name"
              onSubmitEditing={submit}
            />
          )}
        </View>
      </StepPage>
      <QuitSheet
        journey="registration"
        isVisible={isQuitting}
        onProceed={() => {
          // Reported on confirmation only; dismissing the sheet just hides it and leaves the typed
          // names alone.
          void errorLinkClick('Proceed', '', '', EXIT_EVENT, 'User exit event');
          open('loginScreen');
        }}
        onClose={() => setIsQuitting(false)}
      />
    </>
  );
}
