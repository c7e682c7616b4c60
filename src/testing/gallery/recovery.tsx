import ForgotPassword from '@/features/account/TolLogin/ForgotPassword';
import { goBack } from '@/state/navigation';

/** The older way to a new password, which no page of the app opens. Policy 10000003 is known to the sandbox. */
export default function Recovery() {
  return (
    <ForgotPassword
      isVisible
      onPressClose={goBack}
      onPressBackdrop={goBack}
      onPressBack={goBack}
      onChildClose={goBack}
    />
  );
}
