import type { Browser, Page, Request } from '@playwright/test';

/** A question to one of the servers, in the form that `fetch` takes. */
export interface Question {
  url: string;
  method: string;
  headers: Record<string, string>;
  body: string | null;
}

export interface Cost {
  /** CPU time of the page's main thread. Unlike the elapsed time it hardly depends on other load. */
  ms: number;
  longestTaskMs: number;
  components: number;
  questions: Question[];
}

interface Fiber {
  type: unknown;
  flags: number;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
}

/**
 * Runs in the page before React, and counts rendered components through the interface for React's developer tools.
 */
export function countComponents() {
  const PERFORMED_WORK = 1;
  const counter = { componentsDrawn: 0 };
  const visit = (first: Fiber | null) => {
    for (let fiber = first; fiber; fiber = fiber.sibling) {
      if (fiber.flags & PERFORMED_WORK && typeof fiber.type !== 'string') counter.componentsDrawn += 1;
      if (fiber.child !== fiber.alternate?.child) visit(fiber.child);
    }
  };
  Object.assign(globalThis, {
    counter,
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberRoot: (_: number, root: { current: Fiber }) => visit(root.current),
    },
  });
}

/** Runs in the page. */
function takeCount() {
  const { counter } = globalThis as { counter?: { componentsDrawn: number } };
  const count = counter?.componentsDrawn ?? 0;
  if (counter) counter.componentsDrawn = 0;
  return count;
}

const QUIET_MS = 1500;

/** Ends when the page has asked for no answer and no script, and has had nothing to do, for a while. */
async function settle(page: Page, open: Set<Request>, asked: Request[]) {
  let count: number;
  do {
    count = asked.length;
    await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve, { timeout: 5000 })));
    await page.waitForTimeout(QUIET_MS);
  } while (open.size > 0 || asked.length > count);
}

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  dur?: number;
  tdur?: number;
  args?: { name?: string };
}

function readTasks(trace: Buffer) {
  const events: TraceEvent[] = JSON.parse(trace.toString()).traceEvents;
  const pageThreads = events.filter(({ args }) => args?.name === 'CrRendererMain');
  return events
    .filter(({ name }) => name === 'RunTask')
    .filter((task) => pageThreads.some(({ pid, tid }) => pid === task.pid && tid === task.tid))
    .map(({ dur = 0, tdur = 0 }) => ({ elapsedMs: dur / 1000, cpuMs: tdur / 1000 }));
}

/** Leaves out analytics and the open request to the flag service. */
const isQuestion = (request: Request) =>
  ['fetch', 'xhr'].includes(request.resourceType()) &&
  !/\/collect\/|\/flags.*\bsince\b/.test(request.url() + request.postData());

/**
 * Measures an action until the page is idle again. `act` must not run scripts in the page, because they would be
 * measured too.
 */
export async function measure(browser: Browser, page: Page, act: () => Promise<unknown>): Promise<Cost> {
  const asked: Request[] = [];
  const open = new Set<Request>();
  const onRequest = (request: Request) => {
    if (!isQuestion(request) && request.resourceType() !== 'script') return;
    asked.push(request);
    open.add(request);
  };
  const onEnd = (request: Request) => void open.delete(request);

  const session = await page.context().newCDPSession(page);
  await page.evaluate(takeCount);
  page.on('request', onRequest).on('requestfinished', onEnd).on('requestfailed', onEnd);
  await browser.startTracing(page, { categories: ['disabled-by-default-devtools.timeline'] });
  // Started last, so that it counts nothing that happened before the trace.
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  await act();
  await settle(page, open, asked);
  const { metrics } = await session.send('Performance.getMetrics');
  const ms = (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN) * 1000;
  await session.detach();
  const tasks = readTasks(await browser.stopTracing());
  page.off('request', onRequest).off('requestfinished', onEnd).off('requestfailed', onEnd);

  if (tasks.reduce((sum, { elapsedMs }) => sum + elapsedMs, 0) < ms * 0.8) {
    console.warn('The trace lost tasks: the longest may be among them.');
  }

  return {
    ms,
    // The clock for CPU time can lag behind over many tasks, and count what it missed into one that was short.
    longestTaskMs: Math.max(0, ...tasks.map(({ elapsedMs, cpuMs }) => Math.min(elapsedMs, cpuMs))),
    components: await page.evaluate(takeCount),
    questions: asked.filter(isQuestion).map((request) => ({
      url: request.url(),
      method: request.method(),
      headers: request.headers(),
      body: request.postData(),
    })),
  };
}
