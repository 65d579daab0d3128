import { setTimeout as pause } from 'node:timers/promises';
import type { ElementHandle, Page } from '@playwright/test';
import type { Backend } from '../../backend/start.ts';
import { CLEAR_THE_VIEW, type Move, type Script } from './errand.ts';
import { tapLine } from './line.ts';
import type { Plan } from './plan.ts';
import { byId, findFirst, hasPressedAnother, keepFramesInPlace, notePresses, readScreen } from './screen.ts';
import type { Story } from './story.ts';

const LOOK_MS = 250;
const TOAST_CLOSES_MS = 500;
const PRESS_TIMEOUT_MS = 3000;
/** Moves during a disturbance don't count. */
const MOST_MOVES = 50;
/**
 * If nothing changes on the screen for this long, the clocks are moved on, because the app may wait for up to a
 * minute.
 */
const IDLE_MS = 900;
/** Each skip in a row is longer than the one before. Short waits of the app still end in the right order. */
const skipOf = (earlier: number) => Math.min(1000 * 2 ** earlier, 8000);
/** So many skips in a row are over three minutes. Then the journey has failed with "no way on". */
const MOST_SKIPS = 25;
/**
 * After so many skips in a row, a guest who has pressed the wrong button restarts the app. No wait of the app is as
 * long.
 */
const LOST_SKIPS = 14;

/** How long a patient guest leaves the phone alone after a disturbance. */
const BREAK_MS = 70_000;

interface Outing {
  page: Page;
  backend: Backend;
  script: Script;
  plan: Plan;
  story: Story;
}

/** Compares what each screen says with what the servers have stored at that moment. */
function createWitness({ script, story }: Outing) {
  let lastLines = new Set<string>();
  let showedFailure = false;
  const witness = {
    hasSeenSuccess: false,
    /** True after another move. An old toast may then still be on the screen and doesn't count. */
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

/** Presses as the plan says, and knows what that has led to. */
function createFinger({ page, plan, story }: Outing) {
  /** A guest whose double press has led nowhere presses once the next time. */
  const pressedTwice = new Set<Move>();
  const finger = {
    /** True if the second press of a double press has hit another button. */
    hasSlipped: false,
    async press(move: Move, target: ElementHandle<HTMLElement>) {
      if (plan.doublePress === undefined || pressedTwice.has(move))
        return target.click({ timeout: PRESS_TIMEOUT_MS });
      await target.hover({ timeout: PRESS_TIMEOUT_MS });
      const { x, y, width, height } = (await target.boundingBox())!;
      // The second press lands on whatever has come under the finger by then.
      for (const wait of [plan.doublePress, 0]) {
        // The browser never confirms a press if the app restarts at that moment.
        await Promise.race([page.touchscreen.tap(x + width / 2, y + height / 2), pause(PRESS_TIMEOUT_MS)]);
        await pause(wait);
      }
      pressedTwice.add(move);
      story.disturb('doublePress');
      finger.hasSlipped ||= await hasPressedAnother(target).catch(() => false);
    },
  };
  return finger;
}

/**
 * A guest who looks at the screen and does the next sensible thing, until the app says that the errand is done. They
 * know nothing of the servers: told of a failure, or of nothing, they try again.
 */
export async function runErrand(outing: Outing) {
  const { page, backend, script, plan, story } = outing;
  const witness = createWitness(outing);
  const finger = createFinger(outing);
  const repertoire = [...CLEAR_THE_VIEW, ...script.moves];
  let starting: Promise<unknown> = Promise.resolve();

  async function restart() {
    starting = starting.then(() => page.goto(script.entry, { waitUntil: 'commit' }));
    await starting;
    story.tell('the app starts');
  }

  async function goBack() {
    const found = await findFirst(page, [byId('back-button')]);
    // In a browser, Escape stands for the phone's back button wherever something lies over the screen.
    await (found?.target.click({ timeout: PRESS_TIMEOUT_MS }) ?? page.keyboard.press('Escape'));
    story.tell('presses back');
    finger.hasSlipped = true;
  }

  // An empty text while the app is restarting.
  const look = () => starting.then(() => readScreen(page)).catch(() => '');

  /** Looks twice at a failure, because a toast that is closing can still be read. */
  async function lookClosely() {
    const text = await look();
    if (!script.failure?.test(text)) return text;
    await pause(TOAST_CLOSES_MS);
    return look();
  }

  const isDone = async (text: string) => witness.hasSeenSuccess && (await (script.isOver?.(text) ?? true));

  async function skipAhead(ms: number) {
    story.tell(`waits ${ms / 1000} s`);
    backend.world.clock.advance(ms);
    await page.clock.fastForward(ms);
  }

  for (const helper of [keepFramesInPlace, notePresses]) await page.addInitScript(helper);
  const line = await tapLine({ page, backend, story, traps: plan.traps, restart, goBack });
  await restart();

  let [moves, calmMoves, skips, idleSince] = [0, 0, 0, Date.now()];
  let sitsOut = false;
  let last: { move: Move; text: string; skips: number } | undefined;

  /** Makes the first move that the screen allows, if there is one. Tells whether it was a new one. */
  async function makeMove(text: string) {
    const wanted = repertoire.filter(({ when }) => when?.(text) ?? true);
    const sights = wanted.map(({ on }) => on);
    const found = await findFirst(page, sights);
    // Something may have appeared meanwhile, and the guest reads it before they press.
    if (!found || (await look()) !== text) return false;
    const move = wanted[found.index];
    // The same move isn't repeated at once, because the app may still be working on it.
    const isRepeat = last?.move === move && last.text === text;
    if (isRepeat && last?.skips === skips) return false;
    story.tell(`> ${move.on.name ?? move.on.selector}`);
    // A move of the errand itself means that the guest is back on the right way.
    if (!CLEAR_THE_VIEW.includes(move)) finger.hasSlipped = false;
    await (move.act ? move.act(found.target) : finger.press(move, found.target));
    move.after?.();
    witness.hasMovedOn = true;
    last = { move, text, skips: isRepeat ? skips : 0 };
    return !isRepeat;
  }

  for (;;) {
    const text = await lookClosely();
    witness.see(text);
    if (await isDone(text)) break;
    if (calmMoves >= MOST_MOVES || skips >= MOST_SKIPS) {
      story.find(
        'no way on',
        `${skips ? 'stays at' : 'goes in circles at'} ${text.slice(-200).replace(/\n+/g, ' | ')}`,
      );
      break;
    }

    if (finger.hasSlipped && skips >= LOST_SKIPS) {
      [finger.hasSlipped, skips] = [false, 0];
      story.disturb('strayed');
      await restart();
      continue;
    }
    if (sitsOut && !line.isDisturbed()) {
      sitsOut = false;
      await skipAhead(BREAK_MS);
      // Gives the app time to update the screen.
      await pause(IDLE_MS);
      continue;
    }
    sitsOut ||= plan.isPatient && line.isDisturbed();
    const hasMoved =
      !sitsOut &&
      !line.isInBackground() &&
      (await makeMove(text).catch((error: Error) => {
        story.tell(`  in vain: ${error.message.split('\n')[0]}`);
        return false;
      }));
    if (hasMoved) {
      [moves, skips, idleSince] = [moves + 1, 0, Date.now()];
      if (!line.isDisturbed()) calmMoves += 1;
      if (moves === plan.restart?.move) {
        await pause(plan.restart.ms);
        const latest = await lookClosely();
        witness.see(latest);
        if (await isDone(latest)) break;
        story.disturb('restart');
        await restart();
      }
    } else if (text && Date.now() - idleSince > IDLE_MS && !line.isBusy()) {
      await skipAhead(skipOf(skips));
      [skips, idleSince] = [skips + 1, Date.now()];
    }
    await pause(LOOK_MS);
  }

  while (!line.hasSettled()) {
    if (!line.isBusy()) await skipAhead(2000);
    await pause(LOOK_MS);
  }
  witness.see(await lookClosely());
  return witness.hasSeenSuccess;
}
