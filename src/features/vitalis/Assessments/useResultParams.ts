import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useLeadGen } from '@/state/LeadGenProvider';

/**
 * Remembers a result screen's parameters: lead forms navigate back to it by route name alone, and it must show the same
 * result.
 */
export function useResultParams<Params extends object>(route: string, params: Params | undefined): Partial<Params> {
  const { AssessData, setAssessData, setExitNav } = useLeadGen();
  const isFocused = useIsFocused();
  const remember = useEffectEvent(() => {
    setExitNav(route);
    if (params) setAssessData(params);
  });
  // Runs on every focus, as another result may have been opened meanwhile. Not on every render: the render after a
  // logout would leak this result to the next user.
  useEffect(() => {
    if (isFocused) remember();
  }, [isFocused, params]);
  return params ?? AssessData;
}
