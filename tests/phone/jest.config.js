const unit = require('../../jest.config');

const { testTimeout, workerGracefulExitTimeout, passWithNoTests, reporters, preset, ...shared } = unit;

/** The same journeys with the files of each phone. */
module.exports = {
  testTimeout: 600_000,
  workerGracefulExitTimeout,
  passWithNoTests,
  reporters,
  rootDir: '../..',
  projects: ['ios', 'android'].map((platform) => ({
    ...shared,
    displayName: platform,
    preset: `jest-expo/${platform}`,
    rootDir: `${__dirname}/../..`,
    roots: ['<rootDir>/tests/phone'],
    testMatch: ['<rootDir>/tests/phone/*.phone.tsx'],
    setupFilesAfterEnv: [...shared.setupFilesAfterEnv, '<rootDir>/tests/phone/standIns.ts'],
  })),
};
