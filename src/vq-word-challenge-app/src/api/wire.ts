/** What goes between the game and its service. The miniature server is typed by this file, too. */

export interface Inventory {
  powerupSingleLetter: number;
  powerupMultiLetter: number;
  powerupFullWord: number;
}

export interface UsedPowerUps {
  powerupSingleLetterUsed: number;
  powerupMultiLetterUsed: number;
  powerupFullWordUsed: number;
}

interface LevelGroupMetadata {
  /** "daily", or an event's key. */
  levelGroupId: string;
  latestLevelUnlocked: number;
  timeLeftSeconds?: number | null;
}

export interface UserState {
  /** The last level completed in each group. */
  levelGroupsProgress?: Partial<Record<string, number>>;
  levelGroupsMetadata?: LevelGroupMetadata[];
  inventory: Inventory;
  currentDailyStreak?: number;
  previousDailyStreak?: number;
}

export interface UserProfile {
  totalLevelsCompleted?: number;
  totalPowerupSingleLetterUsed?: number;
  totalPowerupMultiLetterUsed?: number;
  totalPowerupFullWordUsed?: number;
  longestDailyStreak?: number;
  currentDailyStreak?: number;
}

export interface Reward {
  type: keyof Inventory | 'kelmsRewardsPoints';
  rewardSource: 'level' | 'streak';
  quantity: number;
}

export interface ProgressReply {
  rewards: Reward[];
  userState: UserState;
  userProfile: UserProfile;
}

/** The status with which a level of an event that has ended is refused. */
export const EVENT_OVER = 410;
