import { QueryClient } from '@tanstack/react-query';
import { onUserChange } from '@/base/userChange';

/**
 * What was read from the server and may be shown again. Hooks take it as their second argument, `useQuery({…}, serverCache)`:
 * a provider around the app would load the query library before the first screen.
 * Code that start-up loads imports this file with `await import()`.
 */
export const serverCache = new QueryClient({
  defaultOptions: {
    // React Native reports neither focus nor reconnection to the library; the browser should behave the same.
    queries: { refetchOnWindowFocus: false, refetchOnReconnect: false, networkMode: 'always' },
    mutations: { networkMode: 'always' },
  },
});

onUserChange(() => serverCache.clear());
