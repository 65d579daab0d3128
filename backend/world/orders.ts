import type { Order as OrderAnswer } from '../../src/api/main/generated/schema.ts';

/** What offers and rewards take off an order, and what it uses up when it is placed. */
export interface Deals {
  offerIds: string[];
  offerCents: number;
  /** One for each unit that points pay for. */
  rewardIds: string[];
  rewardCents: number;
  pointsUsed: number;
}

/** An order as the app reads it, and what the servers need beside that. */
export interface Order extends OrderAnswer {
  guestId: string;
  deals: Deals;
  committedAt?: Date;
  /** The KelmCard that has paid. */
  kelmCardId?: string;
  /** Undoes what the order has used up and brought. */
  giveBackPoints?: () => void;
  /** Calls off what is still to happen to it. */
  callOff?: () => void;
  /** By which the store opens a catering order. */
  storeToken?: string;
}
