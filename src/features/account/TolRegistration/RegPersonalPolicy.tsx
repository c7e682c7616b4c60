/*
 * Registers with a personal policy: `PolicyStep` takes the policy and hands over the new
 * registration, then this page has the code sent and opens the code page. A failed sending is
 * written to the audit with its status and body, and the user is asked to try later.
 */
import { tryLater } from '@/features/account/TolLogin/tryLater';
import { responseOf } from '@/services/failure';
import { sendOtp } from '@/services/requests/otp';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useIsStillInFront } from '@/state/hooks/useIsStillInFront';
import { reportAudit } from '@/state/hooks/useUserAduitActivities';
import { open } from '@/state/navigation';
import { useRegistration } from '@/state/RegistrationProvider';
import { PolicyStep } from './components/PolicyStep';
import { leaveFor } from './introduction';

/**
 * Shared by the audit entry, the step and the click report, so that all three name the same page.
 */
const PAGE = 'tolmar:registration ip:enter policy number';

/** Status and body only: the rest of a failure holds the token. */
const reportFailure = (failure: unknown) => {
  // A failure without a response has neither, and is still reported with both undefined.
  const { status, data } = responseOf(failure) ?? {};
  reportAudit({
    status: 'Personal Policy Registration Failed',
    errorSteps: PAGE,
    errorRemarks: { status, data },
    comments: '',
  });
};

/** The code goes to the number that the insurer knows for the policy. */
export default function RegPersonalPolicy() {
  const { linkClick } = useAnalytics();
  const { setData } = useRegistration();
  const isInFront = useIsStillInFront();

  async function sendCode({ uuid, phoneNumber }: { uuid: string; phoneNumber: string }) {
    // `reportFailure` returns nothing, so a caught failure leaves `answer` undefined and meets the
    // same status test as a refused sending. The audit entry is written even if the user has left
    // the page.
    const answer = await sendOtp({ uuid, type: 'REGISTRATION', isResend: false }).catch(reportFailure);
    if (!isInFront()) return;
    if (answer?.status !== 200) return tryLater();
    void linkClick('Submit', `${PAGE}:submit`);
    reportAudit({ status: 'registrationWithPolicy success' });
    // The names of an abandoned corporate registration are not this holder's.
    setData({ uuid, firstname: undefined, lastname: undefined });
    // No `isRegJourney` is passed, so closing the code page asks for confirmation first.
    open('registrationOTP', {
      mobileNumber: phoneNumber,
      module: { from: 'Registration', title: 'Account Registration', uuid },
      newPolicyJouney: true,
    });
  }

  return (
    <PolicyStep
      page={PAGE}
      onBack={() => open('registrationPolicyCheck')}
      onQuit={() => void leaveFor('registrationPolicyCheck')}
      onRegistered={sendCode}
    />
  );
}
