/** Packages whose code Jest can't run as it is, by the beginnings of their names. */
const transformed =
  'react-native|@react-native|@react-navigation|expo|@expo|@apollo|jotai|@howljs|@shopify|parse5|entities';

// Jest can't load a module by `import()`; the plugin makes it a `require`.
const [babelJest, babelOptions] = require('jest-expo/jest-preset').transform['\\.[jt]sx?$'];
const plugins = ['@babel/plugin-transform-dynamic-import'];

const asyncStorage = '@react-native-async-storage/async-storage';

const node = {
  testEnvironment: 'node',
  transform: { '\\.[jt]sx?$': 'babel-jest' },
  modulePathIgnorePatterns: ['<rootDir>/dist'],
};

const phone = (platform) => ({
  preset: `jest-expo/${platform}`,
  transform: {
    '\\.[jt]sx?$': [
      babelJest,
      { ...babelOptions, caller: { ...babelOptions.caller, platform }, plugins },
    ],
  },
  moduleNameMapper: { [`^${asyncStorage}$`]: `${asyncStorage}/jest/async-storage-mock` },
  transformIgnorePatterns: [`/node_modules/(?!(${transformed}))`],
  modulePathIgnorePatterns: ['<rootDir>/dist'],
});

module.exports = {
  // The first run on a machine also compiles what each test loads.
  testTimeout: 60_000,
  projects: [
    { ...phone('ios'), displayName: 'app', testMatch: ['<rootDir>/app/**/*.test.{ts,tsx}'] },
    // Most tests don't care which phone they run on; this one starts the whole app.
    {
      ...phone('android'),
      displayName: 'android',
      testMatch: ['<rootDir>/app/shell/phone.test.tsx'],
    },
    {
      ...node,
      displayName: 'node',
      testMatch: ['<rootDir>/{backend,scripts}/**/*.test.ts'],
    },
    // Needs the built app: `npm run e2e` serves it. Each file has a back end of its own.
    {
      ...node,
      displayName: 'e2e',
      testMatch: ['<rootDir>/e2e/**/*.test.ts'],
      testEnvironment: '<rootDir>/e2e/support/environment.js',
      setupFilesAfterEnv: ['<rootDir>/e2e/support/setup.ts'],
    },
  ],
};
