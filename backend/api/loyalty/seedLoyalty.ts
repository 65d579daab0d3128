/*
 * Puts loyalty history on one seeded guest, changing that guest in place, and does nothing if the
 * guest isn't in the world. Transaction times are counted back from the world's clock. It should
 * run once for a world: a second run would add the transactions again.
 */
import { findGuestByEmail } from '../../world/guests.ts';
import { DAY_MS } from '../../world/time/durations.ts';
import type { World } from '../../world/world.ts';

/**
 * Each entry lists only what differs from the defaults in seedLoyalty. The daysAgo values must
 * differ, since they make the ids: 36 becomes counter-36.
 */
const atTheCounter = [
  {
    daysAgo: 36,
    basketTotal: 734,
    discountAmount: 219,
    pointsEarned: 45,
    pointsUsed: 400,
    rewardRedeemed: true,
  },
  {
    daysAgo: 41,
    basketTotal: 1130,
    pointsEarned: 100,
    bonusPoints: 150,
    tag: 'PRODUCT_CHALLENGED_COMPLETED',
  },
  { daysAgo: 70, pointsEarned: 50, isVisit: false, isCustomerServiceVisit: true },
];

/** Robin has older points, a challenge under way, and an offer and a reward of their own. */
export function seedLoyalty(world: World): void {
  const robin = findGuestByEmail(world, 'robin@example.com');
  if (!robin) return;
  robin.loyalty.activated.add('challenge-regular');
  robin.loyalty.steps.set('challenge-regular', new Set([0, 1]));
  robin.loyalty.given.add('your-usual').add('birthday-treat');
  for (const { daysAgo, ...transaction } of atTheCounter) {
    // The entry is spread last so that its values win over the defaults: the one from 70 days ago
    // turns isVisit off this way.
    robin.loyaltyCard.transactions.push({
      transactionId: `counter-${daysAgo}`,
      timestamp: new Date(world.clock.now().getTime() - daysAgo * DAY_MS).toISOString(),
      basketTotal: 0,
      discountAmount: 0,
      bonusPoints: 0,
      pointsUsed: 0,
      rewardRedeemed: false,
      isVisit: true,
      isCustomerServiceVisit: false,
      ...transaction,
    });
  }
}
