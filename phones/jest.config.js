// The native tests: one Jest project per platform and one for the generated projects. Run `npx jest -c phones/jest.config.js`.
const { join } = require('node:path');
const { preset: unitPreset, testTimeout: _testTimeout, ...units } = require('../jest.config');

const shared = { ...units, rootDir: join(__dirname, '..'), roots: ['<rootDir>/phones'] };

const projectFor = (platform) => {
  const { watchPlugins: _watchPlugins, ...preset } = require(`jest-expo/${platform}/jest-preset`);
  // The React Compiler runs, as it does in the app.
  const caller = { name: 'metro', bundler: 'metro', platform, supportsReactCompiler: true };
  return {
    ...preset,
    ...shared,
    testMatch: ['**/*.test.tsx'],
    setupFiles: [...preset.setupFiles, ...shared.setupFiles],
    moduleNameMapper: { ...preset.moduleNameMapper, ...shared.moduleNameMapper },
    transform: { ...preset.transform, '\\.[jt]sx?$': ['babel-jest', { caller }] },
  };
};

module.exports = {
  testTimeout: 900_000, // with an empty cache the first test compiles the whole app
  forceExit: true, // the query cache keeps timers for minutes after the app is unmounted
  projects: [
    projectFor('ios'),
    projectFor('android'),
    { ...shared, preset: unitPreset, displayName: 'native', testMatch: ['**/*.test.ts'] },
  ],
};
