/*
 * Drives the cue player with fake sounds and fake timers, and reads what was played and stopped,
 * in order, from `heard`.
 */
import { createCuePlayer } from './cuePlayer';
import type { Cue } from './soundFiles';

/**
 * `failures` is shared by all the sounds and counts down with each replay, including that of a
 * reloaded sound.
 */
function setUp({ isMuted = false, failures = 0 } = {}) {
  const heard: string[] = [];
  const soundOf = (cue: Cue) => ({
    isLoaded: () => true,
    async replay() {
      if (failures-- > 0) throw new Error('The speaker is busy');
      heard.push(cue);
    },
    stop: async () => void heard.push(`stop ${cue}`),
    unload() {},
  });
  const reloadSound = jest.fn(async (cue: Cue) => soundOf(cue));
  const loadedSounds = { REGULAR_CLICK: soundOf('REGULAR_CLICK'), WORD_FOUND: soundOf('WORD_FOUND') };
  // A fixed window of 200 ms makes the tests independent of the platform's default.
  return { heard, reloadSound, player: createCuePlayer(() => ({ loadedSounds, reloadSound, isMuted }), 200) };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// `LETTER_SWIPE` is replaced by `WORD_FOUND` while the window is open, and so isn't heard.
it('plays the first and the last cue of a window, one after the other', async () => {
  const { heard, player } = setUp();
  for (const cue of ['REGULAR_CLICK', 'LETTER_SWIPE', 'WORD_FOUND'] as const) player.request(cue);
  await jest.advanceTimersByTimeAsync(199);
  expect(heard).toEqual(['REGULAR_CLICK']);
  await jest.advanceTimersByTimeAsync(1);
  expect(heard).toEqual(['REGULAR_CLICK', 'stop REGULAR_CLICK', 'WORD_FOUND']);
});

// With four failures, tries 1 to 3 use the known sound, try 4 a reloaded one, and try 5 succeeds.
// With nine, all five tries fail, again with a single reload.
it.each([
  ['a sound that is missing', 'REWARD', {}, true, 1],
  ['a sound that fails four times', 'WORD_FOUND', { failures: 4 }, true, 1],
  ['a sound that always fails', 'WORD_FOUND', { failures: 9 }, false, 1],
  ['a muted game', 'WORD_FOUND', { isMuted: true }, false, 0],
] as const)('copes with %s', async (_, cue, settings, isHeard, reloads) => {
  const { heard, player, reloadSound } = setUp(settings);
  player.request(cue);
  await jest.advanceTimersByTimeAsync(0);
  expect(heard.includes(cue)).toBe(isHeard);
  expect(reloadSound).toHaveBeenCalledTimes(reloads);
});
