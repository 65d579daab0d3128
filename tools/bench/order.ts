/**
 * `npm run bench:order`: what each step of an order costs, beside a floor that asks the servers the same questions
 * and draws their answers from a `Map`. Chromium's compiler is off, which is closer to a phone.
 */
import './largeMenu.ts';
import { chromium, type Locator, type Page } from '@playwright/test';
import { mailSignInLink } from '../../backend/api/guests/signIn.ts';
import { startBackend } from '../../backend/start.ts';
import { getAppSettings } from '../../tests/browser/support/appSettings.ts';
import { startWithStore } from '../../tests/browser/support/chosenStore.ts';
import { markFirstRunAsDone } from '../../tests/browser/support/firstRun.ts';
import { shareLocation } from '../../tests/browser/support/locator.ts';
import { serveApp } from '../../tests/browser/support/serveApp.ts';
import { findChromium } from '../chromium.ts';
import { buildAppAsOneScript, buildPage, compileAhead } from './builds.ts';
import { median } from './median.ts';
import { type Cost, countComponents, measure } from './meter.ts';
import type { FloorScreen, FloorStep } from './orderFloor.tsx';

const RUNS = 3;
const SERVER_DELAY_MS = 300;

const byId = (id: string) => (page: Page) => page.getByTestId(id);
const button = (name: string | RegExp) => (page: Page) => page.getByRole('button', { name });

/** After the start: each tap, the step that it belongs to, and the screen that the floor shows for it. */
const TAPS: [step: string, target: (page: Page) => Locator, floor: FloorScreen][] = [
  ['main menu', byId('order-tile-icon-ca'), 'sections'],
  ['menu of 500', byId('menu-tile-doughnuts'), 'tiles'],
  ['product', byId('menu-tile-maple-dip'), 'product'],
  ['add to cart', byId('product-main-button'), 'tiles'],
  ['cart', byId('menu-review-order-button'), 'cart'],
  ['change of store', byId('back-button'), 'tiles'],
  ['change of store', byId('sticky-store-address-info'), 'stores'],
  ['change of store', button(/65 Front Street West/), 'stores'],
  ['change of store', button(/^Order$/), 'stores'],
  ['change of store', button('Change restaurant'), 'stores'],
  ['change of store', byId('pickupmode-take-out'), 'tiles'],
];
const STEPS = ['start', ...TAPS.map(([step]) => step)];

const [appFolder, floorFolder] = [buildAppAsOneScript(), buildPage('orderFloor.tsx')].map(compileAhead);
const backend = await startBackend();
const app = await serveApp(getAppSettings(backend.addresses), appFolder);
const browser = await chromium.launch({
  executablePath: await findChromium(),
  // The second flag keeps compiled functions in memory.
  args: ['--js-flags=--jitless --no-flush-bytecode'],
});

/** Nobody reads the console on a phone. Here each message would go to Playwright, with its call stack. */
function silenceConsole() {
  for (const level of ['debug', 'info', 'log', 'warn'] as const) console[level] = () => {};
}

async function openPage(baseURL: string, counts: boolean) {
  const context = await browser.newContext({
    baseURL,
    viewport: { width: 390, height: 844 },
    locale: 'en-CA',
  });
  context.setDefaultTimeout(60_000);
  await context.addInitScript(markFirstRunAsDone);
  await context.addInitScript(silenceConsole);
  if (counts) await context.addInitScript(countComponents);
  return context.newPage();
}

/** Chromium caches compiled scripts at the second visit. */
async function visitTwice(page: Page) {
  for (let visit = 0; visit < 2; visit++) await measure(browser, page, () => page.goto('/'));
}

/**
 * Finds the button before measuring, because Playwright runs scripts in the page for that. And clears the memory, or a
 * step would pay for what those before it have left behind.
 */
async function tap(page: Page, locator: Locator) {
  const target = locator.locator('visible=true').last();
  await target.click({ trial: true });
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
  await page.requestGC();
  return measure(browser, page, () => page.mouse.click(x + width / 2, y + height / 2));
}

async function runApp(counts: boolean) {
  backend.world.reset();
  const page = await openPage(app.address, counts);
  await startWithStore(page);
  await shareLocation(page);
  mailSignInLink(backend.world, 'robin@example.com', 'Your sign-in link');
  const { pathname, search } = new URL(backend.world.outbox.messages[0]?.link ?? '');
  await page.goto(pathname + search);
  await page.getByRole('heading', { name: 'Robin' }).waitFor();
  await visitTwice(page);
  await page.goto('about:blank');
  backend.world.disturbances.delay({ ms: SERVER_DELAY_MS });
  const costs = [await measure(browser, page, () => page.goto('/'))];
  for (const [, target] of TAPS) costs.push(await tap(page, target(page)));
  await page.getByTestId('sticky-store-address-info').getByText('65 Front Street West').last().waitFor();
  await page.context().close();
  return costs;
}

async function runFloor(appCosts: Cost[], counts: boolean) {
  const screens: FloorScreen[] = ['home', ...TAPS.map(([, , screen]) => screen)];
  const steps = screens.map(
    (screen, index): FloorStep => ({
      screen,
      questions: [
        ...new Map(appCosts[index]?.questions.map((each) => [each.url + each.body, each])).values(),
      ],
    }),
  );
  const floor = await serveApp(
    { steps, images: `${backend.addresses.content}/images/kelmlocal/kelm` },
    floorFolder,
  );
  const page = await openPage(floor.address, counts);
  await visitTwice(page);
  await page.goto('about:blank');
  const costs = [await measure(browser, page, () => page.goto('/'))];
  for (const _ of TAPS) costs.push(await tap(page, page.getByTestId('next')));
  await page.getByText('Maple Dip Doughnut').locator('visible=true').first().waitFor();
  await page.context().close();
  floor.stop();
  return costs;
}

interface Run {
  app: Cost[];
  floor: Cost[];
}

async function run(counts = false): Promise<Run> {
  const app = await runApp(counts);
  return { app, floor: await runFloor(app, counts) };
}

// Counting takes time too, the more the deeper a screen lies.
const counted = await run(true);
const timed: Run[] = [];
while (timed.length < RUNS) timed.push(await run());
await browser.close();
app.stop();
await backend.stop();

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

function summarise(step: string) {
  const ofStep = (costs: Cost[]) => costs.filter((_, index) => STEPS[index] === step);
  const time = (side: keyof Run) =>
    Math.round(median(timed.map((each) => sum(ofStep(each[side]).map(({ ms }) => ms)))));
  const longest = timed.map(({ app }) => Math.max(...ofStep(app).map(({ longestTaskMs }) => longestTaskMs)));
  const components = (side: keyof Run) => sum(ofStep(counted[side]).map((cost) => cost.components));
  return {
    'app ms': time('app'),
    'floor ms': time('floor'),
    ratio: Number((time('app') / time('floor')).toFixed(1)),
    'longest task ms': Math.round(median(longest)),
    components: components('app'),
    'floor’s components': components('floor'),
    requests: sum(ofStep(counted.app).map(({ questions }) => questions.length)),
  };
}

console.table(Object.fromEntries(STEPS.map((step) => [step, summarise(step)])));
process.exit(0);
