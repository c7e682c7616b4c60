import { type ReactNode, Suspense, useState } from 'react';

/** Loads a sheet when it is first needed, and keeps it then, so that it can slide out. */
export function OnDemand({ isNeeded, children }: { isNeeded: boolean; children: ReactNode }) {
  const [isLoaded, setLoaded] = useState(isNeeded);
  if (isNeeded && !isLoaded) setLoaded(true);
  return isLoaded && <Suspense fallback={null}>{children}</Suspense>;
}
