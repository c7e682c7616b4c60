import { spawn } from 'node:child_process';
import { readFileSync } from 'node:fs';

const started = Date.now();
let failed = false;

function run(name: string, command: string): Promise<string> {
  return new Promise((resolve) => {
    let output = '';
    const child = spawn(command, { shell: true, env: { ...process.env, CI: '1' } });
    child.stdout.on('data', (part) => (output += part));
    child.stderr.on('data', (part) => (output += part));
    child.on('close', (code) => {
      console.log(`${code ? '✗' : '✓'} ${name} (${Math.round((Date.now() - started) / 1000)} s)`);
      if (code) {
        failed = true;
        console.log(output);
      }
      resolve(output);
    });
  });
}

async function main() {
  const [, , _jest, journeys] = await Promise.all([
    run('types', 'npm run --silent typecheck'),
    run('lint', 'npm run --silent lint'),
    run('unit and screen tests', 'npx jest --json --outputFile=.expo/jest.json'),
    run('browser build', 'npm run --silent build:web').then(() =>
      run('journeys', 'node --import tsx --test --test-reporter=tap e2e/*.test.ts'),
    ),
  ]);
  const unit = JSON.parse(readFileSync('.expo/jest.json', 'utf8'));
  const count = (word: string) => Number(new RegExp(`^# ${word} (\\d+)`, 'm').exec(journeys)?.[1] ?? 0);
  console.log(`${unit.numPassedTests + count('pass')} passed, ${unit.numFailedTests + count('fail')} failed`);
  process.exitCode = failed ? 1 : 0;
}
main();
