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
      // A single process keeps compiled code for the next page. Optimising it doesn't pay off in such short runs.
      args: ['--single-process', '--js-flags=--max-opt=1 --no-flush-bytecode'],
      // Playwright's default would put shared memory on the disk.
      ignoreDefaultArgs: ['--disable-dev-shm-usage'],
    },
    deviceScaleFactor: 1,
    screenshot: 'off',
    trace: 'off',
  },
});
