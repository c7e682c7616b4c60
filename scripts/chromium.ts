// Makes sure that the journeys find a browser.
import { execFileSync } from 'node:child_process';
import { chromium } from 'playwright-core';
import { chromiumPath } from '../e2e/support/browser';

const run = (command: string, ...options: string[]) => execFileSync(command, options, { stdio: 'ignore' });

/** Debian's packages bring the libraries that a browser needs. */
function installPackage(name: string) {
  const asRoot = process.getuid?.() === 0 ? [] : ['sudo', '-n'];
  const [command = '', ...options] = [...asRoot, 'env', 'DEBIAN_FRONTEND=noninteractive', 'apt-get'];
  run(command, ...options, 'update');
  run(command, ...options, 'install', '-y', '--no-install-recommends', name);
}

/** Each way is tried in turn. */
const ways = [
  () => installPackage('chromium-headless-shell'),
  () => installPackage('chromium'),
  () => run('npx', 'playwright-core', 'install', 'chromium-headless-shell'),
];

async function starts() {
  const browser = await chromium.launch({ executablePath: chromiumPath() }).catch(() => undefined);
  await browser?.close();
  return browser !== undefined;
}

async function main() {
  for (const install of ways) {
    if (await starts()) return;
    try {
      install();
    } catch {
      // the next way may work
    }
  }
  if (await starts()) return;
  console.log('The journeys need Chromium: install it, or name one in CHROMIUM_PATH.');
  process.exitCode = 1;
}
main();
