/*
 * Decides which of the requested cues are played, and tries again when playing fails. `request`
 * plays a cue at once and opens a window, `play` repeats `playOnce` up to its limit, and the
 * settings are read afresh for each try.
 */
import type { Sound } from '@/platform/sound/soundTypes';
import { isAndroid } from '../layout/platform';
import { reportFailure } from '../report';
import type { Cue } from './soundFiles';

export interface Sounds {
  loadedSounds: Partial<Record<Cue, Sound>>;
  /** Gives the new sound, or nothing when it can't be loaded. */
  reloadSound: (cue: Cue) => Promise<Sound | undefined>;
}

const MOST_TRIES = 5;
const RELOAD_BEFORE_TRY = 4;

/** Plays one cue at a time. Of those asked for within one window, the first and the last are heard. */
export function createCuePlayer(
  getSettings: () => Sounds & { isMuted: boolean },
  windowMs = isAndroid ? 800 : 200,
) {
  let last: Sound | undefined;
  let window: ReturnType<typeof setTimeout> | undefined;
  let held: Cue | undefined;

  async function playOnce(cue: Cue, mustReload: boolean) {
    const { loadedSounds, reloadSound } = getSettings();
    const known = loadedSounds[cue];
    const sound = known?.isLoaded() && !mustReload ? known : await reloadSound(cue);
    // Returns rather than throws, so a sound that can't be loaded isn't tried again.
    if (!sound?.isLoaded()) return reportFailure(`Failed to load sound for key "${cue}"`);
    if (last?.isLoaded()) await last.stop();
    // Asked again here because the game may have been muted while the sound was loading or
    // stopping.
    if (getSettings().isMuted) return;
    last = sound;
    await sound.replay();
  }

  async function play(cue: Cue) {
    for (let attempt = 1; attempt <= MOST_TRIES; attempt++) {
      try {
        return await playOnce(cue, attempt === RELOAD_BEFORE_TRY);
      } catch (error) {
        reportFailure(`Error playing sound ${cue}`, error);
      }
    }
  }

  function request(cue: Cue) {
    // Cues at 0, 50 and 150 ms with a window of 200: the first plays at 0, the third replaces the
    // second and plays at 200, opening a window until 400.
    if (window) {
      held = cue;
      return;
    }
    window = setTimeout(() => {
      const next = held;
      [window, held] = [undefined, undefined];
      if (next) request(next);
    }, windowMs);
    void play(cue);
  }

  return {
    request,
    stop: async () => last?.stop().catch((error) => reportFailure('Error toggling mute state:', error)),
    cancel() {
      clearTimeout(window);
      [window, held] = [undefined, undefined];
    },
  };
}
