import { useEffect, useEffectEvent } from 'react';
import { useIsStillInFront } from '@/state/hooks/useIsStillInFront';
import { type PingError, parsed } from './flow/pingFlow';
import { useLogin } from './LoginProvider';

/** Calls `handle` once for each identity provider error, while the screen is focused. */
export function usePingError(handle: (error: PingError) => void) {
  const { isError, errorMessage } = useLogin();
  const isInFront = useIsStillInFront();
  const hear = useEffectEvent(() => {
    if (isInFront()) handle(parsed(errorMessage) ?? {});
  });
  useEffect(() => {
    if (isError) hear();
  }, [isError]);
}
