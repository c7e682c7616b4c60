import type { AddressInfo } from 'node:net';
import { startSandbox } from '../../sandbox/server';

export type Sent = {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  status: number;
};
type Answer = { method: string; path: string; status: number; body: unknown; times?: number; delayMs?: number };

/** A sandbox of the test's own. The code under test reads its address when it is loaded: `await import()` it afterwards. */
export async function liveSandbox() {
  const server = await startSandbox(0);
  const at = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  process.env.EXPO_PUBLIC_SANDBOX = at;
  return {
    at,
    sent: async (): Promise<Sent[]> => (await fetch(`${at}/sandbox/requests`)).json(),
    answer: (answer: Answer) => fetch(`${at}/sandbox/answers`, { method: 'POST', body: JSON.stringify(answer) }),
    reset: () => fetch(`${at}/sandbox/reset`, { method: 'POST' }),
    close() {
      server.closeAllConnections();
      server.close();
    },
  };
}
