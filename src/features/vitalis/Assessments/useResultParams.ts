import { useFocusEffect } from '@react-navigation/native';
import { useLeadGen } from '../../../state/LeadGenProvider';

/**
 * A result is where the lead forms that it leads to come back. They open it by its name alone; it then draws what it
 * drew before.
 */
export function useResultParams<Params extends object>(route: string, params: Params | undefined): Partial<Params> {
  const { AssessData, setAssessData, setExitNav } = useLeadGen();
  // Whenever it is in front: another result may have been there meanwhile.
  useFocusEffect(() => {
    setExitNav(route);
    if (params) setAssessData(params);
  });
  return params ?? AssessData;
}
