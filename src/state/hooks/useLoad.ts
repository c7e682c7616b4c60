import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSetLoading } from '../LoaderProvider';

const withoutLoader = (_on: boolean) => {};

/** Undefined after a failure. Declared outside the hook, because the React Compiler skips hooks with a `try`. */
async function attempt<Data>(ask: () => Promise<Data>) {
  try {
    return { data: await ask() };
  } catch {
    return undefined;
  }
}

/** `useQuietLoad` under the global loader. */
export const useLoad = <Data>(key: string | number | undefined, ask: () => Promise<Data>) =>
  useQuietLoad(key, ask, useSetLoading());

/**
 * Sends the request on mount and whenever `key` changes; without a key it waits.
 * A failure keeps the current data. A late response to an older request is ignored.
 */
export function useQuietLoad<Data>(key: unknown, ask: () => Promise<Data>, setLoading = withoutLoader) {
  const [data, setData] = useState<Data>();
  const [hasFailed, setHasFailed] = useState(false);
  const latest = useRef(0);

  async function reload() {
    const turn = ++latest.current;
    setLoading(true);
    const outcome = await attempt(ask);
    if (turn !== latest.current) return;
    if (outcome) setData(outcome.data);
    setHasFailed(!outcome);
    setLoading(false);
  }

  const load = useEffectEvent(reload);
  useEffect(() => {
    if (key !== undefined) void load();
  }, [key]);
  return { data, hasFailed, reload };
}
