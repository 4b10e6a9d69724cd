const alias = { '^#/(.*)$': '<rootDir>/app/$1' };
const ignored = { modulePathIgnorePatterns: ['<rootDir>/(dist|.cache)/'] };
const readByBabel = ['react-redux', 'redux', 'redux-thunk', 'redux-persist', '@noble'].join('|');

const app = {
  ...ignored,
  setupFilesAfterEnv: ['<rootDir>/tools/testSetup.js'],
  moduleNameMapper: {
    ...alias,
    // Pictures carry their density in the file name, which Metro understands and Jest does not.
    '^(.+)\\.webp$': ['$1@3x.webp', '$1@2x.webp', '$1.webp'],
    '^@react-native-async-storage/async-storage$': '@react-native-async-storage/async-storage/jest/async-storage-mock',
    '^@react-native-community/netinfo$': '@react-native-community/netinfo/jest/netinfo-mock',
  },
  transformIgnorePatterns: [
    `/node_modules/(?!((jest-)?react-native|@react-native|@react-navigation|expo|@expo|${readByBabel}))`,
  ],
};

/** `tools/road.mjs` names the phone whose code it wants to see walk. */
const phone = process.env.ON_PHONE;

/** @returns {Promise<import('jest').Config>} */
module.exports = async () => {
  await import('./tools/settings.mjs');
  process.loadEnvFile('.env.local');
  return {
    // A screen's code is read when it is first drawn, which takes its time on a machine that has never done it.
    testTimeout: phone ? 300_000 : 60_000,
    // Nothing is open in a worker that has done its part, but a busy machine takes its time to clear a gigabyte away.
    workerGracefulExitTimeout: 10_000,
    // Each test begins with a clean slate; `--seed` repeats an order.
    randomize: true,
    projects: phone
      ? [
          {
            ...app,
            displayName: phone,
            preset: `jest-expo/${phone}`,
            testMatch: ['<rootDir>/journeys/*.tsx'],
            setupFiles: ['<rootDir>/journeys/machine.ts'],
          },
        ]
      : [
          { ...app, displayName: 'app', preset: 'jest-expo', testMatch: ['<rootDir>/app/**/*.test.ts?(x)'] },
          {
            ...ignored,
            displayName: 'bank',
            testEnvironment: 'node',
            restoreMocks: true,
            testMatch: ['<rootDir>/{bank,tools}/**/*.test.ts'],
            moduleNameMapper: alias,
          },
        ],
  };
};
