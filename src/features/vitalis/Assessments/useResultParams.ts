import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useLeadGen } from '@/state/LeadGenProvider';

/**
 * A result is where the lead forms that it leads to come back. They open it by its name alone; it then draws what it
 * drew before.
 */
export function useResultParams<Params extends object>(route: string, params: Params | undefined): Partial<Params> {
  const { AssessData, setAssessData, setExitNav } = useLeadGen();
  const isFocused = useIsFocused();
  const remember = useEffectEvent(() => {
    setExitNav(route);
    if (params) setAssessData(params);
  });
  // Whenever it comes to the front, as another result may have been there meanwhile. Not on every render: the one after a
  // logout would hand this result to the next user.
  useEffect(() => {
    if (isFocused) remember();
  }, [isFocused, params]);
  return params ?? AssessData;
}
