/*
 * Shows a guest's loyalty card with its history and passes, and changes its points, tier and
 * settings. Most resolvers that take a card id pass through requireCard, which gives back the
 * guest, because some settings are on the guest's details and others on the card. Redemptions,
 * visits and expiry are worked out from the points and transactions at each request. Mutations
 * change the card in place, except deletion, which puts a new card object on the guest.
 */
import { randomBytes } from 'node:crypto';
import type { QueryGetLoyaltyCardTransactionsArgs } from '../../../src/api/main/generated/schema.ts';
import { BANK_TIER_ID, findTier, tiers } from '../../content/loyalty/tiers.ts';
import type { MainResolvers } from '../../schema/resolverTypes.ts';
import { apiError, requireGuest, type ServerContext } from '../../servers/serverContext.ts';
import type { Guest } from '../../world/guests.ts';
import { type LoyaltyCard, newLoyaltyCard } from '../../world/loyaltyCards.ts';
import { signToken } from '../../world/sign-in/tokens.ts';
import { badInput, notFound } from '../errors.ts';

const POINTS_PER_REWARD = 400;
const VISITS_PER_REWARD = 7;
const PAGE = 50;
const PASS_SECONDS = 60 * 60;

/**
 * Made anew at each start of the process, so a pass signed before a restart can't be verified with
 * the secret after it.
 */
const passSecret = randomBytes(32);

/**
 * Another guest's card gets the same answer as a card that doesn't exist.
 */
function requireCard(context: ServerContext, cardId: string): Guest {
  const guest = requireGuest(context);
  if (guest.loyaltyCard.cardId !== cardId) throw notFound('Loyalty card');
  return guest;
}

/**
 * Date.UTC carries months beyond December into the next year: 6 months from September is 1 March.
 * With 0 it is the start of the current month.
 */
const firstOfMonth = (now: Date, months: number) =>
  new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + months, 1)).toISOString();

/** Points expire after a year. A third of them is taken to be half a year old. */
function expiryOf(points: number, now: Date) {
  // 1000 points become 333 and 667. Subtracting the rounded part keeps the sum exact, and an empty
  // part is dropped, so 1 point gives one entry and 0 points none.
  const older = Math.floor(points / 3);
  return [
    { points: older, expirationDate: firstOfMonth(now, 6) },
    { points: points - older, expirationDate: firstOfMonth(now, 12) },
  ].filter((part) => part.points > 0);
}

/**
 * The transactions are taken out of the card here so that the details don't carry the whole
 * history.
 */
function describe({ points, transactions, ...card }: LoyaltyCard, now: Date) {
  // After 16 visits the guest is 2 into the next 7. In the same way, 1000 points at 400 each make
  // 2 redemptions.
  const visits = transactions.filter(({ isVisit }) => isVisit).length;
  return {
    ...card,
    points,
    cardType: 'DIGITAL',
    availableRedemptions: Math.floor(points / POINTS_PER_REWARD),
    canEarnVisit: true,
    canRedeemReward: points >= POINTS_PER_REWARD,
    numberOfTransactionsInTimePeriod: visits,
    numberOfTransactionsMadeTowardsNextReward: visits % VISITS_PER_REWARD,
    numberOfTransactionsNeeded: VISITS_PER_REWARD,
    periodStartTimestamp: firstOfMonth(now, 0),
    periodEndTimestamp: firstOfMonth(now, 1),
    pointExpiry: expiryOf(points, now),
  };
}

function listTransactions(
  { transactions }: LoyaltyCard,
  { startDate, endDate, ...args }: QueryGetLoyaltyCardTransactionsArgs,
) {
  const size = Number(args.pageSize ?? PAGE);
  // Pages count from 1, so page 2 with 50 entries starts at index 50. The dates are applied before
  // the paging, and both bounds are inclusive.
  const start = (Number(args.page ?? 1) - 1) * size;
  return transactions
    .filter(({ timestamp }) => (!startDate || timestamp >= startDate) && (!endDate || timestamp <= endDate))
    .slice(start, start + size);
}

/** Moves the points of a plastic card to the card in the app. */
function linkPlasticCard({ world }: ServerContext, { loyaltyCard }: Guest, number: string): LoyaltyCard {
  const { plasticCards } = world.books.loyalty;
  // Undefined means that there is no such card, null that its points were already moved. Both are
  // compared strictly, so a card with 0 points can still be linked.
  const points = plasticCards.get(number);
  if (points === undefined) throw notFound('Loyalty card');
  if (points === null) throw apiError('LOYALTY_CARD_ALREADY_LINKED_ERROR', 409);
  // The entry stays with null and isn't deleted, so a second attempt is told that the card is
  // already linked. It also keeps the points from being added twice.
  plasticCards.set(number, null);
  loyaltyCard.points += points;
  return loyaltyCard;
}

/** "ON" ends the banking of points: the guest returns to their last tier, or starts with the cheapest. */
function chooseTier({ details, loyalty }: Guest, wish: string): void {
  const tier = wish === 'ON' ? (findTier(loyalty.lastTier) ?? tiers[0]) : findTier(wish);
  // A wish without a tier is accepted only if it is the one for banking, which is then stored as
  // the guest's tier below.
  if (!tier && wish !== BANK_TIER_ID) throw badInput('Unknown reward tier');
  details.loyaltyTier = tier?.id ?? BANK_TIER_ID;
  // Banking leaves the last tier as it was, which is what lets "ON" return to it.
  if (tier) loyalty.lastTier = tier.id;
}

export const loyaltyCardResolvers: MainResolvers = {
  Query: {
    getLoyaltyCards: (_root, _args, context) => [requireGuest(context).loyaltyCard],
    getLoyaltyCardDetails: (_root, { cardId }, context) =>
      describe(requireCard(context, cardId).loyaltyCard, context.world.clock.now()),
    getLoyaltyCardTransactions: (_root, args, context) => ({
      transactions: listTransactions(requireCard(context, args.cardId).loyaltyCard, args),
    }),
    // Looks the card up by its barcode among all guests and needs no signed-in guest.
    getLoyaltyCardDetailsKiosk(_root, { barcode }, { world }) {
      const guest = world.guests.find(({ loyaltyCard }) => loyaltyCard.barcode === barcode);
      if (!guest) throw notFound('Loyalty card');
      return describe(guest.loyaltyCard, world.clock.now());
    },
    getLoyaltyCardApplePass(_root, { cardId }, context) {
      const { barcode } = requireCard(context, cardId).loyaltyCard;
      return { encodedPass: Buffer.from(JSON.stringify({ formatVersion: 1, barcode })).toString('base64') };
    },
    getLoyaltyCardGooglePass(_root, { cardId }, context) {
      const { barcode } = requireCard(context, cardId).loyaltyCard;
      // The expiry is in seconds, as usual in a JWT, and counts from the real time, not from the
      // world's clock.
      const exp = Math.floor(Date.now() / 1000) + PASS_SECONDS;
      return { jwt: signToken({ barcode, exp }, passSecret) };
    },
  },
  Mutation: {
    deleteLoyaltyCard(_root, { cardId }, context) {
      const guest = requireCard(context, cardId);
      const { points, transactions } = guest.loyaltyCard;
      // Whoever loses a card keeps the points.
      guest.loyaltyCard = { ...newLoyaltyCard(guest.details.isoCountryCode, points), transactions };
      return true;
    },
    // Everything but digits is removed, so a number typed with spaces or dashes still matches.
    mergeLoyaltyCards: (_root, args, context) =>
      linkPlasticCard(context, requireCard(context, args.cardId), args.existingCardId.replace(/\D/g, '')),
    setLoyaltyScanAndPay(_root, args, context) {
      const { details, loyaltyCard } = requireCard(context, args.cardId);
      loyaltyCard.scanAndPay = args.scanAndPay;
      // Without a payment method in the request, the guest's earlier choice stays.
      if (args.defaultPaymentMethodId) {
        details.defaultScanAndPayAccountIdentifier = args.defaultPaymentMethodId;
      }
      return loyaltyCard;
    },
    setSelectedScanAndPayPaymentMethod(_root, args, context) {
      requireGuest(context).details.defaultScanAndPayAccountIdentifier = args.scanAndPayPaymentMethodId;
      return true;
    },
    setLoyaltyRewardsTier(_root, { cardId, rewardsTier }, context) {
      chooseTier(requireCard(context, cardId), rewardsTier);
      return true;
    },
    setLoyaltyDonationUpcharge(_root, args, context) {
      const { loyaltyCard } = requireCard(context, args.cardId);
      loyaltyCard.donationUpcharge = args.donationUpcharge;
      return loyaltyCard;
    },
  },
};
