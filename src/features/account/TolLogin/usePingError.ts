import { useEffect, useEffectEvent } from 'react';
import { useIsInFront } from '@/state/hooks/useIsInFront';
import { type PingError, parsed } from './flow/pingFlow';
import { useLogin } from './LoginProvider';

/** Hears each refusal of the identity provider once, while the page is the one on view. */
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
