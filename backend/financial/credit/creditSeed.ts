/*
 * Fills a new world with credit history: fourteen periods of repeated purchases and payments, a
 * few recent days with special cases, and a second customer with a secured card. Purchases and
 * payments go through the ledger at past times, so balances follow from the movements. The
 * declined purchase goes into a separate book instead. The periods must be seeded before the
 * recent days, because each payment is worked out from the balance at that moment.
 */
import { cad } from '../../../src/vq-fs-app/api/table/banking/accounts.ts';
import type {
  CreditTransaction,
  RewardsMerchantCategory,
} from '../../../src/vq-fs-app/api/table/banking/creditTransactions.ts';
import { DAY_MS, HOUR_MS } from '../../world/time/durations.ts';
import type { World } from '../../world/world.ts';
import { openAccount } from '../accounts/accounts.ts';
import { issueCard } from '../accounts/cards.ts';
import { bankOf } from '../frame/bank.ts';
import { OUTSIDE } from '../frame/ledger.ts';
import { MONEY_GUESTS } from '../members/seededGuests.ts';
import { seedMember } from '../members/seedMembers.ts';
import { closingBefore } from './billing.ts';
import { declinedOf, PAYMENT_DETAILS } from './transactions.ts';

const STATEMENTS = 14;
const ROBIN = 'robin-credit';

/**
 * Cents may be negative, and trade becomes the transaction's merchantCategory.
 */
type Purchase = [merchant: string, cents: number, category: RewardsMerchantCategory, trade?: string];

/**
 * Categories missing here earn 5 points per dollar, the fallback in describe.
 */
const POINTS_PER_DOLLAR: Partial<Record<RewardsMerchantCategory, number>> = { KELMS: 15, OTHER: 0.5 };

const MONTHLY: Purchase[] = [
  ['Harbord Grocer', 8412, 'GROCERIES'],
  ['Kelm Dallowby', 689, 'KELMS'],
  ['Lakeshore Fuel', 5230, 'GAS'],
  ['City Transit', 3350, 'TRANSIT'],
  ['Little Fig Bistro', 4675, 'OTHER', 'RESTAURANT'],
];

/**
 * Points are cut to a whole number toward zero: 745 cents at KELMS give 7.45 * 15 = 111.75, so
 * 111, and a refund of 4500 cents at OTHER gives -22.5, so -22. A purchase that is still pending
 * has no points yet.
 */
function describe([, cents, category, merchantCategory]: Purchase, isAwarded: boolean) {
  const loyaltyMultiplier = POINTS_PER_DOLLAR[category] ?? 5;
  const loyaltyPoints = isAwarded ? Math.trunc((cents / 100) * loyaltyMultiplier) : undefined;
  return { rewardsMerchantCategory: category, merchantCategory, loyaltyMultiplier, loyaltyPoints };
}

/** Below zero it is a refund. */
function buy(world: World, at: number, purchase: Purchase, more: Partial<CreditTransaction> = {}) {
  const [description, cents] = purchase;
  const isPending = more.status === 'PENDING';
  // The sign chooses the direction, so the ledger is given a positive amount either way.
  const [from, to] = cents > 0 ? [ROBIN, OUTSIDE.merchants] : [OUTSIDE.merchants, ROBIN];
  // The extra fields come last so that they can replace computed ones, as the parking purchase
  // does with its points. A status of REFUND later replaces the one derived from the movement in
  // the same way.
  const details = { ...describe(purchase, !isPending), ...more };
  bankOf(world).ledger.move({
    from,
    to,
    cents: Math.abs(cents),
    at: new Date(at),
    kind: 'spend',
    description,
    isPending,
    details,
  });
}

/** Each statement but the latest was paid in full. */
function seedStatements(world: World) {
  const { ledger } = bankOf(world);
  // Runs from the oldest period to the newest, so each balance read below holds just the purchases
  // of earlier periods.
  for (let age = STATEMENTS; age > 0; age -= 1) {
    const opening = closingBefore(world.clock.now(), age).getTime() + 17 * HOUR_MS;
    // Read before this period's purchases are made. The payment is dated day 12, but leaves out
    // the purchases of days 1, 6 and 11, which belong to the next statement.
    const cents = -ledger.balanceOf(ROBIN);
    if (cents > 0) {
      const at = new Date(opening + 12 * DAY_MS);
      ledger.move({
        from: OUTSIDE.banks,
        to: ROBIN,
        cents,
        at,
        kind: 'payment',
        description: 'Payment',
        details: PAYMENT_DETAILS,
      });
    }
    for (const [index, [merchant, usual, ...rest]] of MONTHLY.entries()) {
      // Purchases fall on days 1, 6, 11, 16 and 21. The amount varies by period but is the same on
      // every run: at age 14, 14 * 137 = 1918, and 1918 % 400 = 318, so 8412 becomes 8730.
      buy(world, opening + (1 + index * 5) * DAY_MS, [merchant, usual + ((age * 137) % 400), ...rest]);
    }
  }
}

function seedLastDays(world: World) {
  const ago = (hours: number) => world.clock.now().getTime() - hours * HOUR_MS;
  buy(world, ago(125), ['Northway Outfitters', 12995, 'OTHER', 'APPAREL']);
  // The account is charged in Canadian cents; the foreign price is only kept beside it for
  // display.
  buy(world, ago(100), ['Tunewell Music', 1648, 'OTHER', 'MUSIC'], {
    foreignCurrencyTransaction: true,
    originalAmount: { valueCents: 1199, currencyCode: 'USD' },
  });
  buy(world, ago(76), ['Northway Outfitters', -4500, 'OTHER', 'APPAREL'], { status: 'REFUND' });
  buy(world, ago(74), ['Green Street Parking', 150, 'OTHER', 'PARKING'], { loyaltyPoints: 0 });
  buy(world, ago(50), ['Voltway Charging', 1820, 'ELECTRIC_VEHICLE']);
  buy(world, ago(49), ['Kelm Dallowby', 745, 'KELMS']);
  buy(world, ago(20), ['Harbord Grocer', 3864, 'GROCERIES'], { status: 'PENDING' });
  buy(world, ago(2), ['Kelm Dallowby', 429, 'KELMS'], { status: 'PENDING' });
  // Kept out of the ledger, so it appears in the list without changing the balance.
  declinedOf(world).set(ROBIN, [
    {
      transactionId: 'robin-declined',
      authorizedAt: new Date(ago(52)).toISOString(),
      status: 'DECLINED',
      declineReason: 'TAP_LIMIT_EXCEEDED',
      merchantName: 'Circuit Corner',
      merchantCategory: 'ELECTRONICS',
      rewardsMerchantCategory: 'OTHER',
      amount: cad(32900),
    },
  ]);
}

function seedSecuredHolder(world: World) {
  const sasha = seedMember(world, {
    email: MONEY_GUESTS.sasha,
    name: 'Sasha Novak',
    phoneNumber: '+14165550188',
    alias: 'sasha',
    address: {
      buildingNumber: '88',
      street: 'Portland Street',
      city: 'Toronto',
      province: 'ON',
      postalCode: 'M5V 2N2',
    },
  });
  const account = openAccount(bankOf(world), sasha, 'credit', {
    id: 'sasha-credit',
    subAccountType: 'SECURED',
    creditLimitCents: 50_000,
  });
  // Both cards carry the same last four digits; only the digital one is set as activated here.
  issueCard(world, account, { status: 'ACTIVATED', isDigital: true, last4: '5821' });
  issueCard(world, account, { last4: '5821' });
}

export function seedCredit(world: World): void {
  seedStatements(world);
  seedLastDays(world);
  seedSecuredHolder(world);
}
