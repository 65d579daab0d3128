const preset = require('jest-expo/jest-preset');

// Packages that ship only ES modules must be compiled for the tests as well.
const esModules = [
  'react-intl',
  '@formatjs',
  '@noble',
  'intl-messageformat',
  '@shopify',
  '@sanity',
  '@gorhom',
  'date-fns',
  '@apollo',
  '@portabletext',
  'marked',
  'rxjs',
  'react-redux',
  '@reduxjs',
  'immer',
  'etiket',
];
const [first, ...others] = preset.transformIgnorePatterns;

module.exports = {
  // Against what hangs, not what is slow: on a busy machine a first run compiles modules in the middle of tests,
  // and workers need a while to give back their memory.
  testTimeout: process.env.BUSY_MACHINE ? 180_000 : 60_000,
  workerGracefulExitTimeout: 10_000,
  preset: 'jest-expo',
  passWithNoTests: false,
  // A run of several files ends with the failures.
  reporters: [['default', { summaryThreshold: 1 }]],
  testEnvironment: '<rootDir>/tests/environment.js',
  roots: ['<rootDir>/src', '<rootDir>/tests'],
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/tests/browser/'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^#tests/(.*)$': '<rootDir>/tests/$1' },
  resolver: '<rootDir>/tests/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup'],
  setupFilesAfterEnv: ['<rootDir>/tests/setupAfterEnv.ts'],
  transform: { '\\.mjs$': preset.transform['\\.[jt]sx?$'] },
  transformIgnorePatterns: [first.replace('(?!', `(?!${esModules.join('|')}|`), ...others],
};
