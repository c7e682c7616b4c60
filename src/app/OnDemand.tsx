import { type ReactNode, Suspense, useState } from 'react';

/** Mounts a sheet when it is first needed and keeps it mounted, so that it can slide out. */
export function OnDemand({ isNeeded, children }: { isNeeded: boolean; children: ReactNode }) {
  const [isLoaded, setLoaded] = useState(isNeeded);
  if (isNeeded && !isLoaded) setLoaded(true);
  return isLoaded && <Suspense fallback={null}>{children}</Suspense>;
}
