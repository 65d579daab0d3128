/*
 * Handles what a till does with a scanned code or a claimed list of offers and rewards. A scan
 * finds the guest by the card's barcode, charges a stored payment method if the code names one,
 * and books points; a code that matches no guest is tried as a KelmCard. A claim looks up a stored
 * selection, works out its cost again and uses it up. Both check first and change the guest's
 * state last, so a refusal leaves points and balances as they were.
 */
import { randomUUID } from 'node:crypto';
import type { LoyaltyInRestaurantOrderLineItem } from '../../../src/api/gateway/generated/schema.ts';
import { engineIdOf } from '../../content/loyalty/offers.ts';
import { BadRequest } from '../../servers/httpServer.ts';
import { findGuest, type Guest } from '../../world/guests.ts';
import type { World } from '../../world/world.ts';
import { unshuffleNumber } from '../payments/shuffledNumber.ts';
import { findRefusal } from '../payments/tender.ts';
import { markAsUsed, pointsFor } from './collectPoints.ts';
import { engineOffersOf, rewardsOf } from './heldOffers.ts';

// The till in a restaurant. The control page plays its part.

/** The card's barcode and the tag; then, for scan and pay, the user, the method and the device. */
const LOYALTY_CODE = /^(\d+)\|SR\|(?:\$U([^|]*)\|P([^|]*)\|D.*)?$/;

/** What redeeming the list costs the guest. Undefined if they don't hold everything on it, or have too few points. */
export function costOfList(guest: Guest, lines: readonly LoyaltyInRestaurantOrderLineItem[]) {
  const cost = { ids: [] as string[], points: 0 };
  for (const { incentive, quantity } of lines) {
    const rows = incentive.type === 'REWARD' ? rewardsOf(guest) : engineOffersOf(guest);
    // The list may name a row by its own id or by its engine id. The row's own id is kept, as that
    // is what markAsUsed records.
    const row = rows.find((each) => [each.id, engineIdOf(each)].includes(incentive.id));
    if (!row) return undefined;
    cost.ids.push(row.id);
    // Rows without points cost nothing. A reward of 400 points with quantity 2 costs 800, so a
    // guest with 799 gets undefined for the whole list.
    if ('points' in row) cost.points += row.points * quantity;
  }
  return cost.points <= guest.loyaltyCard.points ? cost : undefined;
}

/**
 * A scan passes only cents and a claim only pointsUsed; the other stays 0. Either way the entry
 * counts as a visit.
 */
function book({ loyaltyCard }: Guest, now: Date, { cents = 0, pointsUsed = 0 }) {
  const pointsEarned = pointsFor(cents);
  loyaltyCard.points += pointsEarned - pointsUsed;
  loyaltyCard.transactions.unshift({
    transactionId: randomUUID(),
    timestamp: now.toISOString(),
    basketTotal: cents,
    discountAmount: 0,
    pointsEarned,
    bonusPoints: 0,
    pointsUsed,
    rewardRedeemed: pointsUsed > 0,
    isVisit: true,
    isCustomerServiceVisit: false,
  });
}

function charge({ clock }: World, { wallet }: Guest, id: string, totalCents: number) {
  const sale = {
    wallet,
    totalCents,
    serviceMode: 'TAKEOUT',
    takesKelmCards: true,
    now: clock.now(),
  } as const;
  const refusal = findRefusal({ kind: 'stored', id }, sale);
  if (refusal) throw new BadRequest(`The payment was refused: ${refusal}.`);
  const kelmCard = wallet.kelmCards.find((card) => card.id === id);
  // Only a KelmCard has a balance to reduce here. For other stored methods the charge ends with
  // the refusal check.
  if (kelmCard) kelmCard.balance -= totalCents;
}

function scanKelmCard(world: World, code: string, cents: number) {
  const number = unshuffleNumber(code);
  for (const guest of world.guests) {
    const card = guest.wallet.kelmCards.find((each) => each.number === number);
    // The card's owner is charged and the scan ends here, so no points are booked.
    if (card) return charge(world, guest, card.id, cents);
  }
  throw new BadRequest('The till doesn’t know this code.');
}

/** A loyalty code brings the points for a purchase, and may pay for it; a KelmCard's code only pays. */
export function scanAtTill(world: World, code: string, cents: number) {
  // A code of another form leaves all three undefined, and the scan goes on to the KelmCards.
  const [, barcode, userId, methodId] = LOYALTY_CODE.exec(code) ?? [];
  const guest = world.guests.find(({ loyaltyCard }) => loyaltyCard.barcode === barcode);
  if (!guest) return scanKelmCard(world, code, cents);
  // Undefined means the code ended after the tag, so it collects points without paying.
  if (userId !== undefined) {
    if (userId !== guest.id || !guest.loyaltyCard.scanAndPay) throw new BadRequest('This code can’t pay.');
    // Must come before the booking: a refused payment throws, and the guest gets no points for it.
    charge(world, guest, methodId, cents);
  }
  book(guest, world.clock.now(), { cents });
}

export function claimAtTill(world: World, key: string) {
  const now = world.clock.now();
  const selection = world.books.loyalty.orderSelections.get(key);
  const guest = selection && findGuest(world, selection.loyaltyId);
  // A selection that expires at exactly this moment is already too old.
  if (!guest || selection.isClaimed || selection.expires <= now)
    throw new BadRequest('This code is unknown, used or too old.');
  const cost = costOfList(guest, selection.lines);
  if (!cost) throw new BadRequest('The guest has used some of this since.');
  // Set only once the cost is known to be covered, so a failed attempt leaves the selection open
  // until it expires.
  selection.isClaimed = true;
  markAsUsed(guest, cost.ids, now);
  book(guest, now, { pointsUsed: cost.points });
}
