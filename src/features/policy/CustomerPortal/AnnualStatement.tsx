import type { StaticScreenProps } from '@react-navigation/native';
import { goBack, openByName } from '@/state/navigation';
import { StatementPage } from './components/StatementPage';

type Params = {
  /** From the policy's page: the statement, and the policy's number. */
  data?: string | null;
  id?: string;
  /** From a notification: the policy's number, and the page to go back to. */
  policyNumber?: string;
  PrevRout?: string;
};

export default function AnnualStatement({ route }: StaticScreenProps<Params | undefined>) {
  const { data, id, policyNumber = id, PrevRout } = route.params ?? {};
  return (
    <StatementPage
      kind="annual"
      policyNumber={policyNumber}
      document={data}
      onPressBack={() => (PrevRout ? openByName(PrevRout) : goBack())}
    />
  );
}
