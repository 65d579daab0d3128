import { test as base } from '@playwright/test';
import { type Backend, startBackend } from '../../../backend/start.ts';
import { getAppSettings } from './appSettings.ts';
import { markFirstRunAsDone } from './firstRun.ts';
import { serveApp } from './serveApp.ts';

interface App {
  address: string;
  /** The servers that this app speaks to, and the town they share. */
  backend: Backend;
}

interface Options {
  /** Whether the app is on its first run, and asks for language and region. */
  isFirstRun: boolean;
}

/** Each worker has an app and servers of its own; each test begins with a new phone. */
export const test = base.extend<Options, { app: App }>({
  isFirstRun: [false, { option: true }],
  app: [
    async ({ browserName: _ }, use) => {
      const backend = await startBackend();
      const app = await serveApp(getAppSettings(backend.addresses));
      await use({ address: app.address, backend });
      app.stop();
      await backend.stop();
    },
    { scope: 'worker' },
  ],
  baseURL: ({ app }, use) => use(app.address),
  context: async ({ context, isFirstRun }, use) => {
    if (!isFirstRun) await context.addInitScript(markFirstRunAsDone);
    await use(context);
  },
});

export { expect } from '@playwright/test';
