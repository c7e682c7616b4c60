import { createContext, type ReactNode, useContext, useState } from 'react';

const Context = createContext({ isLoading: false, setLoading: (_on: boolean) => {} });

/** One flag, not a counter: the last call wins. */
export const useLoader = () => useContext(Context);

export function LoaderProvider({ children }: { children: ReactNode }) {
  const [isLoading, setLoading] = useState(false);
  return <Context value={{ isLoading, setLoading }}>{children}</Context>;
}
