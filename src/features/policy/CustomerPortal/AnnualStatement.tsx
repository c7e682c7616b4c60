import type { StaticScreenProps } from '@react-navigation/native';
import { goBack, openByName } from '@/state/navigation';
import { StatementPage } from './components/StatementPage';

type Params = {
  /** Passed by the policy screen: the statement and the policy number. */
  data?: string | null;
  id?: string;
  /** Passed by a notification: the policy number and the screen to go back to. */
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
