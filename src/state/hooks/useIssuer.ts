import { useEffect, useState } from 'react';
import { secureStore } from '@/platform/secureStore';

/** "PING" for a full account, "VITALIS" for a user who gave only a number and a name. Unknown until storage is read. */
export function useIssuer() {
  const [issuer, setIssuer] = useState<string>();
  useEffect(() => {
    secureStore.get('@Issuer').then(
      (stored) => setIssuer(stored?.toUpperCase()),
      () => {}, // on a storage error the issuer stays unknown
    );
  }, []);
  return issuer;
}
