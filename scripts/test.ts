// Runs all checks in parallel; with --phones the native bundles and `expo prebuild` in this folder too. It ends with "N passed, N failed"; a check without tests of its own counts as one.
import { spawn } from 'node:child_process';
import { mkdirSync } from 'node:fs';

const started = Date.now();
const total = { passed: 0, failed: 0 };

/** Jest and node's test runner print their summaries in different formats. */
const sums = {
  passed: /^Tests:.* (\d+) passed|^ℹ pass (\d+)/m,
  failed: /^Tests:.* (\d+) failed|^ℹ (?:fail|cancelled) ([1-9]\d*)/m,
};

/** Turns off prompts and colours, since the output is parsed here. */
const plainOutput = { CI: '1', FORCE_COLOR: '0' };

/** A `.env` may name the real services. */
const sandboxOnly = { EXPO_NO_DOTENV: '1' };

const seconds = () => Math.round((Date.now() - started) / 1000);

/** The running checks, each with its progress. */
const running = new Map<string, () => string>();

/** A terminal gets one line that is rewritten; a log gets a new line now and then. */
const { isTTY } = process.stdout;
const ERASE_LINE = isTTY ? '\r\x1b[K' : '';
const say = (text: string) => console.log(ERASE_LINE + text);

function sayProgress() {
  const line = `… ${seconds()} s: ${[...running].map(([name, progress]) => name + progress()).join(', ')}`;
  if (isTTY) process.stdout.write(ERASE_LINE + line.slice(0, process.stdout.columns - 1));
  else say(line);
}

/** Jest prints a line for each finished file, node's test runner one for each finished test. */
function progressOf(output: string) {
  const files = output.match(/^(PASS|FAIL) /gm)?.length;
  const tests = output.match(/^[✔✖] /gm)?.length;
  if (files) return ` (${files} files done)`;
  return tests ? ` (${tests} done)` : '';
}

/** A check's output shows only if it fails, unless it `isLive`. */
function run(name: string, command: string, { settings = {}, isLive = false } = {}): Promise<boolean> {
  return new Promise((resolve) => {
    let output = '';
    const child = spawn(command, { shell: true, env: { ...process.env, ...plainOutput, ...sandboxOnly, ...settings } });
    running.set(name, () => progressOf(output));
    if (!isTTY) say(`… ${name}`);
    child.stdout.on('data', (part) => {
      if (isLive) say(String(part).trimEnd());
      else output += part;
    });
    child.stderr.on('data', (part) => (output += part));
    child.on('close', (code) => {
      running.delete(name);
      const count = (sum: RegExp) => Number(sum.exec(output)?.slice(1).find(Boolean) ?? 0);
      const passed = count(sums.passed);
      const failed = count(sums.failed);
      total.passed += passed || (code ? 0 : 1);
      total.failed += failed || (code ? 1 : 0);
      say(`${code ? '✗' : '✓'} ${name} (${seconds()} s)`);
      if (code) say(output);
      resolve(code === 0);
    });
  });
}

const buildFolder = '.expo/web'; // a developer's dist/ stays as it is

async function browser(units: Promise<boolean>) {
  const [hasBuild, hasChromium] = await Promise.all([
    run('browser build', `expo export --platform web --output-dir ${buildFolder}`, {
      settings: { EXPO_PUBLIC_DEVELOPER_PAGES: 'true' },
    }),
    run('Chromium', 'tsx scripts/chromium.ts', { isLive: true }),
  ]);
  const journeys = 'node --import tsx --test --test-reporter=spec e2e/*/*.test.ts';
  await units;
  if (hasBuild && hasChromium) await run('journeys', journeys, { settings: { BROWSER_BUILD: buildFolder } });
}

async function phones() {
  await run('Android and iOS bundles', 'expo export --platform android --platform ios --output-dir .expo/phones');
  await run('prebuild', 'expo prebuild --clean --no-install');
}

async function main() {
  mkdirSync('.expo', { recursive: true });
  const ticker = setInterval(sayProgress, isTTY ? 1000 : 15_000);
  // Journeys wait for these, and the phones' bundles for the journeys: together they would starve each other.
  const units = run('unit and screen tests', 'jest --silent').then(() =>
    run('routes and native projects of both phones', 'jest --silent --config phones/jest.config.js'),
  );
  await Promise.all([
    run('types', 'npm run --silent typecheck'),
    run('lint', 'npm run --silent lint'),
    units,
    browser(units).then(() => (process.argv.includes('--phones') ? phones() : undefined)),
  ]);
  clearInterval(ticker);
  say(`${total.passed} passed, ${total.failed} failed`);
  process.exitCode = total.failed ? 1 : 0;
}
main();
