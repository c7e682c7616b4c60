import { useState } from 'react';
import { useCurrentRoutes } from '../CurrentRoutesProvider';

/** The route that was focused before `route` opened, even after the user navigates further and comes back. */
export function useOpener(route: string) {
  const { currentRoutes, previousRoutes } = useCurrentRoutes();
  const [opener, setOpener] = useState<string>();
  // The provider learns of a route change just after the screen renders.
  if (opener === undefined && currentRoutes === route) setOpener(previousRoutes);
  return opener ?? '';
}
