import { useAnalytics } from '@/state/AnalyticsProvider';
import { goBack, open } from '@/state/navigation';
import { PolicyStep } from './components/PolicyStep';

/** The company's policy has no number to send a code to: the member gives one next. */
export default function EnterCompanyPolicy() {
  const { linkClick } = useAnalytics();
  return (
    <PolicyStep
      isCorporate
      page="tolmar:registration corp:enter policy number"
      onBack={goBack}
      onQuit={() => open('loginScreen')}
      onRegistered={({ uuid }) => {
        void linkClick('Continue');
        open('registrationEnterMobileNumber', { uuid });
      }}
    />
  );
}
