import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { useIsStillOpen } from './hooks/useIsStillOpen';

const IsLoading = createContext(false);
/** Changes who has switched the loader on; undefined switches it off. */
const SetHolder = createContext((_change: (holder?: object) => object | undefined) => {});

/** One flag, not a counter: the last call wins. The caller re-renders on every change; most want `useSetLoading`. */
export const useLoader = () => ({ isLoading: useContext(IsLoading), setLoading: useSetLoading() });

/** Controls the global loader while the caller is mounted: unmounting hides a loader that it switched on. */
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
