/*
 * Answers the gateway's questions about a guest's offers, rewards, quests and transactions, and
 * starts quests. Each answer is built on request from the content rows and the guest's state, and
 * the one thing written is a quest's activation. Rows go out under the id from engineIdOf, and
 * incoming ids are compared with that same form. Root fields that are given a loyaltyId check it
 * with requireMember, while the fields of LoyaltyUser rely on the signed-in guest and not on their
 * parent object.
 */
import { challenges, engineIdOf, PERSONAL_TEMPLATE_ID } from '../../content/loyalty/offers.ts';
import type { ChallengeRow, EngineOfferRow, TierRow } from '../../content/loyalty/rows.ts';
import { birthdayReward, rewardIdOf } from '../../content/loyalty/tiers.ts';
import type {
  LoyaltyCardTransaction,
  LoyaltyOffer,
  LoyaltyOffersInput,
  LoyaltyQuest,
  LoyaltyReward,
  LoyaltyTransactionV2,
} from '../../schema/generated/gateway.ts';
import type { GatewayResolvers } from '../../schema/resolverTypes.ts';
import { apiError, requireGuest, type ServerContext } from '../../servers/serverContext.ts';
import type { Guest } from '../../world/guests.ts';
import { notFound } from '../errors.ts';
import { findUnmet } from './conditions.ts';
import { dayIn, engineOffersOf, isCompleted, rewardsOf, stepsDone } from './heldOffers.ts';
import { listUpsizes } from './upsizes.ts';

/** The token says who asks. Another guest's id is refused. */
function requireMember(context: ServerContext, loyaltyId: string): Guest {
  const guest = requireGuest(context);
  if (guest.id !== loyaltyId) throw apiError('UNAUTHENTICATED', 401, 'Unauthorized');
  return guest;
}

/**
 * Collects the conditions that the offer fails and, if it was applied beside another one that
 * doesn't stack, a stacking error.
 */
function findErrors(row: EngineOfferRow, held: readonly EngineOfferRow[], where: LoyaltyOffersInput) {
  const appliedIds = (where.appliedIncentives ?? []).map(({ id }) => id);
  // Of the applied offers that don't stack, the first one counts.
  const [first] = appliedIds.flatMap((id) =>
    held.filter((each) => engineIdOf(each) === id && !each.isStackable),
  );
  // If two offers that don't stack are applied, the one whose id was sent first stays valid and
  // the other gets the error. An offer that wasn't applied never gets it, so the guest can still
  // see it as available.
  const isOneTooMany = !row.isStackable && appliedIds.includes(engineIdOf(row)) && first !== row;
  const unmet = findUnmet(row, {
    ...where,
    goodsCents: where.subtotalAmount,
    itemIds: where.cartEntries?.map(({ sanityId }) => sanityId),
  });
  // The rule id joins the row and the code, which keeps the same error on two offers apart.
  return [...unmet, ...(isOneTooMany ? [{ code: 'invalid-stacking' }] : [])].map((error) => ({
    ...error,
    message: error.code,
    ruleId: `${row.id}/${error.code}`,
  }));
}

function listOffers(guest: Guest | undefined, where: LoyaltyOffersInput): LoyaltyOffer[] {
  const held = engineOffersOf(guest);
  // The upsizes join before the filters, so `ids` and `omitInvalids` apply to them as well.
  // Without `ids` all offers pass, but an empty list lets none through.
  return held
    .map(
      (row): LoyaltyOffer => ({
        id: engineIdOf(row),
        sanityId: row.id,
        loyaltyId: guest?.id,
        type: row.kind === 'personal' ? 'PERSONALIZED' : 'GLOBAL',
        ...(row.kind === 'personal' && { configId: engineIdOf(row), templateId: PERSONAL_TEMPLATE_ID }),
        redemptionType: row.kind === 'surprise' ? 'SURPRISE' : 'STANDARD',
        isStackable: row.isStackable ?? false,
        serviceModes: row.conditions?.serviceMode && [row.conditions.serviceMode],
        benefits: (row.benefit.kind === 'price' ? row.benefit.items : []).map((value) => ({
          type: 'REFERENCE',
          value,
        })),
        errors: findErrors(row, held, where),
      }),
    )
    .concat(listUpsizes(guest))
    .filter(({ id }) => where.ids?.includes(id) ?? true)
    .filter(({ errors }) => !where.omitInvalids || !errors?.length);
}

/**
 * With 600 points, a reward of 800 is locked, 75 percent reached and 200 short. A reward that
 * costs 0 is never locked with a balance of 0 or more, which also avoids a division by zero. The
 * birthday reward is recognised by identity, so the row has to be the one from the content.
 */
const toReward = (row: TierRow, points: number): LoyaltyReward => ({
  id: engineIdOf(row),
  sanityId: rewardIdOf(row),
  rewardBenefitId: row.entries[0] ?? '',
  name: row.name.en,
  pointCost: row.points,
  locked: points < row.points,
  redemptionPercentage: points < row.points ? (points / row.points) * 100 : 100,
  remainingPointsNeededForRedemption: Math.max(row.points - points, 0),
  limitPerOrder: row === birthdayReward ? 1 : null,
  type: row === birthdayReward ? 'PERSONALIZED' : 'GLOBAL',
});

const listRewards = (guest: Guest) => rewardsOf(guest).map((row) => toReward(row, guest.loyaltyCard.points));

/**
 * The amount paid is what remains of the basket after the discount.
 */
const toTransaction = (entry: LoyaltyCardTransaction): LoyaltyTransactionV2 => ({
  channel: entry.isCustomerServiceVisit ? 'SUPPORT' : 'APP',
  pointsEarned: entry.pointsEarned,
  bonusPointsEarned: entry.bonusPoints,
  pointsUsed: entry.pointsUsed,
  pointsDeducted: 0,
  hasRewards: entry.rewardRedeemed,
  transactionDetails: { payments: [{ amount: entry.basketTotal - entry.discountAmount }] },
  createdAt: entry.timestamp,
  additionalReferenceIds: [{ id: entry.transactionId, type: 'ORDER' }],
});

/** The engine calls the challenges quests. */
function toQuest(guest: Guest, row: ChallengeRow, now: Date): LoyaltyQuest {
  // The status of whatever isn't completed, used for the quest as well as for its steps.
  // Completion is checked first, so a finished quest stays COMPLETED whether or not it is
  // activated.
  const open = guest.loyalty.activated.has(row.id) ? 'IN_PROGRESS' : 'NOT_STARTED';
  return {
    id: engineIdOf(row),
    sanityId: `quest-${row.id}`,
    bonusPoints: row.points,
    incentiveType: 'POINTS',
    endDate: dayIn(row.daysLeft, now),
    status: isCompleted(guest, row) ? 'COMPLETED' : open,
    steps: row.steps.map((category, index) => ({
      id: `${row.id}/${index}`,
      status: stepsDone(guest, row).has(index) ? 'COMPLETED' : open,
      cartRequirements: category ? [{ id: category, quantity: 1 }] : [],
    })),
  };
}

export const engineResolvers: GatewayResolvers = {
  Query: {
    loyaltyUserV2(_root, { loyaltyId }, context) {
      const { id, details, loyaltyCard } = requireMember(context, loyaltyId);
      return {
        id,
        name: details.name,
        points: loyaltyCard.points,
        promotions: [],
        secondaryIdentifiers: [
          { identifier: loyaltyCard.barcode.slice(-12), identifierType: 'LOYALTY12DIGITSWIPECARD' },
        ],
      };
    },
    // Without a loyaltyId the answer is what a visitor would get, even if a guest is signed in.
    loyaltyOffersV2: (_root, { loyaltyId, where }, context) =>
      listOffers(loyaltyId ? requireMember(context, loyaltyId) : undefined, where ?? {}),
    loyaltyRewardsV2: (_root, { loyaltyId }, context) => listRewards(requireMember(context, loyaltyId)),
  },
  Mutation: {
    loyaltyActivateQuest(_root, { questId, loyaltyId }, context) {
      const guest = requireMember(context, loyaltyId);
      // Here the id is the engine's, whereas the set of activations holds the plain row id that
      // the coupons use too. An activation made on either side therefore shows on both.
      const row = challenges.find((challenge) => engineIdOf(challenge) === questId);
      if (!row) throw notFound('Quest');
      // Adding to a set makes a repeated activation harmless.
      guest.loyalty.activated.add(row.id);
      return toQuest(guest, row, context.world.clock.now());
    },
  },
  LoyaltyUser: {
    offers: (_user, { where }, context) => listOffers(requireGuest(context), where ?? {}),
    // Rewards that the guest can't afford yet are left out unless the caller asks to ignore the
    // balance.
    rewards: (_user, { where }, context) =>
      listRewards(requireGuest(context)).filter(({ locked }) => where?.ignorePointBalance || !locked),
    quests: (_user, _args, context) =>
      challenges.map((row) => toQuest(requireGuest(context), row, context.world.clock.now())),
    // The channel exists only on the converted transaction, so the conversion has to come before
    // the filter.
    transactions: (_user, { where }, context) =>
      requireGuest(context)
        .loyaltyCard.transactions.map(toTransaction)
        .filter(({ channel }) => !where?.excludedChannels?.includes(channel)),
  },
  LoyaltyBenefit: {
    // Every type other than SWAP counts as a reference, the kind that listOffers gives its own
    // benefits.
    __resolveType: ({ type }) => (type === 'SWAP' ? 'LoyaltyBenefitSwap' : 'LoyaltyBenefitReference'),
  },
};
