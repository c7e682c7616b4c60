import type { StaticScreenProps } from '@react-navigation/native';
import RegOTPScreen from '@/features/account/TolRegistration/RegOTPScreen';
import { useAuth } from '@/state/AuthProvider';
import { receiptCode } from './receiptCode';

type Props = StaticScreenProps<{ policyNumber?: string } | undefined>;

/** The OTP screen that confirms receipt of a printed policy, for direct navigation to this route. */
export default function ConfirmDocumentOtp({ route }: Props) {
  const uuid = useAuth().profile?.uuid;
  const policyNumber = route.params?.policyNumber;
  // Without a policy there is nothing to confirm, and nothing is sent.
  return <RegOTPScreen route={{ params: receiptCode(policyNumber && uuid, policyNumber) }} />;
}
