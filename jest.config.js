const transformed =
  '(jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@expo-google-fonts/.*|react-navigation|@react-navigation/.*|@sentry|native-base|react-native-svg|@apollo|jotai|@howljs|@shopify|@react-native-firebase';

module.exports = {
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo',
      testMatch: ['<rootDir>/app/**/*.test.{ts,tsx}'],
      transformIgnorePatterns: [`/node_modules/(?!(${transformed}))`],
      modulePathIgnorePatterns: ['<rootDir>/dist'],
    },
    {
      displayName: 'node',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{backend,scripts}/**/*.test.ts'],
      transform: { '\\.[jt]sx?$': ['babel-jest', { presets: ['babel-preset-expo'] }] },
      modulePathIgnorePatterns: ['<rootDir>/dist'],
    },
  ],
};
