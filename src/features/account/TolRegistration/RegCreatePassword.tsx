/*
 * Takes a new password for the address in the registration data and creates the account with it. A
 * submit checks the form and the address, clears the form and waits for the outcome of
 * `createAccount`. Success ends the introduction and opens the success page; a refusal listed in
 * `SHEETS` opens a notice while the page is in front; the rest goes to `notSaved`. Closing the
 * page asks for confirmation first, unless `clsBtn` is false.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { fontFamily } from '@/base/theme/theme';
import { EXIT_EVENT } from '@/features/account/TolLogin/events';
import { NewPasswordFields } from '@/features/account/TolLogin/NewPasswordFields';
import { useNewPassword } from '@/features/account/TolLogin/useNewPassword';
import { usePasswordRules } from '@/features/account/TolLogin/usePasswordRules';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useIsStillInFront } from '@/state/hooks/useIsStillInFront';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open, openByName } from '@/state/navigation';
import { useRegistration } from '@/state/RegistrationProvider';
import { Button } from '@/ui/buttons/Button';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';
import { StepPage, stepText } from '@/ui/pages/StepPage';
import { NoticeSheet } from '@/ui/sheets/NoticeSheet';
import { QuitSheet } from '@/ui/sheets/QuitSheet';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';
import { endIntroduction, leaveFor } from './introduction';
import { useCreateAccount } from './useCreateAccount';

type Props = StaticScreenProps<
  | {
      /** False for a signed-in member: closing leads to `prevRoute`. */
      clsBtn?: boolean;
      prevRoute?: string;
      /**
       * Not read by this step; it goes back with `route.params` when the address is missing.
       */
      newPolicyJouney?: boolean;
    }
  | undefined
>;

/** The last step to a full account. */
export default function RegCreatePassword({ route }: Props) {
  // Only an explicit false skips the quit sheet: without params `clsBtn` is undefined and closing
  // asks first. Without a `prevRoute`, the way out is 'dashboard'.
  const { clsBtn, prevRoute } = route.params ?? {};
  const { translate } = useLocalization();
  const { linkClick, errorLinkClick } = useAnalytics();
  const { email } = useRegistration().regData;
  const run = useOneAtATime();
  const isInFront = useIsStillInFront();
  const notSaved = useNotSaved();
  const createAccount = useCreateAccount();
  const form = useNewPassword(usePasswordRules(email));
  // A key of `SHEETS`, or undefined while no notice is shown.
  const [refusal, setRefusal] = useState<string>();
  const [isQuitting, setIsQuitting] = useState(false);

  const reportError = (name: string, text: string) => void errorLinkClick(name, '', '', EXIT_EVENT, text);

  // Keyed by the refusal code of `createAccount`. `isAboutEmail` marks the refusals that another
  // password cannot settle, so closing their notice goes back a page.
  const SHEETS: Record<string, { title: string; text: string; isAboutEmail: boolean }> = {
    RGR005: {
      title: translate('registration', 'password_info_title'),
      text: translate('registration', 'password_info_subtitle'),
      isAboutEmail: false,
    },
    RGR001: {
      title: 'Email address already exists.',
      text: 'Please try with another valid email address.',
      isAboutEmail: true,
    },
    PNG003: {
      title: translate('registration', 'email_used_title'),
      text: translate('registration', 'email_used_subtitle'),
      isAboutEmail: true,
    },
  };

  function submit() {
    if (!form.check()) return;
    // The email step gets the same params, so it can hand `clsBtn` and `prevRoute` back when it
    // opens this page again.
    if (!email) return open('registrationEnterEmail', route.params); // opened by a link
    // Clearing waits until both early returns are passed, so this handler does not empty the
    // fields when the check fails or the address is missing.
    form.clear();
    void run(async () => {
      // RGR001 has a sheet, so it is kept in `refusal` if the page is still in front; a code
      // without a sheet falls through to `notSaved`, as does any refusal that arrives after the
      // page was left. `Object.hasOwn` keeps inherited names such as 'toString' from passing as a
      // sheet.
      const outcome = await createAccount(form.password);
      if (outcome.isCreated) {
        void linkClick('Submit');
        await endIntroduction();
        // The logout of an upgrade has closed this page, and every other.
        if (outcome.isUpgrade || isInFront()) open('registrationSuccess', { skipBtn: false });
      } else if (isInFront() && Object.hasOwn(SHEETS, outcome.refusal ?? '')) setRefusal(outcome.refusal);
      else notSaved(outcome.failure);
    });
  }

  // Undefined unless `refusal` names a sheet, and that hides the notice.
  const sheet = SHEETS[refusal ?? ''];
  function closeSheet() {
    setRefusal(undefined);
    // `sheet` belongs to the render that showed the notice, so it can still be read after the
    // reset above.
    if (sheet?.isAboutEmail) goBack();
  }

  return (
    <>
      <StepPage
        header={translate('registration', 'account_registration_title')}
        onBack={goBack}
        onClose={() => (clsBtn === false ? openByName(prevRoute ?? 'dashboard') : setIsQuitting(true))}
        title={translate('registration', 'create_password_title')}
        subtitle={
          email && (
            <Paragraph style={stepText}>
              <FontedText text={translate('registration', 'reset_password_subtitle_1')} style={stepText} />
              <FontedText text={email} style={[stepText, { fontFamily: fontFamily.NotoSans.Bold }]} />
              <FontedText text={translate('registration', 'reset_password_subtitle_2')} style={stepText} />
            </Paragraph>
          )
        }
        foot={<Button text={translate('registration', 'create_password_button')} onPress={submit} />}
      >
        <NewPasswordFields form={form} />
      </StepPage>
      <NoticeSheet
        isVisible={!!sheet}
        title={sheet?.title}
        text={sheet?.text}
        button={translate('registration', 're_create_password_button')}
        onPress={() => {
          // Only the button reports; the notice's own `onClose` goes straight to `closeSheet`.
          reportError('Ok', 'Weak password error');
          closeSheet();
        }}
        onClose={closeSheet}
      />
      <QuitSheet
        journey="registration"
        isVisible={isQuitting}
        onProceed={() => {
          reportError('Proceed', 'Registration API error');
          void leaveFor('registrationPolicyCheck');
        }}
        onClose={() => setIsQuitting(false)}
      />
    </>
  );
}
