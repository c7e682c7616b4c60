import { createContext, type ReactNode, useContext } from 'react';
import { useUserState } from './hooks/useUserState';

const Context = createContext({
  exitNav: 'Home',
  setExitNav: (_route: string) => {},
  setAssessData: (_params: object) => {},
  AssessData: {} as object,
});

/** Where the lead forms return to, and the parameters that draw that page again. */
export const useLeadGen = () => useContext(Context);

export function LeadGenProvider({ children }: { children: ReactNode }) {
  const [exitNav, setExitNav] = useUserState('Home');
  const [AssessData, setAssessData] = useUserState<object>({});
  return <Context value={{ exitNav, setExitNav, setAssessData, AssessData }}>{children}</Context>;
}
