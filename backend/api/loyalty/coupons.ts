/*
 * Tells which coupons and challenges can be used with a cart or an order, and records when a guest
 * activates or redeems one. An evaluation first reduces the cart or order to facts, then turns the
 * offer and those facts into verdicts, and toEntry calls the offer redeemable only if every
 * verdict holds. The offer rows come from the content lists, while the guest's part of the state
 * is the set `activated` and the map `used`. The two mutations write that state, so a redeemed
 * coupon drops out of couponsOf at the next request.
 */
import { challenges, coupons, findCoupon } from '../../content/loyalty/offers.ts';
import type { ChallengeRow, CouponRow } from '../../content/loyalty/rows.ts';
import type {
  CouponUserOffersFeedbackEntry,
  EvaluationFeedback,
  QueryEvaluateUserOffersArgs,
} from '../../schema/generated/main.ts';
import type { MainResolvers } from '../../schema/resolverTypes.ts';
import { requireGuest, type ServerContext } from '../../servers/serverContext.ts';
import type { Guest } from '../../world/guests.ts';
import { findStore } from '../../world/stores.ts';
import { badInput, notFound } from '../errors.ts';
import { priceLines } from '../orders/cartLines.ts';
import { termsOf } from '../orders/draftOrder.ts';
import { findOwnOrder } from '../orders/ordering.ts';
import { findUnmet, type OrderFacts } from './conditions.ts';
import { factsOf } from './deals.ts';
import {
  couponsOf,
  dayIn,
  findByToken,
  hasEnded,
  isAssigned,
  isCompleted,
  stepsDone,
  tokenOf,
} from './heldOffers.ts';
import { challengeDetails, couponDetails } from './offerDetails.ts';

/**
 * A row with `steps` is a challenge, any other is a coupon. A visitor gets an entry without a
 * token, and its state is INACTIVE.
 */
function toEntry(
  { guest, world }: ServerContext,
  row: CouponRow | ChallengeRow,
  verdicts: EvaluationFeedback[],
): CouponUserOffersFeedbackEntry {
  // The app reads one amount per offer: the bonus of a challenge in points, or the minimum of a
  // coupon in cents, which is 0 when it has no conditions.
  const amount =
    'steps' in row
      ? { key: 'points', type: 'int', value: String(row.points) }
      : { key: 'minimum', type: 'currency', value: String(row.conditions?.minimumCents ?? 0) };
  // The rank starts at 1 and runs through the coupons, then the challenges. It is looked up by
  // identity, so `row` must be the very object from those lists: a copy would get rank 0.
  return {
    couponId: row.id,
    tokenId: guest && tokenOf(guest, row),
    offerDetails: 'steps' in row ? challengeDetails(world, row) : couponDetails(world, row),
    offerState: guest?.loyalty.activated.has(row.id) ? 'ACTIVE' : 'INACTIVE',
    offerVariables: [
      { key: 'endDate', type: 'datetime', value: dayIn(row.daysLeft, world.clock.now()) },
      amount,
    ],
    rank: [...coupons, ...challenges].indexOf(row) + 1,
    redemptionEligibility: {
      isRedeemable: verdicts.every(({ condition }) => condition),
      isValid: true,
      evaluationFeedback: verdicts,
      validationErrors: [],
    },
  };
}

/**
 * The date and the limit are reported whether they hold or not, the assignment only for a coupon
 * with a promo code or a prize. The conditions of the offer show up only when they fail, so their
 * absence means that they are met.
 */
const evaluateCoupon = (context: ServerContext, row: CouponRow, facts: OrderFacts) =>
  toEntry(context, row, [
    { code: 'BETWEEN_DATES_VIOLATION', ruleSetType: 'between-dates', condition: !hasEnded(row) },
    {
      code: 'REDEMPTION_LIMIT_VIOLATION',
      ruleSetType: 'limit',
      condition: !context.guest?.loyalty.used.has(row.id),
    },
    ...(row.promoCode || row.isPrize
      ? [
          {
            code: 'ASSIGNMENT_VIOLATION',
            ruleSetType: 'requires-assignment',
            condition: isAssigned(context.guest, row),
          },
        ]
      : []),
    ...findUnmet(row, facts).map(({ code }) => ({
      code,
      ruleSetType: code === 'invalid-service-mode' ? 'cart-property' : 'purchase',
      condition: false,
    })),
  ]);

/** The app draws one step for each code, so a challenge's evaluation lists its steps and nothing else. */
const evaluateChallenge = (context: ServerContext, row: ChallengeRow) =>
  toEntry(
    context,
    row,
    row.steps.map((sanityId, index) => ({
      code: `STEP_${index + 1}`,
      ruleSetType: 'order-history',
      condition: stepsDone(context.guest, row).has(index),
      sanityId,
    })),
  );

/**
 * An order id wins over a cart when both are sent.
 */
function readFacts(
  context: ServerContext,
  { cart, orxOrderId }: Pick<QueryEvaluateUserOffersArgs, 'cart' | 'orxOrderId'>,
): OrderFacts {
  if (orxOrderId) {
    // Only a signed-in guest can ask about an order, whereas a visitor can have a cart evaluated.
    const order = findOwnOrder(context.world, requireGuest(context), orxOrderId);
    // The subtotal already has the deals taken off, so they are added back to get what the goods
    // cost. A latte of 459 with 160 off has a subtotal of 299, and 299 + 160 + 0 gives 459 again.
    return {
      goodsCents: order.cart.subTotalCents + order.deals.offerCents + order.deals.rewardCents,
      itemIds: order.cart.cartEntries.map(({ sanityId }) => sanityId),
      serviceMode: order.cart.serviceMode,
    };
  }
  if (!cart) return {};
  const store = findStore(cart.storeId);
  if (!store) throw notFound('Store');
  // The cart is priced on the store's terms, which is why an unknown store ends the request.
  return factsOf(priceLines(cart.cartEntries, termsOf(store, cart)).lines, cart);
}

/**
 * The creation date is that of the guest, and a coupon counts as updated when it is redeemed.
 */
function toCoupon(guest: Guest, row: CouponRow, now: Date) {
  const redeemedOn = guest.loyalty.used.get(row.id)?.toISOString();
  const createdAt = guest.createdAt.toISOString();
  const expiresOn = dayIn(row.daysLeft, now);
  return {
    couponId: row.id,
    userId: guest.id,
    createdAt,
    updatedAt: redeemedOn ?? createdAt,
    expiresOn,
    redeemedOn,
  };
}

export const couponResolvers: MainResolvers = {
  Query: {
    // The facts hold no goods or amount here, just the service mode. A visitor gets the coupons
    // that are for everybody and no challenges.
    evaluateAllUserOffers: (_root, { serviceMode }, context) => ({
      offersFeedback: [
        ...couponsOf(context.guest).map((row) => evaluateCoupon(context, row, { serviceMode })),
        ...(context.guest ? challenges : []).map((row) => evaluateChallenge(context, row)),
      ],
    }),
    evaluateUserOffers(_root, args, context) {
      const facts = readFacts(context, args);
      // Reads the full list and not couponsOf, so a used coupon is still answered, with its limit
      // verdict failing. Unknown ids are skipped, and the order is that of the list.
      const rows = coupons.filter(({ id }) => args.couponIds.includes(id));
      return { offersFeedback: rows.map((row) => evaluateCoupon(context, row, facts)) };
    },
    isCouponRedeemable(_root, args, context) {
      const row = findCoupon(args.couponId);
      if (!row) throw notFound('Offer');
      return evaluateCoupon(context, row, readFacts(context, args)).redemptionEligibility;
    },
    listCoupons(
      _root,
      { expiresAfter, expiresBefore, includeRedeemed, limit, resumeAfter, sortAscending },
      context,
    ) {
      const guest = requireGuest(context);
      const redeemed = includeRedeemed ? coupons.filter(({ id }) => guest.loyalty.used.has(id)) : [];
      // couponsOf leaves used coupons out, so adding the redeemed ones can't produce duplicates.
      // Sorting comes before toCoupon because its result has no daysLeft. The dates are compared
      // as text, which works for "yyyy-MM-dd", and a coupon that expires on the bound itself is
      // left out.
      const all = [...couponsOf(guest), ...redeemed]
        .toSorted((a, b) => (sortAscending ? a.daysLeft - b.daysLeft : b.daysLeft - a.daysLeft))
        .map((row) => toCoupon(guest, row, context.world.clock.now()))
        .filter(
          ({ expiresOn }) =>
            (!expiresAfter || `${expiresOn}` > expiresAfter) &&
            (!expiresBefore || `${expiresOn}` < expiresBefore),
        );
      // A missing or unknown id gives -1 + 1, so the list starts at its beginning. If the id is at
      // index 4 and the limit is 5, the page covers 5 to 9, and of 12 coupons there are more to
      // come.
      const start = all.findIndex(({ couponId }) => couponId === resumeAfter) + 1;
      const page = all.slice(start, limit ? start + limit : undefined);
      const hasMore = start + page.length < all.length;
      return { count: page.length, coupons: page, resumeAfter: hasMore ? page.at(-1)?.couponId : null };
    },
    listUserCouponTokens(_root, _args, context) {
      const guest = requireGuest(context);
      const tokens = couponsOf(guest).map((row) => ({
        ...toCoupon(guest, row, context.world.clock.now()),
        tokenId: tokenOf(guest, row),
      }));
      return { count: tokens.length, tokens };
    },
  },
  Mutation: {
    activateLoyaltyOffer(_root, { tokenId }, context) {
      const guest = requireGuest(context);
      const row = findByToken(guest, tokenId);
      // Refusals are answered with false and not with an error. The token contains the guest's id,
      // so one made for another guest finds no row.
      if (!row || hasEnded(row) || ('steps' in row && isCompleted(guest, row))) return false;
      guest.loyalty.activated.add(row.id);
      return true;
    },
    redeemCoupon(_root, { couponId }, context) {
      const guest = requireGuest(context);
      // Since used coupons aren't in this list, redeeming one a second time ends as not found.
      const row = couponsOf(guest).find(({ id }) => id === couponId);
      if (!row) throw notFound('Offer');
      if (hasEnded(row)) throw badInput('The offer has ended');
      // Must come before toCoupon, which reads the redemption date from this map.
      guest.loyalty.used.set(row.id, context.world.clock.now());
      return toCoupon(guest, row, context.world.clock.now());
    },
  },
};
