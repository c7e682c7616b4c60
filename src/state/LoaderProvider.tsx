import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { useIsStillOpen } from './hooks/useIsStillOpen';

const IsLoading = createContext(false);
/** Changes who has switched the loader on; undefined switches it off. */
const SetHolder = createContext((_change: (holder?: object) => object | undefined) => {});

/** One flag, not a counter: the last call wins. It renders its caller at every change; most want `useSetLoading`. */
export const useLoader = () => ({ isLoading: useContext(IsLoading), setLoading: useSetLoading() });

/** Switches the global loader for as long as the caller is mounted: a page that is left takes its loader along. */
export function useSetLoading() {
  const setHolder = useContext(SetHolder);
  const isStillOpen = useIsStillOpen();
  const [caller] = useState({});
  const [setLoading] = useState(() => (on: boolean) => {
    if (isStillOpen()) setHolder(() => (on ? caller : undefined));
  });
  useEffect(() => () => setHolder((holder) => (holder === caller ? undefined : holder)), [setHolder, caller]);
  return setLoading;
}

export function LoaderProvider({ children }: { children: ReactNode }) {
  const [holder, setHolder] = useState<object>();
  return (
    <SetHolder value={setHolder}>
      <IsLoading value={holder !== undefined}>{children}</IsLoading>
    </SetHolder>
  );
}
