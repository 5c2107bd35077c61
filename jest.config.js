// Far from the network's own zone, so that a time on the wrong clock shows on every machine.
process.env.TZ = 'America/Los_Angeles';

const transpiled = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  'react-navigation',
  '@react-navigation/.*',
  '@gorhom/.*',
  '@maplibre/.*',
  '@mdi/.*',
  'date-fns',
  '@date-fns/.*',
  'maplibre-gl',
  'styled-components',
  '@zxing/.*',
  'react-redux',
  '@reduxjs/.*',
  'immer',
  'redux.*',
  'reselect',
];

const serverModules = [
  'jose',
  'content-disposition',
  'cookie',
  'expo/virtual',
  'graphql-yoga',
  '@graphql-yoga',
  '@whatwg-node',
  '@envelop',
];

const app = {
  setupFiles: ['./node_modules/react-native-gesture-handler/jestSetup.js', './scripts/jest/setup.js'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  transformIgnorePatterns: [`node_modules/(?!(${transpiled.join('|')})/?)`],
};

module.exports = {
  // A busy machine is slow to load React Native; a test that hangs still ends.
  testTimeout: 30_000,
  projects: [
    {
      ...app,
      displayName: 'app',
      preset: 'jest-expo/ios',
      // Lets what is animated with worklets load without a phone.
      resolver: 'react-native-worklets/jest/resolver',
      testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
      testPathIgnorePatterns: ['/node_modules/', '\\.web\\.test\\.tsx?$'],
    },
    {
      ...app,
      displayName: 'android',
      preset: 'jest-expo/android',
      resolver: 'react-native-worklets/jest/resolver',
      testMatch: ['<rootDir>/src/app/App.test.tsx'],
    },
    {
      ...app,
      displayName: 'web',
      preset: 'jest-expo/web',
      setupFiles: ['./scripts/jest/setup.js'],
      testMatch: ['<rootDir>/src/**/*.web.test.{ts,tsx}'],
    },
    {
      displayName: 'server',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/server/**/*.test.ts'],
      moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
      transform: { '\\.m?[jt]sx?$': ['babel-jest', { caller: { name: 'metro', platform: 'web' } }] },
      transformIgnorePatterns: [`node_modules/(?!(${serverModules.join('|')})/)`],
    },
  ],
};
