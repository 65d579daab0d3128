import { setTimeout } from 'node:timers/promises';
import type { Page } from '@playwright/test';
import type { Backend } from '../../backend/start.ts';
import { type Answer, type Call, deliver, holdCalls } from './calls.ts';
import type { Mishap, Trap } from './plan.ts';
import type { Story } from './story.ts';

const TOKEN_HEADERS = ['authorization', 'vq-auth-token'];
const UNAVAILABLE = {
  status: 503,
  contentType: 'application/json',
  body: Buffer.from('{"message":"Service unavailable"}'),
};

/** Runs in the page. The browser's own offline mode would also keep the app's files away, which a phone has. */
function followSwitch() {
  if (window === window.top)
    Object.defineProperty(navigator, 'onLine', { get: () => sessionStorage.getItem('line') !== 'offline' });
}

function flipSwitch(state: 'online' | 'offline') {
  sessionStorage.setItem('line', state);
  dispatchEvent(new Event(state));
}

/** Runs in the page. */
function setVisibility(visibilityState: DocumentVisibilityState) {
  Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true });
  document.dispatchEvent(new Event('visibilitychange'));
}

interface Tap {
  page: Page;
  backend: Backend;
  story: Story;
  traps: Trap[];
  restart: () => Promise<void>;
  goBack: () => Promise<void>;
}

/** Intercepts the app's requests and carries out the planned disturbances. */
export async function tapLine({ page, backend, story, traps, restart, goBack }: Tap) {
  const { clock } = backend.world;
  const waiting = traps.map((trap) => ({ ...trap }));
  const underWay = new Set<Promise<unknown>>();
  const failing = new Set<{ origin: string }>();
  let [outages, sprung, inTransit, naps] = [0, 0, 0, 0];

  /** On the world's clock, so that a waiting guest can skip it. */
  const pause = (ms: number) => new Promise<void>((resolve) => clock.after(ms, resolve));

  await page.addInitScript(followSwitch);
  /** A page that is restarting hears nothing, so it is told again. */
  const tellPhone = (state: 'online' | 'offline', triesLeft = 20): Promise<void> =>
    page.evaluate(flipSwitch, state).catch(async (error: unknown) => {
      if (triesLeft === 0) throw error;
      await setTimeout(100);
      return tellPhone(state, triesLeft - 1);
    });

  const turnScreen = (state: DocumentVisibilityState) => page.evaluate(setVisibility, state);

  async function goOffline(call: Call, ms: number) {
    outages += 1;
    await tellPhone('offline');
    await Promise.allSettled([call.abort(), pause(ms)]);
    outages -= 1;
    if (outages > 0) return;
    await tellPhone('online');
    story.tell('the phone is online again');
  }

  async function carry(call: Call) {
    inTransit += 1;
    const answer = await deliver(call).finally(() => {
      inTransit -= 1;
    });
    story.tell(`  ${call.name} reaches the servers: ${answer.status}`);
    return answer;
  }

  /** Gives this answer, and then none for a while. */
  async function breakDown(call: Call, ms: number, answer: Answer) {
    const failure = { origin: call.url.origin };
    failing.add(failure);
    await Promise.allSettled([call.answer(answer), pause(ms / 4)]);
    failing.delete(failure);
  }

  const mishaps: Record<Mishap, (call: Call, ms: number) => Promise<unknown>> = {
    lostAnswer: (call) => carry(call).then(call.abort),
    noAnswer: carry,
    async slowAnswer(call, ms) {
      const answer = await carry(call);
      await pause(ms);
      await call.answer(answer);
    },
    async slowRequest(call, ms) {
      await pause(ms);
      await call.answer(await carry(call));
    },
    async lateArrival(call, ms) {
      await call.abort();
      await pause(ms);
      await carry(call);
    },
    serverFailure: (call, ms) => breakDown(call, ms, UNAVAILABLE),
    // What was asked holds, but whatever the app reads next fails.
    failedRefresh: async (call, ms) => breakDown(call, ms, await carry(call)),
    offlineBefore: goOffline,
    offlineAfter: (call, ms) => carry(call).then(() => goOffline(call, ms)),
    // Shortens the tokens, because the servers treat a broken token like an expired one.
    async expiredToken(call) {
      for (const name of TOKEN_HEADERS) call.headers[name] &&= call.headers[name].slice(0, -4);
      await call.answer(await carry(call));
    },
    restartOnTheWay: (call, ms) => Promise.all([restart(), pause(2 * ms).then(() => carry(call))]),
    restartUnanswered: (call) => carry(call).then(restart),
    // A phone soon cuts the connections of an app in the background.
    async background(call, ms) {
      naps += 1;
      await Promise.allSettled([turnScreen('hidden'), carry(call), pause(10 * ms)]);
      await Promise.allSettled([call.abort(), turnScreen('visible')]);
      naps -= 1;
    },
    async backButton(call, ms) {
      await goBack();
      await mishaps.slowAnswer(call, ms);
    },
  };

  function takeTrap({ name, headers }: Call) {
    const hasToken = TOKEN_HEADERS.some((header) => headers[header]);
    const index = waiting.findIndex((trap) => {
      if (!name.includes(trap.request ?? '')) return false;
      trap.after -= 1;
      return trap.after < 0 && (hasToken || trap.mishap !== 'expiredToken');
    });
    return index < 0 ? undefined : waiting.splice(index, 1)[0];
  }

  async function meet(call: Call) {
    if (outages > 0) return call.abort();
    if (failing.values().some(({ origin }) => origin === call.url.origin)) return call.answer(UNAVAILABLE);
    const trap = takeTrap(call);
    if (!trap) return call.answer(await carry(call));
    story.disturb(trap.mishap, `${call.name} (${trap.ms} ms)`);
    sprung += 1;
    return mishaps[trap.mishap](call, trap.ms).finally(() => {
      sprung -= 1;
    });
  }

  await holdCalls(page, Object.values(backend.addresses), (call) => {
    const met = meet(call)
      // The page that asked may be gone.
      .catch((error) => story.tell(`  ${call.name} ends early: ${error}`))
      .finally(() => underWay.delete(met));
    underWay.add(met);
  });

  return {
    isDisturbed: () => sprung > 0,
    isInBackground: () => naps > 0,
    /** True while a request is at the servers. That takes real time, which skipping the clock doesn't shorten. */
    isBusy: () => inTransit > 0,
    /** Cancels the remaining disturbances. Returns true when no request is open any more. */
    hasSettled() {
      waiting.length = 0;
      return underWay.size === 0;
    },
  };
}
