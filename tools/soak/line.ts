import { setTimeout as pause } from 'node:timers/promises';
import type { Page, Request, Route } from '@playwright/test';
import type { Backend } from '../../backend/start.ts';
import type { Mishap, Trap } from './plan.ts';
import type { Story } from './story.ts';

const TOKEN_HEADERS = ['authorization', 'vq-auth-token'];
/** Pictures, reports and the wait for a changed flag: no guest waits for them. */
const BACKGROUND = /\/images\/|\/collect\/|\/flags\?.*since=/;

/** A GraphQL operation or an action of a user pool by its name, anything else by method and path. */
function nameOf(request: Request) {
  const { pathname, searchParams } = new URL(request.url());
  return (
    searchParams.get('operationName') ??
    request.postData()?.match(/"operationName":"(\w+)"/)?.[1] ??
    request.headers()['x-amz-target']?.split('.').at(-1) ??
    `${request.method()} ${pathname}`
  );
}

/** Sent from here, a request reaches the servers whatever becomes of the phone meanwhile. */
async function deliver(request: Request, headers = request.headers()) {
  const body = request.postData() ?? undefined;
  const answer = await fetch(request.url(), { method: request.method(), headers, body });
  return {
    status: answer.status,
    contentType: answer.headers.get('content-type') ?? undefined,
    body: Buffer.from(await answer.arrayBuffer()),
  };
}

/** Runs in the page. The browser's own offline mode would also keep the app's files away, which a phone has. */
function followSwitch() {
  if (window === window.top)
    Object.defineProperty(navigator, 'onLine', { get: () => sessionStorage.getItem('line') !== 'offline' });
}

function flipSwitch(state: 'online' | 'offline') {
  sessionStorage.setItem('line', state);
  dispatchEvent(new Event(state));
}

interface Tap {
  page: Page;
  backend: Backend;
  story: Story;
  traps: Trap[];
  restart: () => Promise<void>;
}

/** Stands between the phone and the servers, and springs the traps. */
export async function tapLine({ page, backend, story, traps, restart }: Tap) {
  const waiting = traps.map((trap) => ({ ...trap }));
  const underWay = new Set<Promise<unknown>>();
  const failingUntil = new Map<string, number>();
  let outages = 0;
  let sprung = 0;

  await page.addInitScript(followSwitch);
  // Once more, when the app restarts in that moment.
  const tellPhone = (state: 'online' | 'offline') =>
    page.evaluate(flipSwitch, state).catch(() => page.evaluate(flipSwitch, state));

  async function goOffline(route: Route, ms: number) {
    outages += 1;
    await tellPhone('offline');
    await route.abort('internetdisconnected');
    await pause(ms);
    outages -= 1;
    if (outages > 0) return;
    await tellPhone('online');
    story.tell('the phone is online again');
  }

  const fail = (route: Route) => route.fulfill({ status: 503, json: { message: 'Service unavailable' } });

  async function carry(route: Route, headers?: Record<string, string>) {
    const answer = await deliver(route.request(), headers);
    story.tell(`  ${nameOf(route.request())} reaches the servers: ${answer.status}`);
    return answer;
  }

  const mishaps: Record<Mishap, (route: Route, ms: number) => Promise<unknown>> = {
    lostAnswer: (route) => carry(route).then(() => route.abort()),
    noAnswer: (route) => carry(route),
    async slowAnswer(route, ms) {
      const answer = await carry(route);
      await pause(ms);
      await route.fulfill(answer);
    },
    async slowRequest(route, ms) {
      await pause(ms);
      await route.fulfill(await carry(route));
    },
    async lateArrival(route, ms) {
      await route.abort();
      await pause(ms);
      await carry(route);
    },
    async serverFailure(route, ms) {
      failingUntil.set(new URL(route.request().url()).origin, Date.now() + ms / 4);
      await fail(route);
      await pause(ms / 4);
    },
    offlineBefore: goOffline,
    offlineAfter: (route, ms) => carry(route).then(() => goOffline(route, ms)),
    // The servers refuse a spoilt token as they do one that has run out on its way.
    async expiredToken(route) {
      const headers = route.request().headers();
      for (const name of TOKEN_HEADERS) headers[name] &&= headers[name].slice(0, -4);
      await route.fulfill(await carry(route, headers));
    },
    restartOnTheWay: (route, ms) => Promise.all([restart(), pause(2 * ms).then(() => carry(route))]),
    restartUnanswered: (route) => carry(route).then(restart),
  };

  function takeTrap(request: Request) {
    const hasToken = TOKEN_HEADERS.some((name) => request.headers()[name]);
    const index = waiting.findIndex((trap) => {
      if (!nameOf(request).includes(trap.request ?? '')) return false;
      trap.after -= 1;
      return trap.after < 0 && (hasToken || trap.mishap !== 'expiredToken');
    });
    return index < 0 ? undefined : waiting.splice(index, 1)[0];
  }

  async function meet(route: Route) {
    const request = route.request();
    if (outages > 0) return route.abort('internetdisconnected');
    if (Date.now() < (failingUntil.get(new URL(request.url()).origin) ?? 0)) return fail(route);
    const trap = takeTrap(request);
    if (!trap) return route.fulfill(await carry(route));
    story.disturb(trap.mishap, `${nameOf(request)} (${trap.ms} ms)`);
    sprung += 1;
    return mishaps[trap.mishap](route, trap.ms).finally(() => {
      sprung -= 1;
    });
  }

  const servers: string[] = Object.values(backend.addresses);
  await page.route(
    ({ origin, href }) => servers.includes(origin) && !BACKGROUND.test(href),
    (route) => {
      const met = meet(route)
        // The page that asked may be gone.
        .catch((error) => story.tell(`  ${nameOf(route.request())} ends early: ${error}`))
        .finally(() => underWay.delete(met));
      underWay.add(met);
    },
  );

  return {
    isDisturbed: () => sprung > 0,
    isQuiet: () => underWay.size === 0,
    /** Springs no more traps, and waits for whatever may still reach the servers. */
    async settle() {
      waiting.length = 0;
      await Promise.all(underWay);
    },
  };
}

export type Line = Awaited<ReturnType<typeof tapLine>>;
