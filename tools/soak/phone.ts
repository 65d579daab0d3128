import type { Browser, BrowserType, Page } from '@playwright/test';
import { markFirstRunAsDone } from '../../tests/browser/support/firstRun.ts';
import type { Language } from './words.ts';

/**
 * A browser keeps a list of all changes of its clock and repeats them in each new page, which gets slower and slower.
 */
const JOURNEYS_PER_BROWSER = 25;

/** Runs in the page. Animations take the same time but draw only every fifth frame. */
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

/** Runs in the page. Makes it transparent, which saves the browser the painting. Layout and presses work as usual. */
function paintNothing() {
  const sheet = new CSSStyleSheet();
  sheet.replaceSync('html { opacity: 0 } [role="progressbar"] * { animation: none !important }');
  document.adoptedStyleSheets = [sheet];
}

/** Runs in the page. Replaces the browser's request timeout, which would ignore that the clock is moved on. */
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

/** Runs in the page. */
export function speak(language: Language) {
  Object.defineProperty(navigator, 'language', { value: `${language}-CA` });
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
    const context = await browser.newContext({ baseURL: address, hasTouch: true });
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
