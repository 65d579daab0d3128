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
  use: { ...journeys.use, deviceScaleFactor: 1, trace: 'off' },
});
