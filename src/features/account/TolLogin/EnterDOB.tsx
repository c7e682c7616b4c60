/*
 * Shows the details login for a personal policy, with the user name from the route as policy
 * number. Closing only opens a sheet that asks for confirmation; proceeding there goes back. The
 * two failures are reported differently: an unknown user to analytics, a code that was not sent to
 * the audit log.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { reportAudit } from '@/state/hooks/useUserAduitActivities';
import { goBack } from '@/state/navigation';
import { QuitSheet } from '@/ui/sheets/QuitSheet';
import { DetailsLogin } from './components/DetailsLogin';
import { REFUSAL_EVENT } from './events';

/**
 * Copy single fields here and never pass the answer whole. Without an answer, errorRemarks stays
 * undefined.
 */
const reportCode = (answer: { status: number; data?: unknown } | undefined) =>
  reportAudit({
    status: 'Personal Policy Login ',
    errorSteps: 'DOB Screen',
    errorRemarks: answer && { status: answer.status, data: answer.data }, // the rest of the response holds the token
    comments: 'It might be Ping happen when user have ping id , but not using that.',
  });

type Props = StaticScreenProps<{ userName?: string } | undefined>;

export default function EnterDOB({ route }: Props) {
  const { errorLinkClick } = useAnalytics();
  const [isQuitting, setIsQuitting] = useState(false);
  return (
    <>
      <DetailsLogin
        isCorporate={false}
        policyNumber={route.params?.userName}
        onClose={() => setIsQuitting(true)}
        onUnknown={(answer) => void errorLinkClick('login', '', 'other', REFUSAL_EVENT, answer?.data?.message)}
        onCodeNotSent={reportCode}
      />
      <QuitSheet isVisible={isQuitting} onProceed={goBack} onClose={() => setIsQuitting(false)} />
    </>
  );
}
