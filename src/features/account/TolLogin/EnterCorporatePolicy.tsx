/*
 * Shows the details login in its corporate mode, with the user name from the route as policy
 * number. Closing opens the login screen, and a code that was not sent is reported to analytics.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { open } from '@/state/navigation';
import { DetailsLogin } from './components/DetailsLogin';
import { REFUSAL_EVENT } from './events';

type Props = StaticScreenProps<{ userName?: string } | undefined>;

export default function EnterCorporatePolicy({ route }: Props) {
  const { errorLinkClick } = useAnalytics();
  return (
    <DetailsLogin
      isCorporate
      policyNumber={route.params?.userName}
      onClose={() => open('loginScreen')}
      onCodeNotSent={(answer) => void errorLinkClick('Submit', '', 'other', REFUSAL_EVENT, answer?.data?.message)}
    />
  );
}
