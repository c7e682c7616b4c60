import { lacksAccount, openCreateAccount } from '@/features/shared/EntryRules/createAccount';
import { useAuth } from '@/state/AuthProvider';
import { useIssuer } from '@/state/hooks/useIssuer';
import { Link } from '@/ui/buttons/Link';

type Props = {
  /** The result screen's route, which the registration returns to. */
  prevRoute: string;
};

/** Shown under a result to users without an account, who would lose it along with their phone. */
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
