process.env.TZ = 'America/Sao_Paulo';

const preset = require('jest-expo/android/jest-preset');

const packagesNeedingBabel = [
  '(jest-)?react-native',
  '@react-native',
  '@react-navigation',
  '@ronradtke',
  '@?expo',
  '@?firebase',
  'react-redux',
  'redux',
  'reselect',
  'standard-navigation',
];

const shared = {
  moduleNameMapper: {
    '^(app|mobile-ui|deprecated-app|local-service|testing)/(.*)$': '<rootDir>/$1/$2',
    '^mobile-ui$': '<rootDir>/mobile-ui/index.ts',
  },
  modulePathIgnorePatterns: ['<rootDir>/.build/'],
};

module.exports = {
  // A test that draws the whole app also pays for compiling it when the cache is cold.
  testTimeout: 60_000,
  projects: [
    {
      ...shared,
      displayName: 'app',
      preset: 'jest-expo/android',
      testMatch: ['<rootDir>/{app,mobile-ui,deprecated-app,testing}/**/*.test.{ts,tsx}'],
      transform: { ...preset.transform, '\\.mjs$': preset.transform['\\.[jt]sx?$'] },
      transformIgnorePatterns: [`/node_modules/(?!${packagesNeedingBabel.join('|')})`],
      setupFiles: ['react-native-gesture-handler/jestSetup'],
      setupFilesAfterEnv: ['<rootDir>/testing/setup.ts'],
    },
    {
      ...shared,
      displayName: 'service',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/local-service/**/*.test.ts'],
    },
  ],
};
