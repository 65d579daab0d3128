import type { ServiceMode } from '../../../src/api/main/generated/schema.ts';
import type { Text } from '../menu/rows.ts';

// The tables of the loyalty programme. The content system's documents and the servers' prices come from the same rows.

export type Benefit =
  /** One of these items costs so many cents. `opens` is the item or picker that the app shows for the offer. */
  | { kind: 'price'; items: readonly string[]; opens: string; cents: number }
  | { kind: 'amount'; cents: number }
  | { kind: 'percent'; percent: number };

/** What an order must be like. */
interface Conditions {
  minimumCents?: number;
  serviceMode?: ServiceMode;
  paymentMethods?: readonly string[];
}

interface Row {
  id: string;
  name: Text;
  description: Text;
  /** By its name in the catalogue of pictures. */
  picture: string;
}

export interface DealRow extends Row {
  benefit: Benefit;
  conditions?: Conditions;
}

/** An offer that a guest activates, or opens with a promo code. */
export interface CouponRow extends DealRow {
  /** Counted from today, so that the town always has offers. One that has ended has less than none. */
  daysLeft: number;
  promoCode?: string;
  /** Only for guests who have won it. */
  isPrize?: boolean;
}

export interface ChallengeRow extends Row {
  daysLeft: number;
  points: number;
  /** A product category to buy from for each step, or null where any order will do. */
  steps: readonly (string | null)[];
}

/** An offer of the loyalty engine, which the app applies to the cart. */
export interface EngineOfferRow extends DealRow {
  isStackable?: boolean;
  /** Only for guests who were given it. */
  kind?: 'surprise' | 'personal';
}

/** An offer of the engine by which a guest who was given it gets a larger size for the price of the smaller. */
export interface UpsizeRow extends Row {
  swaps: readonly { from: string; to: string }[];
}

export interface TierRow extends Row {
  points: number;
  /** The items and pickers that the points pay for. */
  entries: readonly string[];
}
