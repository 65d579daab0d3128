import { inspect } from 'node:util';
import { expect, type Page } from '@playwright/test';
import type { Backend } from '../../../backend/start.ts';

const SIGNED_TOKEN = /eyJ[\w-]+\.[\w-]+\.[\w-]+/;

/** Matches the secret only as a whole word, because six digits may occur in times and ids by chance. */
const asWhole = (secret: string) => new RegExp(`(?<![\\w.])${secret.replace(/\W/g, '\\$&')}(?!\\w)`);

interface Fiber {
  child?: Fiber;
  sibling?: Fiber;
  memoizedProps?: { route?: { name?: string; params?: object } };
}

/**
 * Runs in the page. The address doesn't show the routes of a mini-app, so they are read from React's tree at each
 * input.
 */
function reportRoutes() {
  const report = () => {
    const root = document.getElementById('root') ?? {};
    const container = Object.entries(root).find(([name]) => name.startsWith('__reactContainer'))?.[1];
    const fibers: Fiber[] = container
      ? [(container as { stateNode: { current: Fiber } }).stateNode.current]
      : [];
    const routes = new Set<string>();
    for (const { child, sibling, memoizedProps } of fibers) {
      if (child) fibers.push(child);
      if (sibling) fibers.push(sibling);
      if (memoizedProps?.route?.name) routes.add(JSON.stringify(memoizedProps.route));
    }
    return Reflect.get(globalThis, 'keepRoutes')([...routes]);
  };
  for (const type of ['click', 'input']) addEventListener(type, report, { capture: true });
  Reflect.set(globalThis, 'reportRoutes', report);
}

/**
 * Records what the app prints, logs, reports and routes to from now on. The function that it gives fails when any of
 * that, or the plain store, holds one of the given secrets, a one-time code or a signed token.
 */
export async function watchForSecrets(page: Page, { world }: Backend) {
  const seen = { console: [] as string[], collectors: [] as string[], addresses: [] as string[] };

  page.on('console', async (message) => {
    seen.console.push(message.text());
    // `jsonValue` fails if the page has been closed.
    const values = await Promise.all(message.args().map((value) => value.jsonValue().catch(() => undefined)));
    seen.console.push(inspect(values, { depth: 8, maxStringLength: null }));
  });
  page.on('request', (request) => {
    if (request.url().includes('/collect/')) seen.collectors.push(request.postData() ?? '');
  });
  page.on('framenavigated', () => seen.addresses.push(decodeURIComponent(page.url())));
  const routes = new Set<string>();
  await page.exposeFunction('keepRoutes', (found: string[]) => {
    for (const route of found) routes.add(route);
  });
  await page.addInitScript(reportRoutes);
  await page.evaluate(reportRoutes);

  return async (...secrets: string[]) => {
    // Waits for the last batch of records, which is sent after a second.
    await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 1100)));
    expect(seen.collectors.length, 'records that reached the collectors').toBeGreaterThan(0);
    await page.evaluate('reportRoutes()');
    expect(routes.size, 'routes that were read').toBeGreaterThan(0);

    const stores = await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]));
    const codes = world.outbox.messages.flatMap(({ code }) => code ?? []);
    const patterns = [SIGNED_TOKEN, ...[...secrets, ...codes].map(asWhole)];
    const leaks = Object.entries({ ...seen, routes: [...routes], stores: [stores] }).flatMap(
      ([place, texts]) =>
        texts.flatMap((text) =>
          patterns
            .map((pattern) => text.search(pattern))
            .filter((at) => at >= 0)
            .map((at) => `${place}: …${text.slice(Math.max(at - 80, 0), at + 40)}…`),
        ),
    );
    expect(leaks, 'secrets where they don’t belong').toEqual([]);
  };
}
