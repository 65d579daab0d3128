/*
 * Turns the server's reply to a finished level into a list of what the player gained. `listGains`
 * makes the list, and `isHint` and `pointsFrom` let callers pick hints or points out of it.
 */
import type { ProgressReply } from '../api/wire';
import { PowerUpPlayEnum, PowerUpRewardSourceEnum, type PowerUpType, type RewardSource } from './enums';

/**
 * `Type` lets `isHint` narrow a gain to the hint types.
 */
export interface PowerUpGain<Type extends PowerUpType = PowerUpType> {
  type: Type;
  rewardSource: RewardSource;
  /** Of a hint, how many the player holds after the level. */
  quantity: number;
  /** How many this level brought. */
  diff: number;
}

const { PowerUpSingleLetter, PowerUpMultiLetter, PowerUpFullWord, RewardPoints } = PowerUpPlayEnum;
const { Level, Streak } = PowerUpRewardSourceEnum;

/**
 * Gives five entries in a fixed order: three hints, the level's points and the streak's points. An
 * entry stays in the list even when nothing was gained.
 */
export function listGains(
  { rewards, userState: { inventory } }: ProgressReply,
  points: number,
): PowerUpGain[] {
  const gain = (rewardSource: RewardSource, type: PowerUpType, quantity: number) => {
    // Type and source must both match, and the first match counts. With none, `diff` is 0.
    const grant = rewards.find((reward) => reward.type === type && reward.rewardSource === rewardSource);
    return { type, rewardSource, quantity, diff: grant?.quantity ?? 0 };
  };
  return [
    ...[PowerUpSingleLetter, PowerUpMultiLetter, PowerUpFullWord].map((type) =>
      gain(Level, type, inventory[type]),
    ),
    gain(Level, RewardPoints, points),
    gain(Streak, RewardPoints, points),
  ];
}

export type HintType = Exclude<PowerUpType, typeof RewardPoints>;

export const isHint = (gain: PowerUpGain): gain is PowerUpGain<HintType> => gain.type !== RewardPoints;

/**
 * Finds the entry even when its `diff` is 0, so a result does not mean that points were earned.
 */
export const pointsFrom = (gains: readonly PowerUpGain[], source: RewardSource) =>
  gains.find((gain) => !isHint(gain) && gain.rewardSource === source);
