// Splits the browser build into chunks. Expo puts all code that two screens share in one chunk, and loads that
// before the first screen: start-up would grow with every screen. Here each area of the app is one chunk that holds all
// it needs beyond start-up; a module that is in several chunks still runs only once.
//
// Gain: the launch page loads 1,001 kB of code instead of 2,446 kB. e2e/app/start.test.ts guards it.
// Written against @expo/metro-config 57.0.14, whose private `precomputeChunkFilenames` it wraps. The app works without
// this file, and the phones' bundles are not split at all.
const NAMING = '@expo/metro-config/build/serializer/computeChunkFilenames';

function loadNaming() {
  try {
    return require(NAMING);
  } catch (failure) {
    if (failure.code !== 'MODULE_NOT_FOUND') throw failure;
    return {};
  }
}

const naming = loadNaming();
const { precomputeChunkFilenames } = naming;
if (typeof precomputeChunkFilenames !== 'function')
  throw new Error(
    `scripts/browserFiles.js wraps precomputeChunkFilenames of ${NAMING}, which this version of Expo no longer has. ` +
      'Adapt the script, or remove it from metro.config.js: the browser build then loads more code at start.',
  );

/** The launch screen renders first, and the second edition only in the gallery, so each gets its own chunk. */
const AREA = /.*\/src\/(app|testing|features\/account\/PreLogin|features\/[^/]+)\//;
const fileOf = (path) => (/AppLaunchScreen/.test(path) ? path : (AREA.exec(path)?.[0] ?? path));

const resolved = (module) => [...module.dependencies.values()].filter(({ absolutePath }) => absolutePath);

function spread({ chunks, chunksByPath }) {
  const all = [...chunks];
  const start = all.find((chunk) => chunk.isEntry && !chunk.sealed);
  const common = all.find(({ name }) => name === '/__common.js');
  if (!start || !common) return;

  const { Chunk } = require('@expo/metro-config/build/serializer/serializeChunks');
  const { graph, options } = start;
  const files = new Map();

  function add(file, path) {
    const module = graph.dependencies.get(path);
    if (!module || start.deps.has(module) || file.deps.has(module)) return;
    file.deps.add(module);
    for (const { absolutePath, data } of resolved(module)) if (!data.data.asyncType) add(file, absolutePath);
  }

  for (const module of graph.dependencies.values())
    for (const { absolutePath, data } of resolved(module)) {
      const target = graph.dependencies.get(absolutePath);
      if (!data.data.asyncType || data.data.asyncType === 'worker' || start.deps.has(target)) continue;
      const name = fileOf(absolutePath);
      const file = files.get(name) ?? new Chunk(name, new Set(), graph, options, true);
      files.set(name, file);
      file.entries.add(target);
      add(file, absolutePath);
    }

  for (const chunk of all) if (chunk === common || (chunk.isAsync && !chunk.sealed)) chunks.delete(chunk);
  start.requiredChunks.delete(common);
  const runtime = [...start.requiredChunks];
  for (const [path, chunk] of chunksByPath) if (!chunks.has(chunk)) chunksByPath.delete(path);
  for (const file of files.values()) {
    chunks.add(file);
    for (const chunk of runtime) file.requiredChunks.add(chunk);
    for (const { path } of file.entries) chunksByPath.set(path, file);
  }
}

naming.precomputeChunkFilenames = (given) => {
  spread(given);
  return precomputeChunkFilenames(given);
};
