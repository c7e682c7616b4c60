// Keeps a release from talking to the sandbox. Metro's configuration calls it, after Expo has read `.env`.
const { readFileSync } = require('node:fs');
const { join } = require('node:path');

/** The settings of `src/config.ts` whose default is a sandbox URL. */
function addressSettings() {
  const source = readFileSync(join(__dirname, '../src/config.ts'), 'utf8');
  return [...source.matchAll(/process\.env\.(\w+)\s*\?\?\s*(?:`\$\{)?sandbox\b/g)].map(([, name]) => name);
}

/** A list of further origins may be empty; a URL may not. */
const missingAddresses = (env) =>
  addressSettings().filter((name) => (name.endsWith('_ORIGINS') ? env[name] === undefined : !env[name]?.trim()));

/** Gradle and Xcode bundle with `export:embed`; `expo run` bundles ahead of them. `expo export` makes no app. */
function isPhoneRelease(args, env) {
  const buildsApp = args.some((arg) => ['export:embed', 'run', 'run:android', 'run:ios'].includes(arg));
  return buildsApp && (env.NODE_ENV === 'production' || /--dev[ =]false/.test(args.join(' ')));
}

function stopIncompleteRelease() {
  const missing = isPhoneRelease(process.argv, process.env) ? missingAddresses(process.env) : [];
  if (!missing.length) return;
  // Xcode shows the lines that begin with "error:". A thrown error would be buried in a stack trace.
  console.error(
    `error: This release build would talk to the sandbox. Set these addresses in .env (see .env.example): ${missing.join(', ')}`,
  );
  process.exit(1);
}

module.exports = { isPhoneRelease, missingAddresses, stopIncompleteRelease };
