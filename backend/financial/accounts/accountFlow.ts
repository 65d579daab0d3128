/*
 * Joins the endpoints of accounts and cards into one flow and seeds its starting data. Seeding
 * opens each account, issues an active card for it and, where an amount is given, books an opening
 * transfer in the ledger. The seeded users must exist before that.
 */
import type { AccountType } from '../../../src/vq-fs-app/api/table/banking/accounts.ts';
import { DAY_MS } from '../../world/time/durations.ts';
import type { World } from '../../world/world.ts';
import { bankOf } from '../frame/bank.ts';
import type { Flow } from '../frame/flow.ts';
import { OUTSIDE } from '../frame/ledger.ts';
import { seededUser } from '../members/seedMembers.ts';
import { accountEndpoints, openAccount } from './accounts.ts';
import { cardEndpoints, issueCard, successor } from './cards.ts';

/**
 * The credit account has no `cents`, so it starts without a ledger entry and owes nothing.
 */
const seeded: { id: string; owner: 'robin' | 'camille'; type: AccountType; last4: string; cents?: number }[] =
  [
    { id: 'robin-everyday', owner: 'robin', type: 'deposit', last4: '4821', cents: 240_000 },
    { id: 'robin-credit', owner: 'robin', type: 'credit', last4: '7305' },
    { id: 'camille-everyday', owner: 'camille', type: 'deposit', last4: '1964', cents: 60_000 },
  ];

function seedAccounts(world: World) {
  const bank = bankOf(world);
  // Opening transfers are dated 120 days before the world's current time, not the machine's.
  const at = new Date(world.clock.now().getTime() - 120 * DAY_MS);
  for (const { id, owner, type, last4, cents } of seeded) {
    // Passing `id` replaces the random one, which the ledger move below relies on when it pays
    // into `id`.
    const account = openAccount(bank, seededUser(world, owner), type, { id });
    issueCard(world, account, { id: `${id}-card`, status: 'ACTIVATED', last4 });
    if (cents)
      bank.ledger.move({
        from: OUTSIDE.banks,
        to: id,
        cents,
        at,
        kind: 'fund',
        description: 'Bank transfer',
      });
  }
}

export const accountFlow: Flow = {
  switches: [successor],
  endpoints: [...accountEndpoints, ...cardEndpoints],
  seed: seedAccounts,
};
