/**
 * Names the game's cues and ties each one to its sound file. The cue type is drawn from the values
 * of this table, and `soundFiles` must have an entry for each of them, so a new cue without a file
 * doesn't compile.
 */
export const AUDIO_ACTIONS = {
  CLOSE_POP: 'CLOSE_POP',
  DAILY_STREAK_PROGRESS: 'DAILY_STREAK_PROGRESS',
  LEVEL_COMPLETED: 'LEVEL_COMPLETED',
  LEVEL_WELCOME: 'LEVEL_WELCOME',
  OPEN_POP: 'OPEN_POP',
  POWER_UP1: 'POWER_UP1',
  POWER_UP2: 'POWER_UP2',
  POWER_UP3: 'POWER_UP3',
  REGULAR_CLICK: 'REGULAR_CLICK',
  REWARD: 'REWARD',
  LETTER_SWIPE: 'LETTER_SWIPE',
  LETTERS_SHUFFLE: 'LETTER_SHUFFLE',
  WORD_FOUND: 'WORD_FOUND',
  WORD_NOT_FOUND: 'WORD_NOT_FOUND',
} as const;

/**
 * Built from the values, not the keys. The two differ for `LETTERS_SHUFFLE`, whose cue is
 * `LETTER_SHUFFLE`, and that is the key `soundFiles` needs.
 */
export type Cue = (typeof AUDIO_ACTIONS)[keyof typeof AUDIO_ACTIONS];

/** `npm run game-assets` makes them. */
export const soundFiles: Record<Cue, number> = {
  CLOSE_POP: require('./sounds/SFX_ClosePop.wav'),
  DAILY_STREAK_PROGRESS: require('./sounds/SFX_DailyStreakProgress.wav'),
  LEVEL_COMPLETED: require('./sounds/SFX_LevelComplete.wav'),
  LEVEL_WELCOME: require('./sounds/SFX_WelcomeLevel.wav'),
  OPEN_POP: require('./sounds/SFX_OpenPop.wav'),
  POWER_UP1: require('./sounds/SFX_PowerUp1.wav'),
  POWER_UP2: require('./sounds/SFX_PowerUp2.wav'),
  POWER_UP3: require('./sounds/SFX_PowerUp3.wav'),
  REGULAR_CLICK: require('./sounds/SFX_ButtonClick.wav'),
  REWARD: require('./sounds/SFX_Reward.wav'),
  LETTER_SWIPE: require('./sounds/SFX_LetterSwipe.wav'),
  LETTER_SHUFFLE: require('./sounds/SFX_Shuffle.wav'),
  WORD_FOUND: require('./sounds/SFX_WordFound.wav'),
  WORD_NOT_FOUND: require('./sounds/SFX_WordNotFound.wav'),
};
