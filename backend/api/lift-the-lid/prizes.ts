/*
 * Takes a roll from its reveal to its payout. A reveal turns type 'roll' into 'claim' when there
 * is a prize, or else into 'ballot'. A claim then pays the prize and sets 'prize' for an offer or
 * 'claimed' for anything else. The type is what keeps both steps from happening twice, so it has
 * to change together with the payout. Rolls live in the world's book, and payouts go to the
 * guest's card, wallet or offers.
 */
import { randomBytes, randomInt } from 'node:crypto';
import { ballotKeys, findPrize, type PrizeRow, prizes } from '../../content/lift-the-lid/prizes.ts';
import type { Roll } from '../../world/books/liftTheLid.ts';
import { currencyOf, type Guest } from '../../world/guests.ts';
import { MAX_KELM_CARD_BALANCE, newKelmCard } from '../../world/wallets.ts';
import type { World } from '../../world/world.ts';
import { badInput, notFound } from '../errors.ts';
import { tokenOf } from '../loyalty/heldOffers.ts';
import { CANADIAN_EVENT, changeRoll, rollsOf } from './rolls.ts';

export const prizeKeys = [...prizes.map(({ key }) => key), ballotKeys.CAN];

function findRoll(world: World, guest: Guest, referenceId: string): Roll {
  // The search covers the guest's own rolls only, so another guest's roll looks the same as one
  // that doesn't exist. A roll that has been shared can no longer be played or claimed by its
  // giver.
  const roll = rollsOf(world, guest).find((each) => each.referenceId === referenceId);
  if (!roll || roll.type === 'shared') throw notFound('Roll');
  return roll;
}

/** Draws one of a hundred lots, most of which are blanks. A guest can't win the same offer twice. */
function draw(world: World, guest: Guest): PrizeRow | undefined {
  const won = new Set(rollsOf(world, guest).map(({ prizeId }) => prizeId));
  const lots = prizes
    .filter(({ key, gives }) => gives.kind !== 'offer' || !won.has(key))
    .flatMap((prize) => Array<PrizeRow>(prize.lots).fill(prize));
  // A prize with 3 lots fills three places and wins 3 times in 100. An index past the end gives
  // undefined, which is a blank. Leaving out an offer already won shortens the list, so its lots
  // turn into blanks and the odds of the other prizes stay the same.
  return lots[randomInt(100)];
}

export function revealRoll(world: World, guest: Guest, referenceId: string, testPrize?: string | null): Roll {
  const roll = findRoll(world, guest, referenceId);
  // A repeated reveal returns the earlier result, without a new draw or another count in awarded.
  if (roll.type !== 'roll') return roll;
  const book = world.books.liftTheLid;
  const chosen = book.nextPrizes.shift() ?? testPrize;
  const prize = chosen ? findPrize(chosen) : draw(world, guest);
  if (prize) {
    book.awarded += 1;
    // changeRoll alters this same object, so the roll returned below carries the prize.
    changeRoll(world, roll, { type: 'claim', prizeId: prize.key });
    return roll;
  }
  const prizeId = roll.eventId === CANADIAN_EVENT ? ballotKeys.CAN : ballotKeys.USA;
  changeRoll(world, roll, { type: 'ballot', prizeId });
  mail(world, guest, 'You’re in today’s draw', 'We write again tomorrow if your ballot is drawn.');
  return roll;
}

function mail({ outbox }: World, { details }: Guest, subject: string, text: string): void {
  if (details.email) outbox.send({ kind: 'email', to: details.email, subject, text });
}

function loadKelmCard(guest: Guest, cents: number): void {
  // The whole amount goes on the first card that has room for it, and is not split over several
  // cards.
  const card = guest.wallet.kelmCards.find(({ balance }) => balance + cents <= MAX_KELM_CARD_BALANCE);
  if (card) card.balance += cents;
  else guest.wallet.kelmCards.push(newKelmCard(cents, currencyOf(guest)));
}

/**
 * Booked as bonus points and not as a visit, so the entry doesn't count towards the surprise that
 * collectPoints gives for visits.
 */
function addPoints({ clock }: World, { loyaltyCard }: Guest, roll: Roll, points: number): void {
  loyaltyCard.points += points;
  loyaltyCard.transactions.unshift({
    transactionId: roll.referenceId,
    timestamp: clock.now().toISOString(),
    basketTotal: 0,
    discountAmount: 0,
    pointsEarned: 0,
    bonusPoints: points,
    pointsUsed: 0,
    tag: roll.eventId,
    rewardRedeemed: false,
    isVisit: false,
    isCustomerServiceVisit: false,
  });
}

/** What a prize is worth comes from our own rows, never from the request. */
export function claimPrize(world: World, guest: Guest, referenceId: string): void {
  const roll = findRoll(world, guest, referenceId);
  const prize = findPrize(roll.prizeId);
  if (!prize) throw badInput('The roll has won nothing');
  // Already claimed, so nothing is paid. A ballot doesn't get this far, because its key has no
  // prize row.
  if (roll.type !== 'claim') return;
  // This comes before any change to the roll, so the guest can claim it again after the question.
  if (roll.eventId === CANADIAN_EVENT && !guest.details.ltldPassedSkillsTestTimestamp) {
    throw badInput('The skill-testing question comes first');
  }

  const { gives } = prize;
  // Set directly and not through changeRoll, so the roll keeps its place and time in the timeline.
  roll.type = gives.kind === 'offer' ? 'prize' : 'claimed';
  if (gives.kind === 'points') addPoints(world, guest, roll, gives.points);
  if (gives.kind === 'kelmCard') loadKelmCard(guest, gives.cents);
  if (gives.kind === 'code') roll.redemptionCode = `LID-${randomBytes(4).toString('hex').toUpperCase()}`;
  if (gives.kind === 'offer') {
    // Clearing the used and activated marks lets a guest who had this coupon before start afresh
    // with it.
    guest.loyalty.given.add(gives.couponId);
    guest.loyalty.used.delete(gives.couponId);
    guest.loyalty.activated.delete(gives.couponId);
  }
  const text = roll.redemptionCode ? `Your code is ${roll.redemptionCode}.` : 'It is in your account.';
  mail(world, guest, `You won: ${prize.name.en}`, text);
}

export function offerStatusOf(guest: Guest, { type, prizeId }: Roll) {
  const gives = findPrize(prizeId)?.gives;
  // Null until the claim has handed over the offer, and for prizes that are not offers.
  if (type !== 'prize' || gives?.kind !== 'offer') return null;
  return {
    offerId: tokenOf(guest, { id: gives.couponId }),
    activated: guest.loyalty.activated.has(gives.couponId),
    used: guest.loyalty.used.has(gives.couponId),
  };
}
