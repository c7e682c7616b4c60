import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useLeadGen } from '../../../state/LeadGenProvider';

/**
 * A result is where the lead forms that it leads to come back. They open it by its name alone; it then draws what it
 * drew before.
 */
export function useResultParams<Params extends object>(route: string, params: Params | undefined): Partial<Params> {
  const { AssessData, setAssessData, setExitNav } = useLeadGen();
  useFocusEffect(() => setExitNav(route));
  const keep = useEffectEvent(() => params && setAssessData(params));
  useEffect(() => void keep(), []);
  return params ?? AssessData;
}
