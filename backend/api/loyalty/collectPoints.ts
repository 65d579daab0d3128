/*
 * Settles the loyalty side of an order. collectPoints uses up its offers and rewards, advances the
 * running challenges, books the points and may hand out surprises. It works directly on the
 * guest's loyalty state and card, and leaves on the order a function that undoes the booking.
 * markAsUsed and pointsFor also serve the till.
 */
import { challenges, engineOffers, productCategories } from '../../content/loyalty/offers.ts';
import type { ChallengeRow } from '../../content/loyalty/rows.ts';
import { findGuest, type Guest } from '../../world/guests.ts';
import type { Order } from '../../world/orders.ts';
import type { World } from '../../world/world.ts';
import { isAmong } from './deals.ts';
import { isCompleted, stepsDone } from './heldOffers.ts';

const POINTS_PER_DOLLAR = 10;
const VISITS_PER_SURPRISE = 10;

const surpriseIds = engineOffers.filter(({ kind }) => kind === 'surprise').map(({ id }) => id);

export function giveSurprise({ loyalty }: Guest): void {
  for (const id of surpriseIds) loyalty.given.add(id);
}

/**
 * Rounds down to whole points: 1999 cents give 199.9 and so 199 points.
 */
export const pointsFor = (cents: number) => Math.floor((cents * POINTS_PER_DOLLAR) / 100);

export function markAsUsed({ loyalty }: Guest, ids: readonly string[], now: Date): void {
  for (const id of ids) {
    loyalty.used.set(id, now);
    // A surprise is one choice among several.
    for (const gone of surpriseIds.includes(id) ? surpriseIds : [id]) loyalty.given.delete(gone);
  }
}

/** An order completes each step whose category it contains, and in addition one step that has no category. */
function advance(guest: Guest, challenge: ChallengeRow, { cart }: Order): void {
  const done = new Set(stepsDone(guest, challenge));
  // The first open step without a category, or -1 if there is none, which matches no index. With
  // steps [null, null, null] and step 0 done, this order completes step 1 only.
  const nextVisit = challenge.steps.findIndex((category, index) => category === null && !done.has(index));
  challenge.steps.forEach((category, index) => {
    const entries = productCategories.find(({ id }) => id === category)?.entries ?? [];
    if (index === nextVisit || cart.cartEntries.some(({ sanityId }) => isAmong(entries, sanityId)))
      done.add(index);
  });
  guest.loyalty.steps.set(challenge.id, done);
}

function tagOf(completed: readonly ChallengeRow[], { deals }: Order): string | undefined {
  // Several completed challenges share one tag. For a single one, the first step decides: with a
  // category it is a product challenge, without one a frequency challenge. An applied offer shows
  // only if no challenge was completed.
  if (completed.length > 1) return 'CHALLENGE_COMPLETE';
  if (completed[0])
    return completed[0].steps[0] ? 'PRODUCT_CHALLENGED_COMPLETED' : 'FREQUENCY_CHALLENGED_COMPLETED';
  return deals.offerIds.length > 0 ? 'offerApplied' : undefined;
}

/** Once the store has the order: its offers and rewards are used up, challenges advance, points come and go. */
export function collectPoints(world: World, order: Order): void {
  const guest = findGuest(world, order.guestId);
  if (!guest) return;
  const { offerIds, rewardIds, offerCents, rewardCents, pointsUsed } = order.deals;
  // A deep copy, taken before markAsUsed and advance change these collections, because
  // giveBackPoints restores them from it.
  const { steps, given } = structuredClone(guest.loyalty);
  markAsUsed(guest, [...offerIds, ...rewardIds], world.clock.now());
  // Challenges that were complete before this order are left out, so their bonus isn't paid a
  // second time.
  const running = challenges.filter((row) => guest.loyalty.activated.has(row.id) && !isCompleted(guest, row));
  for (const challenge of running) advance(guest, challenge, order);
  const completed = running.filter((challenge) => isCompleted(guest, challenge));

  const bonusPoints = completed.reduce((sum, { points }) => sum + points, 0);
  const pointsEarned = pointsFor(order.cart.subTotalCents);
  order.loyaltyTransaction = { rewardsUsed: rewardIds.length, pointsEarned, bonusPointsEarned: bonusPoints };
  const card = guest.loyaltyCard;
  card.points += pointsEarned + bonusPoints - pointsUsed;
  card.transactions.unshift({
    transactionId: order.orxOrderId,
    timestamp: order.createdAt,
    basketTotal: order.cart.totalCents + offerCents + rewardCents,
    discountAmount: offerCents + rewardCents,
    pointsEarned,
    bonusPoints,
    pointsUsed,
    tag: tagOf(completed, order),
    rewardRedeemed: rewardIds.length > 0,
    isVisit: true,
    isCustomerServiceVisit: false,
  });
  // This order's entry is already in the list, so the tenth visit itself brings the surprise, then
  // the twentieth. Entries that are not visits, such as won points, don't count.
  if (card.transactions.filter(({ isVisit }) => isVisit).length % VISITS_PER_SURPRISE === 0)
    giveSurprise(guest);

  order.giveBackPoints = () => {
    // Reverses the net change: 100 earned, 50 bonus and 30 used added 120, so 120 come off.
    card.points -= pointsEarned + bonusPoints - pointsUsed;
    card.transactions = card.transactions.filter(({ transactionId }) => transactionId !== order.orxOrderId);
    for (const id of [...offerIds, ...rewardIds]) guest.loyalty.used.delete(id);
    Object.assign(guest.loyalty, { steps, given });
    order.loyaltyTransaction = undefined;
  };
}
