import type { Order as OrderAnswer } from '../../src/api/main/generated/schema.ts';

/** An order as the app reads it, and what the servers need beside that. */
export interface Order extends OrderAnswer {
  guestId: string;
  committedAt?: Date;
  /** Calls off what is still to happen to it. */
  callOff?: () => void;
  /** By which the store opens a catering order. */
  storeToken?: string;
}
