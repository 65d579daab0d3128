/*
 * Offers the game's sounds to components as one function per cue, along with the mute setting. The
 * functions lead to a single cue player that lives as long as the provider, while the mute setting
 * lives in the store.
 */
import { createContext, type PropsWithChildren, use, useEffect, useState } from 'react';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { toggleIsMuted as setMuted } from '../store/appSlice';
import { useAppDispatch, useAppSettings } from '../store/hooks';
import { createCuePlayer, type Sounds } from './cuePlayer';
import { AUDIO_ACTIONS, type Cue } from './soundFiles';

/**
 * Takes `play` as a parameter so that the silent default context and the real provider share one
 * set of functions.
 */
const cueOperations = (play: (cue: Cue) => void) => ({
  playClosePopSound: () => play(AUDIO_ACTIONS.CLOSE_POP),
  playDailyStreakProgressSound: () => play(AUDIO_ACTIONS.DAILY_STREAK_PROGRESS),
  playLevelCompletedSound: () => play(AUDIO_ACTIONS.LEVEL_COMPLETED),
  playLevelWelcomeSound: () => play(AUDIO_ACTIONS.LEVEL_WELCOME),
  playOpenPopSound: () => play(AUDIO_ACTIONS.OPEN_POP),
  playPowerUp1Sound: () => play(AUDIO_ACTIONS.POWER_UP1),
  playPowerUp2Sound: () => play(AUDIO_ACTIONS.POWER_UP2),
  playPowerUp3Sound: () => play(AUDIO_ACTIONS.POWER_UP3),
  playClickSound: () => play(AUDIO_ACTIONS.REGULAR_CLICK),
  playRewardSound: () => play(AUDIO_ACTIONS.REWARD),
  playLetterSwipeSound: () => play(AUDIO_ACTIONS.LETTER_SWIPE),
  playLettersShuffleSound: () => play(AUDIO_ACTIONS.LETTERS_SHUFFLE),
  playWordFoundSound: () => play(AUDIO_ACTIONS.WORD_FOUND),
  playWordNotFoundSound: () => play(AUDIO_ACTIONS.WORD_NOT_FOUND),
});

/**
 * Outside the provider the sounds do nothing, so a component can call them without a check.
 */
const SoundContext = createContext({
  ...cueOperations(() => {}),
  isMuted: false,
  toggleIsMuted: async (_isMuted?: boolean) => {},
});

export const useSoundContext = () => use(SoundContext);

/** Stands inside the game's store. */
export function SoundProvider({ loadedSounds, reloadSound, children }: PropsWithChildren<Sounds>) {
  const dispatch = useAppDispatch();
  const { isMuted } = useAppSettings();
  // The player keeps this one function, and reads the current sounds and mute setting through it
  // at each play.
  const getSettings = useStableCallback(() => ({ loadedSounds, reloadSound, isMuted }));
  // Created once: a new player on every render would forget its open window and the sound it last
  // played.
  const [player] = useState(() => createCuePlayer(getSettings));
  // `player.cancel` is the cleanup, so a cue still held back isn't played after unmounting.
  useEffect(() => player.cancel, [player]);

  async function toggleIsMuted(value?: boolean) {
    dispatch(setMuted(value));
    // The setting only holds back later cues, so a sound already playing has to be stopped as
    // well.
    await player.stop();
  }
  return (
    <SoundContext value={{ ...cueOperations(player.request), isMuted, toggleIsMuted }}>
      {children}
    </SoundContext>
  );
}
