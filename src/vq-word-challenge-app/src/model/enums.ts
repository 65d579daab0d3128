/*
 * Defines the fixed names of the game as constant objects, with types made from their values. Code
 * can thus use a value at run time and have it checked as a union. Several values are also keys in
 * other data, so changing one means changing that data too.
 */
import type { ValueOf } from '@/core/utils/types';

export const GameModeEnum = { DailyPuzzle: 'dailyPuzzle', EventPuzzle: 'eventPuzzle' } as const;
export type GameMode = ValueOf<typeof GameModeEnum>;

/**
 * These values are also the folder names in the level paths, as in "daily/en_CA".
 */
export const LocaleEnum = { enUS: 'en_US', enCA: 'en_CA', frCA: 'fr_CA' } as const;
export type Locale = ValueOf<typeof LocaleEnum>;

/**
 * `Home` is 0 and therefore falsy, so compare pages with `===`, not by truth.
 */
export const PageEnum = { Home: 0, Game: 1 } as const;
export type Page = ValueOf<typeof PageEnum>;

export const DailyLevelsKey = { DAILY: 'daily' } as const;
export const dailyLevelKey = DailyLevelsKey.DAILY;

/** If a player has started several events, the last one in this list is active. */
export const EventLevelsKey = {
  HALLOWEEN_2023: 'halloween_2023',
  HOCKEY_SEASON_2023: 'hockey_season_2023',
  HEARTY_BOWLS_2023: 'hearty_bowls_2023',
  PUMPKIN_SPICE_TEST_CAMPAIGN: 'pumpkin_spice_test_campaign',
  NATIONAL_COFFEE_DAY_2023: 'national_coffee_day_2023',
  PUMPKIN_SPICE_2023: 'pumpkin_spice_2023',
  XMAS_2023: 'xmas_2023',
} as const;
/**
 * A new event also needs an entry in `eventsMetadataMap`, or the type check fails.
 */
export type EventKey = ValueOf<typeof EventLevelsKey>;

/**
 * `listGains` compares these with the reward types in a reply and uses the first three as
 * inventory keys, so they must match the reply's spelling.
 */
export const PowerUpPlayEnum = {
  PowerUpFullWord: 'powerupFullWord',
  PowerUpMultiLetter: 'powerupMultiLetter',
  PowerUpSingleLetter: 'powerupSingleLetter',
  RewardPoints: 'kelmsRewardsPoints',
} as const;
export type PowerUpType = ValueOf<typeof PowerUpPlayEnum>;

export const PowerUpRewardSourceEnum = { Level: 'level', Streak: 'streak' } as const;
export type RewardSource = ValueOf<typeof PowerUpRewardSourceEnum>;

/** The daily level that a new player begins with. */
export const FTUE_START_LEVEL = 1;
