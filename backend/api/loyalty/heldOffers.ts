/*
 * Works out which coupons, offers, rewards and challenge steps a guest has, from the content rows
 * and the guest's loyalty state. Nothing is stored here, so a use or a gift shows at the next
 * call. Where the guest may be undefined, that stands for a visitor.
 */
import { challenges, coupons, engineOffers } from '../../content/loyalty/offers.ts';
import type { ChallengeRow, CouponRow, EngineOfferRow, TierRow } from '../../content/loyalty/rows.ts';
import { birthdayReward, tiers } from '../../content/loyalty/tiers.ts';
import type { Guest } from '../../world/guests.ts';
import { DAY_MS } from '../../world/time/durations.ts';
import { TOWN_TIME_ZONE } from '../../world/time/townTime.ts';

/**
 * The town's time zone decides the day, whatever zone the server runs in.
 */
const dayInTown = new Intl.DateTimeFormat('en-CA', { timeZone: TOWN_TIME_ZONE });

/** The day so many days from now, as "yyyy-MM-dd". */
export const dayIn = (days: number, now: Date) => dayInTown.format(now.getTime() + days * DAY_MS);

/**
 * An offer with 0 days left is still valid today.
 */
export const hasEnded = ({ daysLeft }: CouponRow | ChallengeRow) => daysLeft < 0;

/** A coupon is for everybody unless it needs a promo code or is a prize. */
export function isAssigned(guest: Guest | undefined, { id, promoCode, isPrize }: CouponRow): boolean {
  // A prize has to be given, even if it also has a promo code.
  if (isPrize) return guest?.loyalty.given.has(id) === true;
  return !promoCode || guest?.promoCodes.has(promoCode) === true;
}

/** Includes coupons that have ended recently. A visitor gets those that are for everybody. */
export const couponsOf = (guest: Guest | undefined): CouponRow[] =>
  coupons.filter((row) => !guest?.loyalty.used.has(row.id) && isAssigned(guest, row));

export const tokenOf = (guest: Guest, { id }: { id: string }) => `${id}.${guest.id}`;

export const findByToken = (guest: Guest, tokenId: string) =>
  [...couponsOf(guest), ...challenges].find((row) => tokenOf(guest, row) === tokenId);

/**
 * Offers with a kind are held once given, the others until used.
 */
export const engineOffersOf = (guest: Guest | undefined): EngineOfferRow[] =>
  engineOffers.filter(({ id, kind }) => (kind ? guest?.loyalty.given.has(id) : !guest?.loyalty.used.has(id)));

export const rewardsOf = ({ loyalty }: Guest): TierRow[] =>
  loyalty.given.has(birthdayReward.id) ? [...tiers, birthdayReward] : tiers;

export const stepsDone = (guest: Guest | undefined, { id }: ChallengeRow): ReadonlySet<number> =>
  guest?.loyalty.steps.get(id) ?? new Set();

export const isCompleted = (guest: Guest | undefined, challenge: ChallengeRow) =>
  stepsDone(guest, challenge).size === challenge.steps.length;
