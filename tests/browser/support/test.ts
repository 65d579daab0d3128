import { test as base, expect } from '@playwright/test';
import { type Backend, startBackend } from '../../../backend/start.ts';
import { getAppSettings } from './appSettings.ts';
import { collectComplaints } from './complaints.ts';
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
  /** Errors that the journey causes on purpose. Any other uncaught error, or warning of React, fails it. */
  expectedErrors: RegExp | undefined;
}

/** Each worker has its own app and servers. Each test starts with a new phone and a fresh world. */
export const test = base.extend<Options, { app: App }>({
  isFirstRun: [false, { option: true }],
  expectedErrors: [undefined, { option: true }],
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
  context: async ({ app, context, isFirstRun, expectedErrors }, use) => {
    if (!isFirstRun) await context.addInitScript(markFirstRunAsDone);
    const complaints = collectComplaints(context);
    await use(context);
    // What an open page still sends would land in the next test's world.
    await Promise.all(context.pages().map((page) => page.close()));
    app.backend.world.reset();
    const unexpected = [...complaints].filter((complaint) => !expectedErrors?.test(complaint));
    expect(unexpected, 'uncaught errors and React’s warnings').toEqual([]);
  },
});

export { expectAccessible } from './accessibility.ts';
export { expect };
