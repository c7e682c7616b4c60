/*
 * Checks the build settings from three sides: the names in the example file against those the code
 * reads, the values that `config` derives from the environment, and what the release check
 * demands. `config` reads `process.env` once, while its module loads, so `configWith` loads a new
 * copy for each set of settings. The release tests call `missingAddresses` and `isPhoneRelease`
 * with plain objects and need no change to the environment.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { isPhoneRelease, missingAddresses } from '../scripts/releaseCheck';

const read = (file: string) => readFileSync(join(__dirname, '..', file), 'utf8');

/**
 * The settings must be in `process.env` before `require` runs, and the registry must be empty, or
 * an earlier copy of the module would come back with its old values. Deleting the names afterwards
 * keeps them out of the next test; the returned object already holds its values.
 */
function configWith(settings: Record<string, string>) {
  Object.assign(process.env, settings);
  jest.resetModules();
  const { config }: typeof import('./config') = require('./config');
  for (const name of Object.keys(settings)) delete process.env[name];
  return config;
}

test('.env.example lists every setting, and no other', () => {
  // Collects the first capture group of each match and keeps duplicates, so a setting that is read
  // twice but listed once makes the comparison fail.
  const namesIn = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, name]) => name).sort();
  // Takes the text between the braces of `const {…} = process.env`; if that statement is absent,
  // the empty text adds no names.
  const native = /const \{([^}]*)\} = process\.env/.exec(read('app.config.ts'))?.[1] ?? '';
  const settings = [...namesIn(read('src/config.ts'), /process\.env\.(\w+)/g), ...namesIn(native, /^ +([A-Z_]+)/gm)];
  // Two sorted lists joined end to end are not sorted as a whole, hence the second sort.
  expect(namesIn(read('.env.example'), /^# (\w+)=/gm)).toEqual(settings.sort());
});

// The flag is a string, and by default it is 'true' only while both API addresses are the sandbox.
// In the third case `API_URL` differs from the sandbox, which is enough for 'false' although the
// policy address keeps its default. In the last case the explicit setting wins over the derived
// value.
test.each([
  [{}, 'true'],
  [{ EXPO_PUBLIC_SANDBOX: 'http://192.168.0.7:4400' }, 'true'],
  [{ EXPO_PUBLIC_API_URL: 'https://api.example.test' }, 'false'],
  [{ EXPO_PUBLIC_API_URL: 'https://api.example.test', EXPO_PUBLIC_SANDBOX: 'http://192.168.0.7:4400' }, 'false'],
  [{ EXPO_PUBLIC_API_URL: 'https://api.example.test', EXPO_PUBLIC_SHOW_FEATURE_FLAG: 'true' }, 'true'],
])('with %j the feature flag is %s', (settings, flag) => {
  expect(configWith(settings).SHOW_FEATURE_FLAG).toBe(flag);
});

test('once the URLs that a release requires are set, none points to the sandbox', () => {
  // With no settings at all, `missingAddresses` names everything that a release requires, so the
  // test needs no list of its own.
  const settings = Object.fromEntries(missingAddresses({}).map((name) => [name, 'https://real.example.test']));
  expect(missingAddresses(settings)).toEqual([]);
  // An empty string must count as missing: `??` in `config` replaces only null and undefined, so
  // an empty URL would stay empty.
  expect(missingAddresses({ ...settings, EXPO_PUBLIC_PING_URL: '' })).toEqual(['EXPO_PUBLIC_PING_URL']);
  // Serialising the whole object also covers nested groups such as `CLAIM_FORMS`.
  expect(JSON.stringify(configWith(settings))).not.toContain('localhost');
});

// A production `NODE_ENV` alone is not enough: the web export has it and is expected to give
// false. Both spellings, `run:android` and `run android`, must be recognised, and `--dev true` or
// a run without a release variant is no release.
test.each([
  ['export:embed --platform ios --dev false', 'production', true],
  ['run:android --variant release', 'production', true],
  ['run android --variant release', 'production', true],
  ['run ios --configuration Release', 'production', true],
  ['export:embed --platform ios --dev true', 'development', false],
  ['run:android', 'development', false],
  ['export --platform android --platform ios', 'production', false],
  ['export --platform web', 'production', false],
])('expo %s (%s) is checked as a release: %s', (command, NODE_ENV, isChecked) => {
  expect(isPhoneRelease(command.split(' '), { NODE_ENV })).toBe(isChecked);
});
