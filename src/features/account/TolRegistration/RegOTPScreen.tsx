/*
 * Shows the code entry page for several flows and leaves their differences to a mode chosen from
 * the route params. The mode verifies and resends the code, and names the text and the target of
 * the lock notice. The page owns the visible state, an error line, a lock title and a quit sheet,
 * and lends the mode the setters for the first two. Failures that the mode does not handle end in
 * the general message.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { CodePage } from '@/features/account/TolLogin/CodePage';
import { EXIT_EVENT } from '@/features/account/TolLogin/events';
import { tryLater } from '@/features/account/TolLogin/tryLater';
import { responseOf } from '@/services/failure';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useIsStillInFront } from '@/state/hooks/useIsStillInFront';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open } from '@/state/navigation';
import { useRegistration } from '@/state/RegistrationProvider';
import { NoticeSheet } from '@/ui/sheets/NoticeSheet';
import { QuitSheet } from '@/ui/sheets/QuitSheet';
import { modeOf, type OtpScreenParams } from './codeModes';

type Props = StaticScreenProps<OtpScreenParams | undefined>;

/** Takes the code of a registration, of a login without a password, of a new policy or of a delivered document. */
export default function RegOTPScreen({ route }: Props) {
  // Without params the page still renders, but `uuid` is undefined and neither `verify` nor
  // `resend` sends anything.
  const params = route.params ?? {};
  const { from, title, uuid } = params.module ?? {};
  const mode = modeOf(params);
  const { translate } = useLocalization();
  const { linkClick, errorLinkClick } = useAnalytics();
  const { regData, getData, setData, keepingRecord } = useRegistration();
  const isInFront = useIsStillInFront();
  const run = useOneAtATime();
  // A ref, so the count outlasts renders without causing one. The page only creates it and passes
  // it to the mode.
  const wrongCodes = useRef(0);
  const [error, showError] = useState<string>();
  // Title and switch in one: the lock notice is visible as long as there is a title.
  const [lockTitle, lock] = useState<string>();
  const [isQuitting, setIsQuitting] = useState(false);
  const isReceipt = from === 'PolicyTracker';

  function verify(otp: string) {
    if (!uuid) return;
    // All that a mode may use of this page. It includes `isInFront`, so that a mode can tell after
    // a request whether the user is still here.
    const host = {
      getData,
      setData,
      keepingRecord,
      isInFront,
      translate,
      showError,
      lock,
      wrongCodes,
      reportSubmit: () => void linkClick('Submit'),
    };
    void run(() => mode.verify(otp, params, host).catch(() => isInFront() && tryLater()));
  }

  // Tells the code page whether a new code went out. The result stays false unless the answer has
  // status 200, so a failure, another status or a missing `uuid` all count as not sent.
  async function resend() {
    let isSent = false;
    if (!uuid) return isSent;
    await run(async () => {
      try {
        isSent = (await mode.resend(params)).status === 200;
        // The old error belongs to the previous code and goes once a new one is on its way.
        if (isSent) showError(undefined);
      } catch (failure) {
        if (!isInFront()) return;
        // A failure that carries a server response is treated as the resend limit and locks the
        // page; one without a response, such as a lost connection, only asks to try later.
        if (responseOf(failure)) lock(translate('registration', 'reached_maximum_limit_2'));
        else tryLater();
      }
    });
    return isSent;
  }

  // The first match wins: a receipt keeps its own header whatever holder type is stored from a
  // registration.
  function headerTitle() {
    if (isReceipt) return 'Confirm Document Receipt';
    if (regData.policyHolderType === 'NON_POLICY') return '';
    if (title === 'Account Registration') return translate('registration', 'account_registration_title');
    return title === 'Login' ? translate('registration', 'login_title') : '';
  }

  function quitTitle() {
    if (isReceipt) return 'Are you sure you want to quit?';
    return from === 'AddPolicy' ? translate('dashboard', 'add_policy_quit_modal_title') : undefined;
  }

  // Followed by the last four digits of the number: 8801234567890 is shown as 7890. A missing
  // number adds no digits.
  const target = translate('registration', isReceipt ? 'reg_doc_otp_subtitle' : 'reg_otp_subtitle');
  return (
    <>
      <CodePage
        journey="registration"
        header={headerTitle()}
        onBack={goBack}
        onClose={() => (params.isRegJourney === false ? open('registrationPolicyCheck') : setIsQuitting(true))}
        subtitle={`${target} ${params.mobileNumber?.slice(-4) ?? ''}`}
        button={translate('registration', 'submit_button')}
        error={error}
        waitSeconds={[180, 180]}
        onCode={verify}
        onResend={resend}
      />
      <QuitSheet
        journey="registration"
        title={quitTitle()}
        isVisible={isQuitting}
        onProceed={() => (from === 'AddPolicy' ? open('dashboard') : goBack())}
        onClose={() => setIsQuitting(false)}
      />
      <NoticeSheet
        isVisible={!!lockTitle}
        title={lockTitle}
        text={translate('registration', mode.again)}
        button={translate('registration', 'log_in')}
        onPress={() => {
          void errorLinkClick('Proceed', '', 'other', EXIT_EVENT);
          // Unlocked before leaving, so the notice is not still open if the user returns to this
          // page.
          lock(undefined);
          open(mode.start);
        }}
        onClose={() => lock(undefined)}
      />
    </>
  );
}
