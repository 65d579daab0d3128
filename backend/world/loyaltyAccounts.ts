/** Where a guest stands with the offers, all by their ids. */
export interface LoyaltyAccount {
  activated: Set<string>;
  /** When each was used up. */
  used: Map<string, Date>;
  /** Surprises, and the personal offers and rewards. */
  given: Set<string>;
  /** The steps done of each challenge, by their place. */
  steps: Map<string, Set<number>>;
  /** The tier to come back to after banking points. */
  lastTier?: string;
}

export const newLoyaltyAccount = (): LoyaltyAccount => ({
  activated: new Set(),
  used: new Map(),
  given: new Set(),
  steps: new Map(),
});
