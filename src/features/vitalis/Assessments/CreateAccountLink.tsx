import { lacksAccount, openCreateAccount } from '@/features/shared/EntryRules/createAccount';
import { useAuth } from '@/state/AuthProvider';
import { useIssuer } from '@/state/hooks/useIssuer';
import { Link } from '@/ui/buttons/Link';

type Props = {
  /** The result's own route, to which the registration returns. */
  prevRoute: string;
};

/** Under a result, for someone who would lose it with the phone. */
export function CreateAccountLink({ prevRoute }: Props) {
  const { profile } = useAuth();
  const issuer = useIssuer();
  if (!lacksAccount(profile, issuer)) return null;
  return (
    <Link
      type="LINK"
      text="Create Account To Save Results"
      onPress={() => openCreateAccount(profile?.uuid, prevRoute)}
      containerStyle={{ alignSelf: 'center' }}
    />
  );
}
