import { createContext, type ReactNode, useContext } from 'react';
import { useUserState } from './hooks/useUserState';

const Context = createContext({
  exitNav: 'Home',
  setExitNav: (_route: string) => {},
  setAssessData: (_params: object) => {},
  AssessData: {} as object,
});

/** The route that the lead forms return to, and its parameters. */
export const useLeadGen = () => useContext(Context);

export function LeadGenProvider({ children }: { children: ReactNode }) {
  const [exitNav, setExitNav] = useUserState('Home');
  const [AssessData, setAssessData] = useUserState<object>({});
  return <Context value={{ exitNav, setExitNav, setAssessData, AssessData }}>{children}</Context>;
}
