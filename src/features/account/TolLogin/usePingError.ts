import { useEffect, useEffectEvent } from 'react';
import { useIsInFront } from '@/state/hooks/useIsInFront';
import { type PingError, parsed } from './flow/pingFlow';
import { useLogin } from './LoginProvider';

/** Calls `handle` once for each identity provider error, while the screen is focused. */
export function usePingError(handle: (error: PingError) => void) {
  const { isError, errorMessage } = useLogin();
  const isInFront = useIsInFront();
  const hear = useEffectEvent(() => {
    if (isInFront()) handle(parsed(errorMessage) ?? {});
  });
  useEffect(() => {
    if (isError) hear();
  }, [isError]);
}
