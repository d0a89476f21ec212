/** These ship as ES modules or as untranspiled sources. */
const transpiled = [
  '(jest-)?react-native',
  '@react-native(-community|-firebase|-async-storage)?',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  'expo-.*',
  'react-navigation',
  '@react-navigation/.*',
  'react-native-.*',
  'hono',
  '@hono/.*',
  '@reduxjs/toolkit',
  'immer',
  'react-redux',
];

module.exports = {
  preset: 'jest-expo/ios',
  // A busy machine needs several times as long as a quiet one.
  testTimeout: 30_000,
  testMatch: ['<rootDir>/{src,server}/**/*.test.{ts,tsx}'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  // React's compiler changes what the app does: the tests run what ships.
  transform: {
    '\\.[jt]sx?$': [
      'babel-jest',
      { caller: { name: 'metro', bundler: 'jest', platform: 'ios', supportsReactCompiler: true } },
    ],
  },
  transformIgnorePatterns: [`node_modules/(?!((${transpiled.join('|')})(/|$)))`],
  resolver: 'react-native-worklets/jest/resolver',
  setupFiles: ['react-native-gesture-handler/jestSetup'],
  setupFilesAfterEnv: ['<rootDir>/src/testing/setup.ts'],
};
