// Not the operator's time zone, so that tests fail if the code uses the machine's time zone by mistake.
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
  '@noble',
  'fontkit',
  'linebreak',
  'unicode-(trie|properties)',
  'dfa',
  'brotli',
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
  // Loading React Native can take long on a busy machine.
  testTimeout: 30_000,
  projects: [
    {
      ...app,
      displayName: 'app',
      preset: 'jest-expo/ios',
      // Needed to load components that are animated with worklets.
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
      moduleNameMapper: {
        '^@/(.*)$': '<rootDir>/src/$1',
        // Its variant for Node needs `import.meta.url`, which is unknown here.
        '^#binary-trie$': '<rootDir>/node_modules/unicode-properties/binaryTrie.browser.js',
      },
      transform: { '\\.m?[jt]sx?$': ['babel-jest', { caller: { name: 'metro', platform: 'web' } }] },
      transformIgnorePatterns: [`node_modules/(?!(${serverModules.join('|')})/)`],
    },
  ],
};
