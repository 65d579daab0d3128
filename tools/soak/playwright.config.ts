import { defineConfig } from '@playwright/test';
import journeys from '../../tests/browser/playwright.config.ts';

export default defineConfig({
  testMatch: 'journeys.ts',
  outputDir: `../../build/soak/${process.env.SOAK_SEED}`,
  fullyParallel: true,
  workers: '50%',
  timeout: 6 * 60_000,
  expect: { timeout: 30_000 },
  reporter: './figures.ts',
  use: {
    ...journeys.use,
    launchOptions: {
      ...journeys.use?.launchOptions,
      // One process keeps what it has compiled for the next page. A run of the app is too short to repay optimising.
      args: ['--single-process', '--js-flags=--max-opt=1 --no-flush-bytecode'],
      // With this, shared memory would lie on the disk.
      ignoreDefaultArgs: ['--disable-dev-shm-usage'],
    },
    deviceScaleFactor: 1,
    screenshot: 'off',
    trace: 'off',
  },
});
