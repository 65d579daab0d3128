/*
 * Plays whole levels against a real store and the device storage, with only the service's answers
 * made up. Before each test a player with two daily levels behind them stands in a fresh level 3,
 * with 2 single-letter, 1 multi-letter and 1 word hint. The tests then follow what must not get
 * lost or be counted twice: hints whose save failed, answers that arrive late, events that
 * overlap, and the game kept on the phone. The clock is a fake one, so a save ends only when a
 * test moves the time on.
 */
import { HttpError } from '@/platform/services/http';
import { deviceStore } from '@/platform/storage/deviceStore';
import { waitInterval } from '../api/waits';
import type { ProgressReply, UserState } from '../api/wire';
import { type EventKey, PageEnum } from '../model/enums';
import { getEventLevelConfig } from '../model/levelCatalogue';
import { toggleIsMuted } from './appSlice';
import { completeLevel, selectCompletion } from './completeLevel';
import { gameActions, getCurrentGameState } from './gameSlice';
import { setCurrentPage } from './globalSlice';
import { flushAppState, keepOnDevice } from './persistence';
import {
  backToLobby,
  hintsLeft,
  invokeLetterHint,
  invokeWordHint,
  openLevel,
  reachLetter,
  releaseWheel,
  startLevel,
} from './playActions';
import { beginSession, catchUpWithService, updateGameStateFromAPI } from './playerActions';
import { refreshState } from './refreshState';
import { createGameStore, type GameStore } from './store';

/**
 * The state of a player who has finished `daily` levels: `stateAfter(2)` makes level 3 the current
 * one. The streak is given the same number.
 */
const stateAfter = (daily: number, singles = 2): UserState => ({
  levelGroupsProgress: { daily },
  levelGroupsMetadata: [{ levelGroupId: 'daily', latestLevelUnlocked: 5 }],
  inventory: { powerupSingleLetter: singles, powerupMultiLetter: 1, powerupFullWord: 1 },
  currentDailyStreak: daily,
});
/**
 * The answer to saving daily level 3 after one single-letter hint: progress 3, and 1 such hint
 * left of the 2 at the start.
 */
const reply: ProgressReply = {
  rewards: [{ type: 'kelmsRewardsPoints', rewardSource: 'streak', quantity: 25 }],
  userState: stateAfter(3, 1),
  userProfile: {},
};

const noneUsed = { powerupSingleLetterUsed: 0, powerupMultiLetterUsed: 0, powerupFullWordUsed: 0 };

let store: GameStore;
/**
 * Reads the store anew at each call. Don't keep the result over a dispatch, as it would show the
 * puzzle from before.
 */
const puzzle = (of = store) => getCurrentGameState(of.getState().game);
/**
 * Fills in the words without swiping. It doesn't save; that takes a `completeLevel`.
 */
const solve = () => store.dispatch(gameActions.updateSelectedWords(puzzle().levelConfig!.possibleWords));
/**
 * Goes through `openLevel`, not `startLevel`, so words already found in the same level stay.
 */
const openEvent = (eventKey: EventKey, levelId = 1) =>
  store.dispatch(openLevel('eventPuzzle', getEventLevelConfig({ levelId, locale: 'en_CA', eventKey })!));

/**
 * Swipes a word letter by letter. The wheel must hold all its letters, each as often as the word
 * needs it.
 */
function swipe(word: string) {
  const letters = [...puzzle().levelConfig!.wordSoupLetters];
  for (const letter of word) {
    const index = letters.indexOf(letter);
    // Blanked, not removed: a doubled letter then finds its second place, and the other indexes
    // stay valid.
    letters[index] = '';
    store.dispatch(reachLetter(index, []));
  }
  return store.dispatch(releaseWheel());
}

// The storage is cleared before `keepOnDevice` reads it, or the game of the test before would come
// back. The fake clock starts last, after the awaited storage work.
beforeEach(async () => {
  await deviceStore.clear();
  store = createGameStore();
  await keepOnDevice(store);
  store.dispatch(beginSession('robin'));
  store.dispatch(updateGameStateFromAPI(stateAfter(2)));
  store.dispatch(startLevel({ levelId: 3, locale: 'en_CA' }));
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

it('takes a word once, shakes it the second time and refuses others', () => {
  const [word = ''] = puzzle().levelConfig!.possibleWords;
  // The middle swipe has two letters, one less than the shortest word, and so isn't even looked
  // up.
  expect([swipe(word), swipe([...word].sort().join('').slice(0, 2)), swipe(word)]).toEqual([
    'found',
    'tooShort',
    'repeated',
  ]);
  expect(puzzle()).toMatchObject({ selectedWords: [word], repeatedWord: word, selectedLettersIndexes: [] });
});

it('spends hints until none is left, and none on a full grid', () => {
  // The third press finds 2 - 2 = 0 hints left and does nothing.
  for (let press = 0; press < 3; press++) store.dispatch(invokeLetterHint(1));
  expect(puzzle().selectedLetterHints).toHaveLength(2);
  solve();
  store.dispatch(invokeLetterHint(3));
  store.dispatch(invokeWordHint());
  // In the order of `hintsLeft`: 2 - 2, 1 - 0 and 1 - 0. The last two hints found nothing to
  // reveal on the solved grid and weren't charged.
  expect(Object.values(hintsLeft).map((left) => left(store.getState()))).toEqual([0, 1, 1]);
});

it('saves a level once, and takes over inventory and points with the answer', async () => {
  const save = jest.fn().mockResolvedValue(reply);
  store.dispatch(invokeLetterHint(1));
  solve();
  store.dispatch(completeLevel(save));
  store.dispatch(completeLevel(save));
  // The save answers at once, yet the level counts as saving for 1250 ms. The two steps of 1249
  // and 1 pin that boundary.
  await jest.advanceTimersByTimeAsync(1249);
  expect(selectCompletion(store.getState())?.status).toBe('saving');
  await jest.advanceTimersByTimeAsync(1);
  await store.dispatch(completeLevel(save));

  // One call for three dispatches: the second came during the save, the third after it was
  // completed.
  expect(save.mock.calls).toEqual([
    ['daily', 3, { powerupSingleLetterUsed: 1, powerupMultiLetterUsed: 0, powerupFullWordUsed: 0 }, 2],
  ]);
  expect(selectCompletion(store.getState())).toMatchObject({ status: 'completed', isNewStreak: true });
  // The hint isn't charged twice. The answer's inventory is 1 and the used count is back at 0, so
  // 1 is left; with the old count it would be 0.
  expect([
    hintsLeft.singleLetter(store.getState()),
    store.getState().user.points,
    puzzle().currentLevel,
  ]).toEqual([1, 25, 4]);
});

// An answer without a `userState` counts as a failed request just like a lost connection, status
// 410 as an expired event, and a missing `save` as the user's error. The second save succeeds
// without solving again, which shows that the words were kept.
it.each([
  ['failedRequest', () => Promise.reject(new Error('No connection'))],
  ['failedRequest', async () => ({ rewards: [] }) as never],
  ['eventExpired', () => Promise.reject(new HttpError('http://game', 410, {}))],
  ['userError', undefined],
])('keeps the grid after "%s", and saves it again', async (errorType, save) => {
  solve();
  store.dispatch(completeLevel(save));
  await jest.advanceTimersByTimeAsync(1250);
  expect(selectCompletion(store.getState())).toMatchObject({ status: 'failed', errorType });
  store.dispatch(completeLevel(async () => reply));
  await jest.advanceTimersByTimeAsync(1250);
  expect(selectCompletion(store.getState())?.status).toBe('completed');
});

// Three ways to learn that the service did store level 3 although its answer was lost. Each brings
// the state of `reply`, with progress 3 and an inventory already lowered to 1.
it.each([
  [
    'a new start of the game',
    async () => {
      store.dispatch(updateGameStateFromAPI(reply.userState));
      store.dispatch(catchUpWithService());
      expect(puzzle()).toMatchObject({ levelConfig: { id: 4 }, selectedWords: [] });
    },
  ],
  [
    'the lobby',
    async () => {
      store.dispatch(setCurrentPage(PageEnum.Home));
      await store.dispatch(refreshState(async () => reply.userState));
    },
  ],
  [
    'the save of an event’s level',
    async () => {
      openEvent('xmas_2023');
      solve();
      const save = jest.fn().mockResolvedValue(reply);
      store.dispatch(completeLevel(save));
      await jest.advanceTimersByTimeAsync(1250);
      // The hint was used in the daily level, so it isn't sent along with the event's.
      expect(save).toHaveBeenCalledWith('xmas_2023', 1, noneUsed, 2);
    },
  ],
])('charges hints once when a save went through unanswered, and %s tells of it', async (_, comeBack) => {
  store.dispatch(invokeLetterHint(1));
  solve();
  store.dispatch(completeLevel(() => Promise.reject(new Error('No connection'))));
  await jest.advanceTimersByTimeAsync(1250);
  // 2 available less 1 used, as no answer has told of the charge yet.
  expect(hintsLeft.singleLetter(store.getState())).toBe(1);
  await comeBack();
  // Now 1 available less 0 used. Had the used hint not been settled, it would be charged again and
  // leave 0.
  expect(hintsLeft.singleLetter(store.getState())).toBe(1);
});

it('sends a hint with its own level again when the service never got it', async () => {
  store.dispatch(invokeLetterHint(1));
  solve();
  const save = jest.fn().mockRejectedValueOnce(new Error('No connection'));
  store.dispatch(completeLevel(save));
  await jest.advanceTimersByTimeAsync(1250);
  openEvent('xmas_2023');
  store.dispatch(invokeWordHint());
  solve();
  // Daily progress is still 2, so level 3 never arrived and its hint stays owed. The event's own
  // level is confirmed with 1.
  const userState = { ...stateAfter(2), levelGroupsProgress: { daily: 2, xmas_2023: 1 } };
  store.dispatch(completeLevel(save.mockResolvedValueOnce({ ...reply, userState })));
  await jest.advanceTimersByTimeAsync(1250);
  // The daily grid is still solved from before, so it can be saved again without `solve`.
  store.dispatch(gameActions.setGameMode('dailyPuzzle'));
  store.dispatch(completeLevel(save.mockResolvedValueOnce(reply)));
  await jest.advanceTimersByTimeAsync(1250);
  // Group and level, then the single-letter, multi-letter and word hints. Each hint travels with
  // the level it was used in, also on the second try.
  expect(save.mock.calls.map(([group, level, used]) => [group, level, ...Object.values(used)])).toEqual([
    ['daily', 3, 1, 0, 0],
    ['xmas_2023', 1, 0, 0, 1],
    ['daily', 3, 1, 0, 0],
  ]);
  expect(store.getState().game.usedPowerUps).toEqual(noneUsed);
});

it('still charges a hint that was used in another level while a save was on its way', async () => {
  store.dispatch(invokeLetterHint(1));
  solve();
  store.dispatch(completeLevel(async () => reply));
  openEvent('xmas_2023');
  store.dispatch(invokeWordHint());
  await jest.advanceTimersByTimeAsync(1250);
  // The answer settles the single-letter hint that was sent, but not the word hint used during the
  // 1250 ms of waiting.
  expect(Object.values(store.getState().game.usedPowerUps)).toEqual([0, 0, 1]);
});

// Daily progress 4 gives level 5, which is within the 5 unlocked; progress 5 gives level 6, which
// isn't. The event's level 1 would be unlocked, but its metadata carries no time left.
it.each([
  ['the puzzle while the level is open', 'dailyPuzzle', 4, PageEnum.Game],
  ['the lobby past the day’s last level', 'dailyPuzzle', 5, PageEnum.Home],
  ['the lobby once the event has ended', 'eventPuzzle', 4, PageEnum.Home],
] as const)('comes back from the puzzle page to %s', (_, mode, daily, page) => {
  store.dispatch(gameActions.setGameMode(mode));
  store.dispatch(
    updateGameStateFromAPI({
      ...stateAfter(daily),
      levelGroupsProgress: { daily, xmas_2023: 0 },
      levelGroupsMetadata: ['daily', 'xmas_2023'].map((id) => ({ levelGroupId: id, latestLevelUnlocked: 5 })),
    }),
  );
  store.dispatch(catchUpWithService());
  expect(store.getState().global.currentPage).toBe(page);
});

it('learns in the lobby how far the player may go today, unless a save has just told it', async () => {
  const read = async () => stateAfter(7);
  await store.dispatch(refreshState(read));
  // The level is open and unsolved, so `selectIsAtRest` is false and the state read, which would
  // give level 8, is dropped.
  expect(puzzle().currentLevel).toBe(3);
  store.dispatch(backToLobby());
  await store.dispatch(refreshState(read));
  expect(puzzle().currentLevel).toBe(8);

  store.dispatch(startLevel({ levelId: 8, locale: 'en_CA' }));
  solve();
  // Has to start before the save, so that it remembers the completion from before. Its reading
  // says 7 and ends after the save began; taking it over would lead back from level 9 to 8.
  const refreshed = store.dispatch(refreshState(() => waitInterval(1250).then(read)));
  store.dispatch(completeLevel(async () => ({ ...reply, userState: stateAfter(8) })));
  await jest.advanceTimersByTimeAsync(1250);
  await refreshed;
  expect(puzzle().currentLevel).toBe(9);
});

describe('when a later event begins during a level of another', () => {
  // Both events run. The earlier is at level 4 of 9 unlocked, the later at level 1 of 8, so the
  // numbers tell which of them was chosen.
  const both: UserState = {
    ...stateAfter(2),
    levelGroupsProgress: { daily: 2, halloween_2023: 3, xmas_2023: 0 },
    levelGroupsMetadata: ['halloween_2023', 'xmas_2023'].map((levelGroupId, index) => ({
      levelGroupId,
      latestLevelUnlocked: 9 - index,
      timeLeftSeconds: 600,
    })),
  };
  it('saves the level for its own event, and leads on in that', async () => {
    openEvent('halloween_2023', 3);
    solve();
    const save = jest.fn().mockResolvedValue({ ...reply, userState: both });
    store.dispatch(completeLevel(save));
    await jest.advanceTimersByTimeAsync(1250);
    expect(save.mock.calls[0]?.slice(0, 2)).toEqual(['halloween_2023', 3]);
    expect(selectCompletion(store.getState())?.status).toBe('completed');
    // The later event is already in the answer, but the one that was played wins.
    expect(puzzle()).toMatchObject({
      activeEventKey: 'halloween_2023',
      currentLevel: 4,
      latestLevelUnlocked: 9,
    });
  });

  it('opens the later one’s first level at the next start', () => {
    openEvent('halloween_2023');
    // No played event is passed here, unlike after a save, so the later one is taken.
    store.dispatch(updateGameStateFromAPI(both));
    store.dispatch(catchUpWithService());
    expect(puzzle().levelConfig).toMatchObject({ id: 1, eventKey: 'xmas_2023' });
  });
});

it('opens the first level to a player without any progress', () => {
  // Without progress and metadata. The level 3 set before each test falls back to the first, which
  // is the least that `updateGameStateFromAPI` stores for daily levels.
  store.dispatch(updateGameStateFromAPI({ inventory: stateAfter(0).inventory }));
  expect(puzzle()).toMatchObject({ currentLevel: 1, latestLevelUnlocked: 1 });
});

// Both levels have the id 1, so the id alone can't tell whether the words still belong to the
// level. Opening the same event again must keep them.
it('doesn’t carry words from one event’s first level into another’s', () => {
  openEvent('xmas_2023');
  store.dispatch(invokeWordHint());
  openEvent('xmas_2023');
  expect(puzzle().selectedWords).toHaveLength(1);
  openEvent('halloween_2023');
  expect(puzzle().selectedWords).toEqual([]);
});

it('brings the game back at the next start, but not for the next guest', async () => {
  store.dispatch(invokeWordHint());
  store.dispatch(toggleIsMuted());
  const restart = async () => {
    const next = createGameStore();
    await keepOnDevice(next);
    return next;
  };
  const same = await restart();
  expect(puzzle(same)).toEqual(puzzle());
  // Only `app` and `game` are kept on the phone, so the page starts at its initial value.
  expect(same.getState()).toMatchObject({ app: { isMuted: true }, global: { currentPage: 0 } });

  // Clearing the game is itself a change that `keepOnDevice` writes, so the next start finds
  // nothing of the guest before.
  same.dispatch(beginSession('camille'));
  const other = await restart();
  expect(puzzle(other).selectedWords).toEqual([]);
  expect(other.getState().game.usedPowerUps.powerupFullWordUsed).toBe(0);
});

it('starts anew after a flush, while the running game goes on', async () => {
  await flushAppState();
  const restarted = createGameStore();
  await keepOnDevice(restarted);

  // A store that was never restored serves as the measure of an empty game.
  expect(restarted.getState().game).toEqual(createGameStore().getState().game);
  expect(puzzle().levelConfig).toBeDefined();
});
