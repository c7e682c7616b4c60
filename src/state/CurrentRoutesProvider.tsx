import { createContext, type ReactNode, useContext, useState } from 'react';

const Context = createContext({
  currentRoutes: '',
  previousRoutes: '',
  setCurrentRoutes: (_name: string) => {},
  setPreviousRoutes: (_name: string) => {},
});

/** The focused route and the one before it; both empty until the first change of route. */
export const useCurrentRoutes = () => useContext(Context);

export function CurrentRoutesProvider({ children }: { children: ReactNode }) {
  const [currentRoutes, setCurrentRoutes] = useState('');
  const [previousRoutes, setPreviousRoutes] = useState('');
  return <Context value={{ currentRoutes, previousRoutes, setCurrentRoutes, setPreviousRoutes }}>{children}</Context>;
}
