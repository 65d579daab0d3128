import type { Browser, BrowserType, Page } from '@playwright/test';
import { markFirstRunAsDone } from '../../tests/browser/support/firstRun.ts';

/** A browser remembers every move of its clock, and replays them all in each new page. */
const JOURNEYS_PER_BROWSER = 25;

/** Runs in the page. Animations last as long as ever, in a fifth of the frames. */
function drawFewerFrames() {
  const FRAME_MS = 80;
  const due = new Map<number, FrameRequestCallback>();
  let lastId = 0;
  let isAsked = false;
  function draw() {
    const now = performance.now();
    isAsked = false;
    for (const id of [...due.keys()]) {
      const callback = due.get(id);
      due.delete(id);
      try {
        callback?.(now);
      } catch (error) {
        reportError(error);
      }
    }
  }
  window.requestAnimationFrame = (callback) => {
    if (!isAsked) setTimeout(draw, FRAME_MS);
    isAsked = true;
    lastId += 1;
    due.set(lastId, callback);
    return lastId;
  };
  window.cancelAnimationFrame = (id) => void due.delete(Number(id));
}

/** Runs in the page. It is laid out and takes presses as ever, but the browser needn't paint it. */
function paintNothing() {
  const sheet = new CSSStyleSheet();
  sheet.replaceSync('html { opacity: 0 } [role="progressbar"] * { animation: none !important }');
  document.adoptedStyleSheets = [sheet];
}

/** Runs in the page. The browser's own limit on a request runs in real time, and would miss the clock's skips. */
function timeRequestsByTheClock() {
  const { send } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.send = function (body) {
    if (this.timeout > 0) {
      const timer = setTimeout(() => {
        this.dispatchEvent(new ProgressEvent('timeout'));
        this.abort();
      }, this.timeout);
      this.addEventListener('loadend', () => clearTimeout(timer));
    }
    send.call(this, body);
  };
}

export async function photograph(page: Page, path: string) {
  await page.evaluate('document.adoptedStyleSheets = []');
  await page.screenshot({ path });
}

/**
 * Fetching and compiling the app anew would cost more than the journey itself. So journeys share a browser and its
 * caches. Each gets a new page and empty storage.
 */
export function createPhones(chromium: BrowserType, address: string) {
  let shared: { browser: Browser; spare: Page } | undefined;
  let journeys = 0;

  async function launch() {
    await shared?.browser.close();
    const browser = await chromium.launch();
    const context = await browser.newContext({ baseURL: address });
    const spare = await context.newPage();
    await spare.goto('/metadata.json');
    return { browser, spare };
  }

  return {
    async take() {
      if (!shared || journeys % JOURNEYS_PER_BROWSER === 0) shared = await launch();
      journeys += 1;
      const context = shared.spare.context();
      const session = await context.newCDPSession(shared.spare);
      await session.send('Storage.clearDataForOrigin', {
        origin: address,
        storageTypes: 'local_storage,indexeddb,cookies',
      });
      await session.detach();
      await shared.spare.evaluate(markFirstRunAsDone);
      await context.clock.install();
      const page = await context.newPage();
      for (const script of [drawFewerFrames, paintNothing, timeRequestsByTheClock])
        await page.addInitScript(script);
      return page;
    },
    close: () => shared?.browser.close(),
  };
}
