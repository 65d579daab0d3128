/** The state of a guest's offers, rewards and challenges, by their ids. */
export interface LoyaltyAccount {
  activated: Set<string>;
  /** The time at which each was redeemed. */
  used: Map<string, Date>;
  /** Surprises, prizes, and personal offers and rewards. */
  given: Set<string>;
  /** The index of each completed step, by challenge. */
  steps: Map<string, Set<number>>;
  /** The reward tier that was chosen before the guest began to bank points. */
  lastTier?: string;
}

export const newLoyaltyAccount = (): LoyaltyAccount => ({
  activated: new Set(),
  used: new Map(),
  given: new Set(),
  steps: new Map(),
});
