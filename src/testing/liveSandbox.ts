import type { AddressInfo } from 'node:net';
import type { LoggedRequest, ResponseStub } from '../../sandbox/control';
import { startSandbox } from '../../sandbox/server';

/** Starts a sandbox for this test. The code under test reads its URL on load, so `await import()` it afterwards. */
export async function liveSandbox() {
  const server = await startSandbox(0);
  const at = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  process.env.EXPO_PUBLIC_SANDBOX = at;
  return {
    at,
    sent: async (): Promise<LoggedRequest[]> => (await fetch(`${at}/sandbox/requests`)).json(),
    stubResponse: (stub: ResponseStub) =>
      fetch(`${at}/sandbox/answers`, { method: 'POST', body: JSON.stringify(stub) }),
    /** Delivers the held responses: all, or those whose path fits the pattern. */
    release: (path?: string) => fetch(`${at}/sandbox/release`, { method: 'POST', body: JSON.stringify({ path }) }),
    reset: () => fetch(`${at}/sandbox/reset`, { method: 'POST' }),
    close() {
      server.closeAllConnections();
      server.close();
    },
  };
}
