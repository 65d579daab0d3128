import { test as base } from '@playwright/test';
import { serveApp } from './serveApp.ts';

interface App {
  address: string;
}

/** Each worker has an app and servers of its own. */
export const test = base.extend<object, { app: App }>({
  app: [
    async ({ browserName: _ }, use) => {
      const app = await serveApp({});
      await use(app);
      app.stop();
    },
    { scope: 'worker' },
  ],
});

export { expect } from '@playwright/test';
