import { randomBytes } from 'node:crypto';
import type { Inventory, Reward, UsedPowerUps } from '../../../src/vq-word-challenge-app/src/api/wire.ts';

export interface Track {
  /** The last level completed. */
  progress: number;
  /** The day on which it was last played, and the progress at that day's start. */
  day?: number;
  progressAtDawn: number;
}

export interface Player {
  tracks: Record<string, Track>;
  inventory: Inventory;
  used: UsedPowerUps;
  streak: { current: number; previous: number; longest: number; day?: number };
  /** What each saved level brought, by "group/level". */
  rewards: Map<string, Reward[]>;
}

export const wordGameBook = () => ({
  secret: randomBytes(32),
  tokenSeconds: 3600,
  /** By the guest's id. */
  players: new Map<string, Player>(),
  /** Several may run at once. */
  events: [{ key: 'halloween_2023', endsAt: Date.now() + 5 * 24 * 60 * 60 * 1000 }],
});
