import { randomUUID } from 'node:crypto';
import { BadRequest } from '../../servers/httpServer.ts';

/** The other side of money that enters or leaves our customers' accounts. These may go below zero. */
export const OUTSIDE = {
  banks: 'outside:banks',
  merchants: 'outside:merchants',
  rewards: 'outside:rewards',
  /** Money that has left one customer and not yet reached another. */
  held: 'outside:held',
} as const;

export interface Movement {
  id: string;
  /** Ids of accounts, or of `OUTSIDE`. */
  from: string;
  to: string;
  /** Above zero. */
  cents: number;
  at: Date;
  /** "fund", "spend", "p2p", "payment" …: each flow names its own. */
  kind: string;
  description: string;
  /** A pending movement already lessens what can be spent, but is in no balance. */
  isPending: boolean;
  /** Whatever else the flow wants to read back. */
  details: Record<string, unknown>;
}

export type NewMovement = Pick<Movement, 'from' | 'to' | 'cents' | 'kind' | 'description'> &
  Partial<Movement>;

/** Every cent that leaves one account reaches another, so all balances together are always zero. */
export class Ledger {
  #movements: Movement[] = [];
  #now: () => Date;
  #floorOf: (accountId: string) => number;

  /** `floorOf` says how low an account may go, and throws for one that doesn't exist. */
  constructor(now: () => Date, floorOf: (accountId: string) => number) {
    this.#now = now;
    this.#floorOf = floorOf;
  }

  move(given: NewMovement): Movement {
    const { from, to, cents } = given;
    if (!Number.isSafeInteger(cents) || cents <= 0) {
      throw new BadRequest('The amount must be a whole number of cents above zero.');
    }
    if (from === to) throw new BadRequest('Money moves between two accounts.');
    this.#floorOf(to);
    if (cents > this.availableIn(from)) throw new BadRequest('Insufficient funds.', 422);
    const movement = { id: randomUUID(), at: this.#now(), isPending: false, details: {}, ...given };
    this.#movements.push(movement);
    return movement;
  }

  /** Below zero on a card that has been used. */
  balanceOf(accountId: string): number {
    return this.#movements.reduce((sum, one) => sum + (one.isPending ? 0 : changeTo(accountId, one)), 0);
  }

  /** What is on its way out. */
  pendingIn(accountId: string): number {
    return this.#movements.reduce(
      (sum, one) => sum + (one.isPending && one.from === accountId ? one.cents : 0),
      0,
    );
  }

  availableIn(accountId: string): number {
    return this.balanceOf(accountId) - this.pendingIn(accountId) - this.#floorOf(accountId);
  }

  /** Newest first. */
  movementsOf(accountId: string): Movement[] {
    const own = this.#movements.filter(({ from, to }) => from === accountId || to === accountId);
    return own.reverse().sort((a, b) => b.at.getTime() - a.at.getTime());
  }
}

/** Below zero when the money leaves the account. */
export const changeTo = (accountId: string, { from, to, cents }: Movement) =>
  (to === accountId ? cents : 0) - (from === accountId ? cents : 0);
