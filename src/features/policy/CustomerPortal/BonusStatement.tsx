import type { StaticScreenProps } from '@react-navigation/native';
import { goBack } from '@/state/navigation';
import { StatementPage } from './components/StatementPage';

type Params = {
  /** The statement, which the policy's page has fetched. */
  data?: string | null;
  /** The policy's number. */
  id?: string;
};

export default function BonusStatement({ route }: StaticScreenProps<Params | undefined>) {
  const { data, id } = route.params ?? {};
  return <StatementPage kind="bonus" policyNumber={id} document={data} onPressBack={goBack} />;
}
