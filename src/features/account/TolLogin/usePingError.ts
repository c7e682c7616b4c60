import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { useLogin } from './LoginProvider';
import type { PingError } from './pingFlow';

/** Hears each refusal of the identity provider once, while the page is the one on view. */
export function usePingError(handle: (error: PingError) => void) {
  const { isError, errorMessage } = useLogin();
  const navigation = useContext(NavigationContext);
  const hear = useEffectEvent(() => {
    if (navigation?.isFocused() ?? true) handle(JSON.parse(errorMessage));
  });
  useEffect(() => {
    if (isError) hear();
  }, [isError]);
}
