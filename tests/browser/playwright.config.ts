import { defineConfig } from '@playwright/test';
import { findChromium } from '../../tools/chromium.ts';

// Waiting costs a passing journey nothing. The app polls every ten seconds, and a busy machine may take ten times as long.
const busy = Boolean(process.env.BUSY_MACHINE);

export default defineConfig({
  testDir: '.',
  testMatch: '*.journey.ts',
  outputDir: '../../build/journeys',
  fullyParallel: true,
  workers: 3,
  forbidOnly: Boolean(process.env.CI),
  timeout: busy ? 240_000 : 60_000,
  expect: { timeout: busy ? 45_000 : 15_000 },
  reporter: 'line',
  use: {
    launchOptions: {
      executablePath: await findChromium(),
      // A journey is too short for optimised code to pay off.
      args: ['--js-flags=--max-opt=1'],
    },
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    locale: 'en-CA',
    timezoneId: 'America/Toronto',
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
  },
});
