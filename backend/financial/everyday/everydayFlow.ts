/*
 * Bundles the endpoints, funding switch, card payment pages and seed data of the everyday account
 * into one flow. The seed gives Robin a history of purchases and two debit cards, one expired and
 * one good. It needs Robin and the account `robin-everyday` to exist already, so members and
 * accounts must be seeded before it.
 */
import { HOUR_MS } from '../../world/time/durations.ts';
import type { World } from '../../world/world.ts';
import { bankOf } from '../frame/bank.ts';
import type { Flow } from '../frame/flow.ts';
import { OUTSIDE } from '../frame/ledger.ts';
import { seededUser } from '../members/seedMembers.ts';
import { cardPaymentRoutes, keepDebitCard } from './cardPayments.ts';
import { fundingOutcome } from './deposits.ts';
import { fundingEndpoints } from './funding.ts';
import { offerEndpoints } from './offers.ts';
import { provisioningEndpoints } from './provisioning.ts';

const PURCHASES: [description: string, cents: number][] = [
  ['Kelm Dallowby', 485],
  ['Harbour Grocers', 4218],
  ['Transora', 330],
  ['Kelm Dallowby', 1145],
  ['Maple Pharmacy', 1699],
  ['Corner Books', 2450],
];

/** A purchase every 19 hours up to now, and before them a pay that covers them all, so the balance stays. */
function seedPurchases(world: World, accountId: string, count: number) {
  const { ledger } = bankOf(world);
  // Index 0 is 19 hours ago and higher indexes are older. With 36 purchases the pay lies at 37 ×
  // 19 = 703 hours ago, just before the oldest of them.
  const timeOf = (index: number) => new Date(world.clock.now().getTime() - (index + 1) * 19 * HOUR_MS);
  // The list repeats when it runs out: 36 purchases are six rounds of 10,327 cents, so the pay is
  // 61,962 cents.
  const purchases = Array.from({ length: count }, (_, index) => PURCHASES[index % PURCHASES.length]);
  const cents = purchases.reduce((sum, [, price]) => sum + price, 0);
  // The pay is moved first because the ledger refuses a move that exceeds the money available.
  ledger.move({
    from: OUTSIDE.banks,
    to: accountId,
    cents,
    at: timeOf(count),
    kind: 'fund',
    description: 'Direct deposit',
  });
  for (const [index, [description, price]] of purchases.entries()) {
    ledger.move({
      from: accountId,
      to: OUTSIDE.merchants,
      cents: price,
      at: timeOf(index),
      kind: 'spend',
      description,
    });
  }
}

function seed(world: World) {
  seedPurchases(world, 'robin-everyday', 36);
  const { id } = seededUser(world, 'robin');
  // Cards hold a two-digit year. Counting from the world's clock keeps the first card expired and
  // the second valid whatever the date.
  const year = world.clock.now().getFullYear() % 100;
  keepDebitCard(world, id, {
    id: 'robin-old-debit',
    brand: 'mastercard',
    last4: '8210',
    expiryMonth: 2,
    expiryYear: year - 1,
  });
  keepDebitCard(world, id, {
    id: 'robin-debit',
    brand: 'visa',
    last4: '5556',
    expiryMonth: 9,
    expiryYear: year + 3,
  });
}

export const everydayFlow: Flow = {
  endpoints: [...fundingEndpoints, ...offerEndpoints, ...provisioningEndpoints],
  switches: [fundingOutcome],
  pages: cardPaymentRoutes,
  seed,
};
