/** The game service's rules. */
import type {
  Reward,
  UsedPowerUps,
  UserProfile,
  UserState,
} from '../../src/vq-word-challenge-app/src/api/wire.ts';
import type { Player, Track } from '../world/books/wordGame.ts';
import { TOWN_TIME_ZONE } from '../world/time/townTime.ts';

export const DAILY = 'daily';
const LEVELS_A_DAY = 5;
/**
 * The order matters: levelRewards goes round this list by index.
 */
const HINTS = ['powerupSingleLetter', 'powerupMultiLetter', 'powerupFullWord'] as const;

export interface GameEvent {
  key: string;
  endsAt: number;
}

/** Days since 1970, as the town counts them. */
export const dayOf = (time: Date) =>
  Date.parse(time.toLocaleDateString('en-CA', { timeZone: TOWN_TIME_ZONE })) / 86_400_000;

/**
 * Each call builds fresh objects, since completeLevel changes the inventory and the counts in
 * place.
 */
export const newPlayer = (): Player => ({
  tracks: {},
  inventory: { powerupSingleLetter: 3, powerupMultiLetter: 3, powerupFullWord: 3 },
  used: { powerupSingleLetterUsed: 0, powerupMultiLetterUsed: 0, powerupFullWordUsed: 0 },
  streak: { current: 0, previous: 0, longest: 0 },
  rewards: new Map(),
});

/** The track as it stands today. */
export function trackOf(player: Player, group: string, now: Date): Track {
  // A group that was never played starts from zero. Nothing is written back here; completeLevel
  // stores the result.
  const { progress = 0, day, progressAtDawn = 0 } = player.tracks[group] ?? {};
  // On a new day the progress so far becomes the progress at dawn. A track left yesterday at 12,
  // with 7 at dawn, reads as 12 and 12 today. A track without a day is treated the same way.
  return { progress, day: dayOf(now), progressAtDawn: day === dayOf(now) ? progressAtDawn : progress };
}

/**
 * Counted from dawn, not from current progress, or the limit would move on with every level: 7 at
 * dawn opens levels up to 12 all day.
 */
export const latestUnlocked = (track: Track) => track.progressAtDawn + LEVELS_A_DAY;

/** A day without a level ends the streak. */
function streakOf({ streak }: Player, now: Date) {
  // Last played on day 100, the streak still stands on day 101 and is lost on day 102.
  const isLost = streak.day !== undefined && dayOf(now) - streak.day > 1;
  // Returns a copy for a lost streak and leaves the player as it was, so merely looking at the
  // state changes nothing.
  return isLost ? { ...streak, current: 0, previous: streak.current } : streak;
}

/** A new player has no daily progress yet; an event is listed from its start. */
export function stateOf(player: Player, events: readonly GameEvent[], now: Date): UserState {
  const daily = trackOf(player, DAILY, now);
  const special = events.map(({ key, endsAt }) => ({
    key,
    track: trackOf(player, key, now),
    timeLeftSeconds: Math.max(Math.floor((endsAt - now.getTime()) / 1000), 0),
  }));
  const streak = streakOf(player, now);
  return {
    levelGroupsProgress: {
      ...(daily.progress > 0 && { [DAILY]: daily.progress }),
      ...Object.fromEntries(special.map(({ key, track }) => [key, track.progress])),
    },
    levelGroupsMetadata: [
      { levelGroupId: DAILY, latestLevelUnlocked: latestUnlocked(daily) },
      ...special.map(({ key, track, timeLeftSeconds }) => ({
        levelGroupId: key,
        latestLevelUnlocked: latestUnlocked(track),
        timeLeftSeconds,
      })),
    ],
    inventory: player.inventory,
    currentDailyStreak: streak.current,
    previousDailyStreak: streak.previous,
  };
}

export const profileOf = (player: Player, now: Date): UserProfile => ({
  totalLevelsCompleted: Object.values(player.tracks).reduce((sum, { progress }) => sum + progress, 0),
  totalPowerupSingleLetterUsed: player.used.powerupSingleLetterUsed,
  totalPowerupMultiLetterUsed: player.used.powerupMultiLetterUsed,
  totalPowerupFullWordUsed: player.used.powerupFullWordUsed,
  longestDailyStreak: player.streak.longest,
  currentDailyStreak: streakOf(player, now).current,
});

/** Gives the streak's points on every third day. */
function countDay(player: Player, now: Date): Reward[] {
  const streak = streakOf(player, now);
  // Only the first level of a day counts, whatever its group.
  if (streak.day === dayOf(now)) return [];
  // With a current streak of 2 from yesterday this makes 3, which brings the 25 points; after a
  // lost streak it makes 1.
  const current = streak.current + 1;
  player.streak = {
    current,
    previous: streak.current,
    longest: Math.max(streak.longest, current),
    day: dayOf(now),
  };
  return current % 3 === 0 ? [{ type: 'kelmsRewardsPoints', rewardSource: 'streak', quantity: 25 }] : [];
}

/** Every second level brings a hint; every tenth, and an event's last, points. */
function levelRewards(level: number, isLast: boolean): Reward[] {
  // Level 2 gives the first hint, 4 the second, 6 the third, and 8 the first again. For odd levels
  // the index is no whole number and finds nothing, but the last line drops that hint.
  const hint: Reward = { type: HINTS[(level / 2 - 1) % HINTS.length], rewardSource: 'level', quantity: 1 };
  const points: Reward = { type: 'kelmsRewardsPoints', rewardSource: 'level', quantity: isLast ? 50 : 10 };
  // Level 10 brings both a hint and 10 points. A last level brings 50 points, once, even if it is
  // also a tenth.
  return [...(level % 2 === 0 ? [hint] : []), ...(isLast || level % 10 === 0 ? [points] : [])];
}

/** Books the group's next level. */
export function completeLevel(
  player: Player,
  group: string,
  used: UsedPowerUps,
  isLast: boolean,
  now: Date,
): Reward[] {
  // The caller must have checked that the next level is unlocked; nothing here refuses it.
  const track = trackOf(player, group, now);
  const level = track.progress + 1;
  player.tracks[group] = { ...track, progress: level };
  const rewards = [...levelRewards(level, isLast), ...countDay(player, now)];
  for (const hint of HINTS) {
    // Capped at what the player holds before this level's reward, so the inventory can't fall
    // below zero and a hint just won can't pay for the level that won it.
    const spent = Math.min(used[`${hint}Used`], player.inventory[hint]);
    player.used[`${hint}Used`] += spent;
    // Holding 3, spending 2 and winning 1 at level 8 leaves 2.
    player.inventory[hint] += (rewards.find(({ type }) => type === hint)?.quantity ?? 0) - spent;
  }
  // Kept so that saving the level again can repeat the same rewards without booking them twice.
  player.rewards.set(`${group}/${level}`, rewards);
  return rewards;
}
