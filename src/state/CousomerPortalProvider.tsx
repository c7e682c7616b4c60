import { createContext, type ReactNode, useContext } from 'react';
import { useUserState } from './hooks/useUserState';

const Context = createContext({ paramsPolicyData: '', setPar: (_policyNumber: string) => {} });

/** The number of the policy that the policy screens work on. */
export const useCousomerPortal = () => useContext(Context);

export function CousomerPortalProvider({ children }: { children: ReactNode }) {
  const [paramsPolicyData, setPar] = useUserState('');
  return <Context value={{ paramsPolicyData, setPar }}>{children}</Context>;
}
