// Every check side by side; with --phones the phones' bundles and native projects too. It ends with "N passed, N failed"; a check without tests of its own counts as one.
import { spawn } from 'node:child_process';
import { mkdirSync } from 'node:fs';

const started = Date.now();
const total = { passed: 0, failed: 0 };

/** Jest and node's test runner sum up in their own words. */
const sums = {
  passed: /^Tests:.* (\d+) passed|^ℹ pass (\d+)/m,
  failed: /^Tests:.* (\d+) failed|^ℹ (?:fail|cancelled) ([1-9]\d*)/m,
};

function run(name: string, command: string, settings = {}): Promise<boolean> {
  return new Promise((resolve) => {
    let output = '';
    const child = spawn(command, { shell: true, env: { ...process.env, CI: '1', ...settings } });
    child.stdout.on('data', (part) => (output += part));
    child.stderr.on('data', (part) => (output += part));
    child.on('close', (code) => {
      const count = (sum: RegExp) => Number(sum.exec(output)?.slice(1).find(Boolean) ?? 0);
      const passed = count(sums.passed);
      const failed = count(sums.failed);
      total.passed += passed || (code ? 0 : 1);
      total.failed += failed || (code ? 1 : 0);
      console.log(`${code ? '✗' : '✓'} ${name} (${Math.round((Date.now() - started) / 1000)} s)`);
      if (code) console.log(output);
      resolve(code === 0);
    });
  });
}

const buildFolder = '.expo/web'; // a developer's dist/ stays as it is

async function browser(units: Promise<boolean>) {
  const [hasBuild, hasChromium] = await Promise.all([
    run('browser build', `expo export --platform web --output-dir ${buildFolder}`, {
      EXPO_PUBLIC_DEVELOPER_PAGES: 'true',
    }),
    run('Chromium', 'tsx scripts/chromium.ts'),
  ]);
  const journeys = 'node --import tsx --test --test-reporter=spec e2e/*.test.ts';
  await units;
  if (hasBuild && hasChromium) await run('journeys', journeys, { BROWSER_BUILD: buildFolder });
}

async function phones() {
  await run('Android and iOS bundles', 'expo export --platform android --platform ios --output-dir .expo/phones');
  await run('native projects', 'expo prebuild --clean --no-install');
}

async function main() {
  mkdirSync('.expo', { recursive: true });
  // Journeys wait for these, and the phones' bundles for the journeys: together they would starve each other.
  const units = run('unit and screen tests', 'jest --silent');
  await Promise.all([
    run('types', 'npm run --silent typecheck'),
    run('lint', 'npm run --silent lint'),
    units,
    browser(units).then(() => (process.argv.includes('--phones') ? phones() : undefined)),
  ]);
  console.log(`${total.passed} passed, ${total.failed} failed`);
  process.exitCode = total.failed ? 1 : 0;
}
main();
