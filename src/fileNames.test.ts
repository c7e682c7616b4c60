import { readdirSync } from 'node:fs';
import { join } from 'node:path';

/** As an import names it: without the extension and the platform. */
const importName = (file: string) => file.replace(/(\.web)?\.[jt]sx?$/, '');

function clashesIn(folder: string): string[] {
  const entries = readdirSync(join(__dirname, '..', folder), { withFileTypes: true });
  const names = [...new Set(entries.map((entry) => (entry.isDirectory() ? `${entry.name}/` : importName(entry.name))))];
  const hasTwin = (name: string) => names.some((other) => other !== name && other.toLowerCase() === name.toLowerCase());
  return names.flatMap((name) => [
    ...(hasTwin(name) ? [folder + name] : []),
    ...(name.endsWith('/') ? clashesIn(folder + name) : []),
  ]);
}

test("no two names in a folder differ only by case: a Mac's disk cannot tell them apart", () => {
  expect(['assets/', 'e2e/', 'phones/', 'sandbox/', 'scripts/', 'src/'].flatMap(clashesIn)).toEqual([]);
});
