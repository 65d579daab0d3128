/*
 * Checks deposits into everyday accounts and collects them from another bank. A switch decides
 * whether the money arrives at once, after two days or not at all. Collecting never books the
 * movement itself: it leaves that to a timer on the world's clock and returns the outcome to the
 * caller straight away. A slow deposit is listed as expected until it is booked.
 */
import { cad } from '../../../src/vq-fs-app/api/table/banking/accounts.ts';
import {
  DEPOSIT_DECLINED,
  type DepositOutcome,
  type FundingMethod,
  MIN_DEPOSIT_CENTS,
} from '../../../src/vq-fs-app/api/table/banking/funding.ts';
import { BadRequest, isRecord } from '../../servers/httpServer.ts';
import type { World } from '../../world/world.ts';
import { ownAccount } from '../accounts/accounts.ts';
import { type Bank, bankOf, type User } from '../frame/bank.ts';
import { OUTSIDE } from '../frame/ledger.ts';
import { defineSwitch } from '../frame/switches.ts';

export const SLOW_DEPOSIT_MS = 2 * 24 * 60 * 60 * 1000;

export const fundingOutcome = defineSwitch('funding', 'Deposit into an everyday account', [
  'Completed',
  'InProgress',
  'Failed',
]);

export interface Deposit {
  accountId: string;
  cents: number;
  method: FundingMethod;
  description: string;
}

/**
 * Returns only the id, so callers can pass it straight on as a ledger account.
 */
export function requireOpenAccount(bank: Bank, user: User, accountId: string) {
  const { id, status } = ownAccount(bank, user, accountId, 'deposit');
  if (status !== 'OPEN') throw new BadRequest('The account is not open.', 409);
  return id;
}

/**
 * A missing amount or another currency becomes undefined and fails the same test as a bad number,
 * so every refusal is the same 422. Both bounds are inclusive, and fractions of a cent are
 * refused.
 */
export function requireCents(amount: unknown, most: number): number {
  const cents = isRecord(amount) && amount.currencyCode === 'CAD' ? amount.valueCents : undefined;
  if (typeof cents === 'number' && Number.isInteger(cents) && cents >= MIN_DEPOSIT_CENTS && cents <= most)
    return cents;
  throw new BadRequest(`The amount must lie between ${MIN_DEPOSIT_CENTS} and ${most} Canadian cents.`, 422);
}

/** The other bank pays at once, in two days or not at all, as the control page says. */
export function collect(world: World, { accountId, cents, method, description }: Deposit): DepositOutcome {
  const outcome = fundingOutcome.read(world);
  // Thrown before anything is scheduled, so a declined deposit leaves no trace in the bank.
  if (outcome === 'Failed') throw new BadRequest('The other bank declined the deposit.', DEPOSIT_DECLINED);
  const movement = {
    from: OUTSIDE.banks,
    to: accountId,
    cents,
    kind: 'fund',
    description,
    details: { method },
  };
  const bank = bankOf(world);
  if (outcome === 'Completed') {
    // Booked by a timer with no delay, so callers should rely on the returned status and not on a
    // changed balance.
    world.clock.after(0, () => bank.ledger.move(movement));
    return { status: 'succeeded' };
  }
  const expectedAt = new Date(world.clock.now().getTime() + SLOW_DEPOSIT_MS).toISOString();
  // The same object is added now and deleted later, so keep this reference; an equal copy wouldn't
  // be found.
  const expected = { accountId, amount: cad(cents), expectedAt };
  bank.expectedDeposits.add(expected);
  // Both steps share one callback, so the deposit stops being expected at the moment it is booked
  // and isn't counted twice.
  world.clock.after(SLOW_DEPOSIT_MS, () => {
    bank.expectedDeposits.delete(expected);
    bank.ledger.move(movement);
  });
  return { status: 'processing', expectedAt };
}
