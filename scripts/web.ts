import { spawn } from 'node:child_process';
import type { AddressInfo } from 'node:net';
import { accounts } from '../sandbox/accounts';
import { startSandbox } from '../sandbox/server';

async function main() {
  const server = await startSandbox(Number(process.env.PORT ?? 4400)).catch(() => startSandbox(0));
  const sandbox = `http://localhost:${(server.address() as AddressInfo).port}`;
  console.log(`Sandbox at ${sandbox}. Accounts (the one-time code is 123456):`);
  for (const { login, password, who } of accounts)
    console.log(`  ${login.padEnd(28)} ${(password ?? 'any').padEnd(12)} ${who}`);
  const env = { ...process.env, EXPO_PUBLIC_SANDBOX: sandbox };
  const app = spawn('npx', ['expo', 'start', '--web'], { stdio: 'inherit', env });
  app.on('exit', (code) => process.exit(code ?? 0));
}
main();
