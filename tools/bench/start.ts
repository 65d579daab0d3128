/**
 * `npm run bench:start`: how long the app takes to a home page that answers, and how much script that takes, beside
 * a floor: the same libraries with nothing of ours. The two take turns, each time in a browser that knows neither.
 */
import { type Browser, chromium } from '@playwright/test';
import { startBackend } from '../../backend/start.ts';
import { getAppSettings } from '../../tests/browser/support/appSettings.ts';
import { markFirstRunAsDone } from '../../tests/browser/support/firstRun.ts';
import { serveApp } from '../../tests/browser/support/serveApp.ts';
import { findChromium } from '../chromium.ts';
import { buildApp, buildPage } from './builds.ts';
import { median } from './median.ts';

const RUNS = 9;

interface Start {
  /** From the request for the page until its first button can be pressed. */
  ms: number;
  scriptKb: number;
}

/** Runs in the page. */
const waitForButton = () =>
  new Promise<Start>((resolve) => {
    const look = () => {
      const button = document.querySelector('[role=button]');
      const { x = 0, y = 0, width = 0, height = 0 } = button?.getBoundingClientRect() ?? {};
      const top = button && document.elementFromPoint(x + width / 2, y + height / 2);
      if (!button || !top || !button.contains(top)) return requestAnimationFrame(look);
      const scripts = performance
        .getEntriesByType('resource')
        .filter(({ name }) => name.endsWith('.js')) as PerformanceResourceTiming[];
      const bytes = scripts.reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);
      resolve({ ms: performance.now(), scriptKb: bytes / 1024 });
    };
    look();
  });

async function measure(browser: Browser, address: string): Promise<Start> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'en-CA' });
  await context.addInitScript(markFirstRunAsDone);
  const page = await context.newPage();
  await page.goto(address, { waitUntil: 'commit' });
  const start = await page.evaluate(waitForButton);
  await context.close();
  return start;
}

const summarise = (starts: Start[]): Start => ({
  ms: median(starts.map(({ ms }) => ms)),
  scriptKb: median(starts.map(({ scriptKb }) => scriptKb)),
});

const [appFolder, floorFolder] = [buildApp(), buildPage('startFloor.tsx')];
const backend = await startBackend();
const app = await serveApp(getAppSettings(backend.addresses), appFolder);
const floor = await serveApp({}, floorFolder);
const browser = await chromium.launch({ executablePath: await findChromium() });

const starts: { app: Start[]; floor: Start[] } = { app: [], floor: [] };
// The first round warms up the browser and the servers.
for (let run = 0; run <= RUNS; run++) {
  const round = { floor: await measure(browser, floor.address), app: await measure(browser, app.address) };
  if (run === 0) continue;
  starts.floor.push(round.floor);
  starts.app.push(round.app);
}

await browser.close();
app.stop();
floor.stop();
await backend.stop();

const result = { app: summarise(starts.app), floor: summarise(starts.floor) };
const describe = ({ ms, scriptKb }: Start) => `${ms.toFixed(0)} ms, ${scriptKb.toFixed(0)} KB of script`;
console.log(`home page: ${describe(result.app)}`);
console.log(`floor:     ${describe(result.floor)}`);
console.log(`time ratio:   ${(result.app.ms / result.floor.ms).toFixed(2)}`);
console.log(`script ratio: ${(result.app.scriptKb / result.floor.scriptKb).toFixed(2)}`);
process.exit(0);
