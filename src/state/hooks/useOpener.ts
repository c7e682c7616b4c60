import { useState } from 'react';
import { useCurrentRoutes } from '../CurrentRoutesProvider';

/** The route that was in front before `route` was opened, also after the user has been further on and come back. */
export function useOpener(route: string) {
  const { currentRoutes, previousRoutes } = useCurrentRoutes();
  const [opener, setOpener] = useState<string>();
  // The provider learns of a change of route a moment after the page is drawn.
  if (opener === undefined && currentRoutes === route) setOpener(previousRoutes);
  return opener ?? '';
}
