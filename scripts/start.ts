// Starts the sandbox and the app beside it, both with reload on save: `npm run web`, `npm run android`, `npm run ios`.
import { spawn } from 'node:child_process';
import { type AddressInfo, createServer } from 'node:net';
import { networkInterfaces } from 'node:os';

const commands = {
  web: ['start', '--web'],
  android: ['run:android'],
  ios: ['run:ios'],
};

/** The port if it is free, else any other. */
const freePort = (wanted: number) =>
  new Promise<number>((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(freePort(0)));
    server.listen(wanted, () => {
      const { port } = server.address() as AddressInfo;
      server.close(() => resolve(port));
    });
  });

/** Phones and emulators reach this machine by its address in the local network. */
const networkAddress = () =>
  Object.values(networkInterfaces())
    .flat()
    .find((address) => address?.family === 'IPv4' && !address.internal)?.address ?? 'localhost';

async function main() {
  const [, , platform = 'web', ...options] = process.argv;
  const port = await freePort(Number(process.env.PORT ?? 4400));
  const host = platform === 'web' ? 'localhost' : networkAddress();
  // Without a screen to open a browser on, Expo would give up.
  const { DISPLAY, WAYLAND_DISPLAY, WSL_DISTRO_NAME, BROWSER } = process.env;
  const hasScreen = process.platform !== 'linux' || DISPLAY || WAYLAND_DISPLAY || WSL_DISTRO_NAME;
  const env = {
    ...process.env,
    BROWSER: hasScreen ? BROWSER : 'none',
    EXPO_NO_QR_CODE: '1', // it would push the accounts out of sight
    PORT: `${port}`,
    EXPO_PUBLIC_SANDBOX: `http://${host}:${port}`,
  };

  const sandbox = spawn('tsx', ['watch', '--clear-screen=false', 'sandbox/main.ts'], {
    stdio: ['ignore', 'inherit', 'inherit'],
    env,
  });
  const app = spawn('expo', [...commands[platform as keyof typeof commands], ...options], { stdio: 'inherit', env });
  app.on('exit', (code) => process.exit(code ?? 0));
  process.on('exit', () => {
    sandbox.kill();
    app.kill();
  });
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit());
}
main();
