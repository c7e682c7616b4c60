// Makes sure that the journeys find a browser. It says what it installs, and asks for no rights that it lacks.
import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { chromium } from 'playwright-core';
import { chromiumPath } from '../e2e/support/browser';

const run = (command: string, ...options: string[]) => execFileSync(command, options, { stdio: 'ignore' });

/** Debian's packages bring the libraries that a browser needs. */
function installPackage(name: string) {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) return;
  console.log(`No browser for the journeys: installing the package ${name} with apt-get.`);
  run('apt-get', 'update');
  run('env', 'DEBIAN_FRONTEND=noninteractive', 'apt-get', 'install', '-y', '--no-install-recommends', name);
}

function download() {
  console.log("No browser for the journeys: downloading Playwright's Chromium into this user's cache folder.");
  run('npx', 'playwright-core', 'install', 'chromium-headless-shell');
}

/** Each way is tried in turn. */
const ways = [() => installPackage('chromium-headless-shell'), () => installPackage('chromium'), download];

async function starts() {
  const browser = await chromium.launch({ executablePath: chromiumPath() }).catch(() => undefined);
  await browser?.close();
  return browser !== undefined;
}

async function main() {
  // A browser that was asked for by name is not replaced by another.
  for (const install of process.env.CHROMIUM_PATH ? [] : ways) {
    if (await starts()) return;
    try {
      install();
    } catch {
      // the next way may work
    }
  }
  if (await starts()) return;
  console.error('The journeys need a Chromium that starts: install one, or name it in CHROMIUM_PATH.');
  process.exitCode = 1;
}
main();
