import { setTimeout as pause } from 'node:timers/promises';
import type { Locator, Page } from '@playwright/test';
import type { Backend } from '../../backend/start.ts';
import { clearTheView, findTheWayBack, type Move, type Script } from './errand.ts';
import { tapLine } from './line.ts';
import type { Plan } from './plan.ts';
import type { Story } from './story.ts';

const LOOK_MS = 250;
const PRESS_TIMEOUT_MS = 3000;
/** Tries during a disturbance don't count. */
const MOST_MOVES = 50;
/** When nothing has happened for this long, the clocks skip ahead: the app's own waits last up to a minute. */
const IDLE_MS = 900;
/** Skips in a row grow, so that short waits still end in their order. */
const skipOf = (earlier: number) => Math.min(1000 * 2 ** earlier, 8000);
/** So many skips in a row are more than three minutes before one screen. */
const MOST_SKIPS = 25;
/** And so many are more than any of the app's waits. */
const LOST_SKIPS = 16;

/** How long a patient guest leaves the phone alone after a disturbance. */
const BREAK_MS = 70_000;

interface Outing {
  page: Page;
  backend: Backend;
  script: Script;
  plan: Plan;
  story: Story;
}

/** Holds each screen against the books of that moment. */
function createWitness({ script, story }: Outing) {
  let lastLines = new Set<string>();
  let showedFailure = false;
  const witness = {
    hasSeenSuccess: false,
    /** A toast about one try may still stand when the next succeeds. */
    hasMovedOn: false,
    see(text: string) {
      const lines = new Set(text.split('\n').filter((line) => line.trim()));
      const news = [...lines.difference(lastLines)].join(' | ');
      lastLines = lines;
      if (news) story.tell(`sees ${news.slice(0, 400)}`);
      script.watch?.(text);

      if (script.showsSuccess(text)) {
        witness.hasSeenSuccess = true;
        if (!script.isBooked()) story.find('success shown for a failure', news);
      }
      const failure = script.failure?.exec(text)?.[0];
      if (failure && !showedFailure) witness.hasMovedOn = false;
      if (failure && !witness.hasMovedOn && script.isBooked())
        story.find('failure shown for a success', failure);
      showedFailure = Boolean(failure);
    },
  };
  return witness;
}

/** A guest whose double press has led nowhere presses once the next time. */
const pressedTwice = new WeakSet<Move>();

async function press({ page, plan, story }: Outing, move: Move, target: Locator) {
  if (plan.doublePress === undefined || pressedTwice.has(move))
    return target.click({ timeout: PRESS_TIMEOUT_MS });
  await target.hover({ timeout: PRESS_TIMEOUT_MS });
  // The second press lands on whatever has come under the finger by then.
  for (const wait of [plan.doublePress, 0]) {
    await page.mouse.down();
    await page.mouse.up();
    await pause(wait);
  }
  pressedTwice.add(move);
  story.disturb('doublePress');
}

/** Runs in the page, where this is many times cheaper than as a locator. Gives -1 when none is in reach. */
function findLastInReach(targets: Element[], state: string) {
  const OUT_OF_REACH =
    '[aria-disabled="true"], [aria-busy="true"], :disabled, [aria-hidden="true"] *, [inert] *';
  const topDialog = [...document.querySelectorAll('[aria-modal="true"]')].at(-1) ?? document;
  return targets.findLastIndex((target) => {
    if (!target.matches(state) || target.matches(OUT_OF_REACH) || !topDialog.contains(target)) return false;
    const { width, height } = target.getBoundingClientRect();
    return width * height > 0 && target.checkVisibility({ visibilityProperty: true });
  });
}

/** Runs in the page. */
function isUnderFinger([target]: Element[]) {
  const isOnTop = () => {
    const { x, y, width, height } = target.getBoundingClientRect();
    return target.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  };
  if (!target || isOnTop()) return Boolean(target);
  target.scrollIntoView({ block: 'center', behavior: 'instant' });
  return isOnTop();
}

/** Runs in the page. To reach a button Playwright also scrolls what no finger can, such as a sheet's frame. */
function keepFramesInPlace() {
  const undo = ({ target }: Event) => {
    if (target instanceof Element && getComputedStyle(target).overflowY === 'hidden') target.scrollTop = 0;
  };
  addEventListener('scroll', undo, { capture: true });
}

/** Runs in the page. The search for a move is costly, so it waits for more than an animation's next frame. */
function noteChanges() {
  const observer = new MutationObserver((changes) => {
    if (changes.some(({ attributeName }) => attributeName !== 'style')) Reflect.set(window, 'isSeen', false);
  });
  observer.observe(document, { subtree: true, childList: true, attributes: true, characterData: true });
}

/** Runs in the page. */
function readScreen() {
  const hasChanged = !Reflect.get(window, 'isSeen');
  Reflect.set(window, 'isSeen', true);
  // biome-ignore lint/performance/useDomNodeTextContent: the guest reads what is drawn, line by line.
  return { text: document.body.innerText, hasChanged };
}

/** Makes the first move that the screen allows, if there is one. */
async function makeMove(outing: Outing, moves: Move[], text: string) {
  const { story } = outing;
  const wanted = moves.filter(({ when }) => when?.(text) ?? true);
  const places = await Promise.all(
    wanted.map(({ on, state = '*' }) => on.evaluateAll(findLastInReach, state)),
  );
  const first = places.findIndex((place) => place >= 0);
  if (first < 0) return false;
  const move = wanted[first];
  const target = move.on.nth(places[first]);
  if (!move.act && !(await target.evaluateAll(isUnderFinger))) return false;
  story.tell(`> ${move.on}`);
  await (move.act ? move.act(target) : press(outing, move, target));
  move.after?.();
  return true;
}

/**
 * A guest who looks at the screen and does the next sensible thing, until the app says that the errand is done. They
 * know nothing of the servers: told of a failure, or of nothing, they try again.
 */
export async function runErrand(outing: Outing) {
  const { page, backend, script, plan, story } = outing;
  const witness = createWitness(outing);
  let starting: Promise<unknown> = Promise.resolve();

  async function restart() {
    starting = starting.then(() => page.goto(script.entry, { waitUntil: 'commit' }));
    await starting;
    story.tell('the app starts');
  }

  // There is nothing to read between two runs of the app.
  const look = () =>
    starting.then(() => page.evaluate(readScreen)).catch(() => ({ text: '', hasChanged: true }));

  async function skipAhead(ms: number) {
    story.tell(`waits ${ms / 1000} s`);
    backend.world.clock.advance(ms);
    await page.clock.fastForward(ms);
  }

  await page.addInitScript(keepFramesInPlace);
  await page.addInitScript(noteChanges);
  const line = await tapLine({ page, backend, story, traps: plan.traps, restart });
  await restart();

  let [moves, calmMoves, skips, idleSince] = [0, 0, 0, Date.now()];
  let sitsOut = false;
  // The second half of a double press may have opened anything.
  const isLost = () => story.disturbances.has('doublePress') && skips >= LOST_SKIPS;
  const repertoire = [...clearTheView(page), ...script.moves, ...findTheWayBack(page, isLost)];
  for (;;) {
    const { text, hasChanged } = await look();
    const isIdle = Date.now() - idleSince > IDLE_MS;
    witness.see(text);
    if (witness.hasSeenSuccess && (await (script.isOver?.(text) ?? true))) break;
    if (calmMoves >= MOST_MOVES || skips >= MOST_SKIPS) {
      story.find(
        'no way on',
        `${skips ? 'stays at' : 'goes in circles at'} ${text.slice(-200).replace(/\n+/g, ' | ')}`,
      );
      break;
    }

    if (sitsOut && !line.isDisturbed()) {
      sitsOut = false;
      await skipAhead(BREAK_MS);
      // What the app has done meanwhile must get to the screen.
      await pause(IDLE_MS);
      continue;
    }
    sitsOut ||= plan.isPatient && line.isDisturbed();
    const hasMoved =
      !sitsOut &&
      (hasChanged || isIdle) &&
      (await makeMove(outing, repertoire, text).catch((error: Error) => {
        story.tell(`  in vain: ${error.message.split('\n')[0]}`);
        return false;
      }));
    if (hasMoved) {
      witness.hasMovedOn = true;
      [moves, skips, idleSince] = [moves + 1, 0, Date.now()];
      if (!line.isDisturbed()) calmMoves += 1;
      if (moves === plan.restart?.move) {
        await pause(plan.restart.ms);
        story.disturb('restart');
        await restart();
      }
    } else if (text && isIdle && !line.isBusy()) {
      await skipAhead(skipOf(skips));
      [skips, idleSince] = [skips + 1, Date.now()];
    }
    await pause(LOOK_MS);
  }

  while (!line.hasSettled()) {
    if (!line.isBusy()) await skipAhead(2000);
    await pause(LOOK_MS);
  }
  witness.see((await look()).text);
  return witness.hasSeenSuccess;
}
