import { useEffect, useState } from 'react';
import { secureStore } from '@/platform/secureStore';

/** "PING" signed in someone with a full account, "VITALIS" someone who gave a number and a name. Unknown until it is read. */
export function useIssuer() {
  const [issuer, setIssuer] = useState<string>();
  useEffect(() => {
    secureStore.get('@Issuer').then(
      (stored) => setIssuer(stored?.toUpperCase()),
      () => {}, // an unreadable one stays unknown
    );
  }, []);
  return issuer;
}
