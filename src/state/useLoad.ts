import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useLoader } from './LoaderProvider';

/** `useAnswer` under the global loader. */
export const useLoad = <Data>(key: string | number | undefined, ask: () => Promise<Data>) =>
  useAnswer(key, ask, useLoader().setLoading);

/**
 * Asks the server when a page opens, and again whenever `key` changes; without a key it waits.
 * A failure leaves the data at hand. A late answer to an older question is dropped.
 */
export function useAnswer<Data>(key: unknown, ask: () => Promise<Data>, setLoading = (_on: boolean) => {}) {
  const [data, setData] = useState<Data>();
  const [hasFailed, setHasFailed] = useState(false);
  const latest = useRef(0);

  async function reload() {
    const turn = ++latest.current;
    const isLatest = () => turn === latest.current;
    setLoading(true);
    try {
      const answer = await ask();
      if (!isLatest()) return;
      setData(answer);
      setHasFailed(false);
    } catch {
      if (isLatest()) setHasFailed(true);
    } finally {
      if (isLatest()) setLoading(false);
    }
  }

  const load = useEffectEvent(reload);
  useEffect(() => {
    if (key !== undefined) void load();
  }, [key]);
  return { data, hasFailed, reload };
}
