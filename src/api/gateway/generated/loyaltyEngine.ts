/*
 * Holds the loyalty operations sent to the gateway, each a one-line text that `lazyDocument` ties
 * to the types of its result and variables. A fragment's text is repeated inside every document
 * that spreads it, so each document is complete by itself. The result types likewise spell out the
 * fragment's fields instead of referring to its type. A change to a fragment therefore has to
 * reach its own constant and type, and each document and result that uses it.
 */
import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * `type` is required beside `id`, so each incentive says whether it is an offer or a reward.
 */
export type LoyaltyAppliedIncentiveInput = {
  id: string;
  lineId?: string | null | undefined;
  swap?: LoyaltySwapInput | null | undefined;
  type: PromotionType;
};

/**
 * The two members correspond to the two shapes of benefit that `OffersFragment` selects: one with
 * a `reference`, one with a `value` to swap.
 */
export type LoyaltyBenefitType =
  | 'REFERENCE'
  | 'SWAP';

/**
 * An entry can hold further entries to any depth. Each child needs its own `lineId`, `price`,
 * `quantity` and `sanityId`; nothing in the type lets it inherit them from its parent.
 */
export type LoyaltyCartEntryInput = {
  children?: Array<LoyaltyCartEntryInput> | null | undefined;
  lineId: string;
  price: number;
  quantity: number;
  sanityId: string;
};

/**
 * `LoyaltyUserTransactionsDocument` asks for `ORDERLESS` to be excluded, yet its result type still
 * admits all three channels, so a `switch` over them has to cover each.
 */
export type LoyaltyChannel =
  | 'APP'
  | 'ORDERLESS'
  | 'SUPPORT';

export type LoyaltyOfferType =
  | 'GLOBAL'
  | 'PERSONALIZED';

/** What isn't said about the order isn't held against an offer. */
export type LoyaltyOffersInput = {
  appliedIncentives?: Array<LoyaltyAppliedIncentiveInput> | null | undefined;
  cartEntries?: Array<LoyaltyCartEntryInput> | null | undefined;
  /**
   * Absent, null and an empty list all compile, but they are different inputs to a GraphQL server.
   */
  ids?: Array<string> | null | undefined;
  isTransactionCreation?: boolean | null | undefined;
  omitInvalids?: boolean | null | undefined;
  paymentMethod?: string | null | undefined;
  serviceMode?: LoyaltyServiceMode | null | undefined;
  storeId?: string | null | undefined;
  /** In cents, before offers. */
  subtotalAmount?: number | null | undefined;
};

/**
 * Shared by a quest and its steps, so a quest can be `IN_PROGRESS` while one of its steps is
 * already `COMPLETED`.
 */
export type LoyaltyQuestStatus =
  | 'COMPLETED'
  | 'IN_PROGRESS'
  | 'NOT_STARTED';

/**
 * Has the same two texts as `LoyaltyOfferType`. TypeScript compares such unions by content, so it
 * won't notice when one is passed for the other.
 */
export type LoyaltyRewardType =
  | 'GLOBAL'
  | 'PERSONALIZED';

/**
 * Every field may be left out, so `{}` is a valid filter.
 */
export type LoyaltyRewardsInput = {
  ignorePointBalance?: boolean | null | undefined;
  serviceMode?: LoyaltyServiceMode | null | undefined;
  storeId?: string | null | undefined;
};

/**
 * With a single member, any other literal is a compile error until the schema gains one.
 */
export type LoyaltySecondaryIdentifierType =
  | 'LOYALTY12DIGITSWIPECARD';

export type LoyaltyServiceMode =
  | 'CATERING_DELIVERY'
  | 'CATERING_PICKUP'
  | 'CURBSIDE'
  | 'DELIVERY'
  | 'DRIVE_THRU'
  | 'EAT_IN'
  | 'TAKEOUT';

/**
 * `from` and `to` are both required, as they are in the `value` of a swap benefit, so such a value
 * supplies the two fields this input can't do without. Its `type` may be null there, which is
 * accepted here too.
 */
export type LoyaltySwapInput = {
  from: string;
  lineId?: string | null | undefined;
  to: string;
  type?: string | null | undefined;
};

export type OfferRedemptionType =
  | 'STANDARD'
  | 'SURPRISE';

export type PromotionType =
  | 'OFFER'
  | 'REWARD';

/**
 * Only `id` and `points` are sure to be there. `bestPromotion` and `offerRedemptionAvailability`
 * can be null themselves or hold a null field, so both levels need a check.
 */
export type LoyaltyUserFragment = { id: string, name: string | null, points: number, pointsExpiryDateKey: string | null, metadata: Array<{ key: string, value: string | null }> | null, bestPromotion: { sanityId: string | null } | null, offerRedemptionAvailability: { availableAfter: string | null } | null, secondaryIdentifiers: Array<{ identifier: string, identifierType: Types.LoyaltySecondaryIdentifierType }> | null };

/**
 * Payments sit behind two nullable levels, and the list may also be empty: reading the first
 * amount takes `transactionDetails?.payments?.[0]?.amount`. `createdAt` arrives as text, not as a
 * `Date`.
 */
export type TransactionFragment = { channel: Types.LoyaltyChannel, pointsEarned: number, bonusPointsEarned: number, pointsUsed: number, pointsDeducted: number, hasRewards: boolean, createdAt: string, transactionDetails: { payments: Array<{ amount: number }> | null } | null, additionalReferenceIds: Array<{ id: string, type: string }> | null };

/**
 * The nullable numbers need a comparison with null, not a test for truth: a
 * `remainingPointsNeededForRedemption` of 0 is a real answer, while null means that no number was
 * given. `id` and `rewardBenefitId` are separate fields, and both are plain strings, so the
 * compiler can't catch a mix-up.
 */
export type RewardFragment = { id: string, rewardBenefitId: string, name: string | null, pointCost: number, sanityId: string | null, locked: boolean, redemptionPercentage: number | null, limitPerOrder: number | null, remainingPointsNeededForRedemption: number | null, type: Types.LoyaltyRewardType };

/**
 * Both shapes of benefit declare the whole `LoyaltyBenefitType`, so comparing `type` doesn't
 * narrow the union; `'reference' in benefit` does. The values in `errors` are `unknown` and have
 * to be checked before use. `serviceModes` can be null as well as empty, and the two shouldn't be
 * merged without thought.
 */
export type OffersFragment = { configId: string | null, id: string, isStackable: boolean, loyaltyId: string | null, redemptionType: Types.OfferRedemptionType, sanityId: string | null, serviceModes: Array<Types.LoyaltyServiceMode> | null, templateId: string | null, type: Types.LoyaltyOfferType, benefits: Array<
    | { type: Types.LoyaltyBenefitType, reference: string | null }
    | { type: Types.LoyaltyBenefitType, value: { type: string | null, from: string, to: string } | null }
  > | null, errors: Array<{ code: string, currentValue: unknown, message: string | null, ruleId: string | null, targetValue: unknown }> | null, metadata: Array<{ key: string, value: string | null }> | null };

/**
 * `lastCompletion` is null or a record whose `completedAt` and `redeemed` are always set, so one
 * null check is enough for those two. `steps` and each step's `cartRequirements` can be null
 * separately.
 */
export type QuestFragment = { id: string, bonusPoints: number | null, startDate: string | null, endDate: string | null, sanityId: string | null, incentiveType: string | null, status: Types.LoyaltyQuestStatus, lastCompletion: { benefitId: string | null, completedAt: string, redeemed: boolean } | null, steps: Array<{ id: string, status: Types.LoyaltyQuestStatus, cartRequirements: Array<{ id: string, quantity: number }> | null }> | null };

/**
 * The id is a plain string here but `LoyaltyID!` in the document, so a caller without one has to
 * hold the query back rather than pass null.
 */
export type LoyaltyUserQueryVariables = Exact<{
  loyaltyId: string;
}>;


/**
 * The user as a whole can be null, apart from any null field within it.
 */
export type LoyaltyUserQuery = { loyaltyUserV2: { id: string, name: string | null, points: number, pointsExpiryDateKey: string | null, metadata: Array<{ key: string, value: string | null }> | null, bestPromotion: { sanityId: string | null } | null, offerRedemptionAvailability: { availableAfter: string | null } | null, secondaryIdentifiers: Array<{ identifier: string, identifierType: Types.LoyaltySecondaryIdentifierType }> | null } | null };

export type LoyaltyUserTransactionsQueryVariables = Exact<{
  loyaltyId: string;
}>;


/**
 * Null can mean no user or no list for that user; an empty list is a third case.
 */
export type LoyaltyUserTransactionsQuery = { loyaltyUserV2: { id: string, transactions: Array<{ channel: Types.LoyaltyChannel, pointsEarned: number, bonusPointsEarned: number, pointsUsed: number, pointsDeducted: number, hasRewards: boolean, createdAt: string, transactionDetails: { payments: Array<{ amount: number }> | null } | null, additionalReferenceIds: Array<{ id: string, type: string }> | null }> | null } | null };

export type LoyaltyUserRewardsQueryVariables = Exact<{
  loyaltyId: string;
  /**
   * Optional to match `$where:LoyaltyRewardsInput`, which has no `!` in the document.
   */
  where?: Types.LoyaltyRewardsInput | null | undefined;
}>;


/**
 * Each entry has the fields of `RewardFragment`, so code written for that type accepts it.
 */
export type LoyaltyUserRewardsQuery = { loyaltyUserV2: { id: string, rewards: Array<{ id: string, rewardBenefitId: string, name: string | null, pointCost: number, sanityId: string | null, locked: boolean, redemptionPercentage: number | null, limitPerOrder: number | null, remainingPointsNeededForRedemption: number | null, type: Types.LoyaltyRewardType }> | null } | null };

export type LoyaltyUserOffersQueryVariables = Exact<{
  loyaltyId: string;
  where?: Types.LoyaltyOffersInput | null | undefined;
}>;


/**
 * Offers hang under the user here, so both the user and the list can be null, unlike in
 * `GetLoyaltyOffersQuery`.
 */
export type LoyaltyUserOffersQuery = { loyaltyUserV2: { id: string, offers: Array<{ configId: string | null, id: string, isStackable: boolean, loyaltyId: string | null, redemptionType: Types.OfferRedemptionType, sanityId: string | null, serviceModes: Array<Types.LoyaltyServiceMode> | null, templateId: string | null, type: Types.LoyaltyOfferType, benefits: Array<
        | { type: Types.LoyaltyBenefitType, reference: string | null }
        | { type: Types.LoyaltyBenefitType, value: { type: string | null, from: string, to: string } | null }
      > | null, errors: Array<{ code: string, currentValue: unknown, message: string | null, ruleId: string | null, targetValue: unknown }> | null, metadata: Array<{ key: string, value: string | null }> | null }> | null } | null };

/**
 * Unlike the user's queries, this one can be sent with no `loyaltyId` at all.
 */
export type GetLoyaltyOffersQueryVariables = Exact<{
  loyaltyId?: string | null | undefined;
  where?: Types.LoyaltyOffersInput | null | undefined;
}>;


/**
 * The list itself is never null in this type, so having no offers shows as an empty list. Its
 * entries match those under `LoyaltyUserOffersQuery`.
 */
export type GetLoyaltyOffersQuery = { loyaltyOffersV2: Array<{ configId: string | null, id: string, isStackable: boolean, loyaltyId: string | null, redemptionType: Types.OfferRedemptionType, sanityId: string | null, serviceModes: Array<Types.LoyaltyServiceMode> | null, templateId: string | null, type: Types.LoyaltyOfferType, benefits: Array<
      | { type: Types.LoyaltyBenefitType, reference: string | null }
      | { type: Types.LoyaltyBenefitType, value: { type: string | null, from: string, to: string } | null }
    > | null, errors: Array<{ code: string, currentValue: unknown, message: string | null, ruleId: string | null, targetValue: unknown }> | null, metadata: Array<{ key: string, value: string | null }> | null }> };

export type LoyaltyOffersQueryVariables = Exact<{
  where?: Types.LoyaltyOffersInput | null | undefined;
}>;


/**
 * Identical in shape to `GetLoyaltyOffersQuery`, so helpers typed for one result take the other.
 */
export type LoyaltyOffersQuery = { loyaltyOffersV2: Array<{ configId: string | null, id: string, isStackable: boolean, loyaltyId: string | null, redemptionType: Types.OfferRedemptionType, sanityId: string | null, serviceModes: Array<Types.LoyaltyServiceMode> | null, templateId: string | null, type: Types.LoyaltyOfferType, benefits: Array<
      | { type: Types.LoyaltyBenefitType, reference: string | null }
      | { type: Types.LoyaltyBenefitType, value: { type: string | null, from: string, to: string } | null }
    > | null, errors: Array<{ code: string, currentValue: unknown, message: string | null, ruleId: string | null, targetValue: unknown }> | null, metadata: Array<{ key: string, value: string | null }> | null }> };

export type LoyaltyEngineRewardsQueryVariables = Exact<{
  loyaltyId: string;
}>;


/**
 * A list at the top with no user around it, so there is no null to check before looping.
 */
export type LoyaltyEngineRewardsQuery = { loyaltyRewardsV2: Array<{ id: string, rewardBenefitId: string, name: string | null, pointCost: number, sanityId: string | null, locked: boolean, redemptionPercentage: number | null, limitPerOrder: number | null, remainingPointsNeededForRedemption: number | null, type: Types.LoyaltyRewardType }> };

/**
 * Two filters travel in one request, so they need names of their own; the document passes each to
 * the `where` of its own field.
 */
export type LoyaltyNotificationsRedeemableQueryVariables = Exact<{
  loyaltyId: string;
  rewardsInput?: Types.LoyaltyRewardsInput | null | undefined;
  offersInput?: Types.LoyaltyOffersInput | null | undefined;
}>;


/**
 * `rewards`, `promotions` and `offers` can each be null separately, so counting what is redeemable
 * needs a fallback for every one: `rewards?.length ?? 0`.
 */
export type LoyaltyNotificationsRedeemableQuery = { loyaltyUserV2: { id: string, rewards: Array<{ id: string }> | null, promotions: Array<{ id: string }> | null, offers: Array<{ id: string }> | null } | null };

export type GetLoyaltyQuestsQueryVariables = Exact<{
  loyaltyId: string;
}>;


/**
 * The quests lie under a nullable user and are nullable themselves; each entry has the fields of
 * `QuestFragment`.
 */
export type GetLoyaltyQuestsQuery = { loyaltyUserV2: { id: string, quests: Array<{ id: string, bonusPoints: number | null, startDate: string | null, endDate: string | null, sanityId: string | null, incentiveType: string | null, status: Types.LoyaltyQuestStatus, lastCompletion: { benefitId: string | null, completedAt: string, redeemed: boolean } | null, steps: Array<{ id: string, status: Types.LoyaltyQuestStatus, cartRequirements: Array<{ id: string, quantity: number }> | null }> | null }> | null } | null };

/**
 * Both ids are required strings, so swapping them compiles. Passing them by name is the one guard.
 */
export type ActivateQuestMutationVariables = Exact<{
  questId: string;
  loyaltyId: string;
}>;


/**
 * The quest isn't nullable: by GraphQL's rules an error on such a field leaves no `data` at all,
 * so failure shows in the errors and not as a null quest.
 */
export type ActivateQuestMutation = { loyaltyActivateQuest: { id: string, bonusPoints: number | null, startDate: string | null, endDate: string | null, sanityId: string | null, incentiveType: string | null, status: Types.LoyaltyQuestStatus, lastCompletion: { benefitId: string | null, completedAt: string, redeemed: boolean } | null, steps: Array<{ id: string, status: Types.LoyaltyQuestStatus, cartRequirements: Array<{ id: string, quantity: number }> | null }> | null } };

/**
 * The fragment constants hold just the fragment's text, with no operation, so they can't be sent
 * alone.
 */
export const LoyaltyUserFragmentDoc = lazyDocument<LoyaltyUserFragment, unknown>("fragment LoyaltyUserFragment on LoyaltyUser{id name points metadata{key value}bestPromotion{sanityId}pointsExpiryDateKey offerRedemptionAvailability{availableAfter}secondaryIdentifiers{identifier identifierType}}");
export const TransactionFragmentDoc = lazyDocument<TransactionFragment, unknown>("fragment TransactionFragment on LoyaltyTransactionV2{channel pointsEarned bonusPointsEarned pointsUsed pointsDeducted hasRewards transactionDetails{payments{amount}}createdAt additionalReferenceIds{id type}}");
export const RewardFragmentDoc = lazyDocument<RewardFragment, unknown>("fragment RewardFragment on LoyaltyReward{id rewardBenefitId name pointCost sanityId locked redemptionPercentage limitPerOrder remainingPointsNeededForRedemption type}");
/**
 * `value` is text in one benefit type and an object in the other. GraphQL refuses two shapes under
 * one response name, so the text is renamed with `reference:value`; dropping the alias would make
 * the document invalid.
 */
export const OffersFragmentDoc = lazyDocument<OffersFragment, unknown>("fragment OffersFragment on LoyaltyOffer{benefits{type ...on LoyaltyBenefitReference{reference:value}...on LoyaltyBenefitSwap{value{...on LoyaltySwap{type from to}}}}configId errors{code currentValue message ruleId targetValue}id isStackable metadata{key value}loyaltyId redemptionType sanityId serviceModes templateId type}");
export const QuestFragmentDoc = lazyDocument<QuestFragment, unknown>("fragment QuestFragment on LoyaltyQuest{id bonusPoints startDate endDate sanityId lastCompletion{benefitId completedAt redeemed}incentiveType status steps{id status cartRequirements{id quantity}}}");
export const LoyaltyUserDocument = lazyDocument<LoyaltyUserQuery, LoyaltyUserQueryVariables>("query LoyaltyUser($loyaltyId:LoyaltyID!)@gateway{loyaltyUserV2(loyaltyId:$loyaltyId){...LoyaltyUserFragment}}fragment LoyaltyUserFragment on LoyaltyUser{id name points metadata{key value}bestPromotion{sanityId}pointsExpiryDateKey offerRedemptionAvailability{availableAfter}secondaryIdentifiers{identifier identifierType}}");
/**
 * The filter is fixed in the text, not a variable: claimed and pending transactions, without the
 * `ORDERLESS` channel. The list needs no comma, since GraphQL treats commas as blank space.
 */
export const LoyaltyUserTransactionsDocument = lazyDocument<LoyaltyUserTransactionsQuery, LoyaltyUserTransactionsQueryVariables>("query LoyaltyUserTransactions($loyaltyId:LoyaltyID!)@gateway{loyaltyUserV2(loyaltyId:$loyaltyId){id transactions(where:{statuses:[CLAIMED PENDING]excludedChannels:[ORDERLESS]}){...TransactionFragment}}}fragment TransactionFragment on LoyaltyTransactionV2{channel pointsEarned bonusPointsEarned pointsUsed pointsDeducted hasRewards transactionDetails{payments{amount}}createdAt additionalReferenceIds{id type}}");
/**
 * Selects the user's `id` beside the rewards, which gives a cache that identifies records by type
 * and id something to file them under.
 */
export const LoyaltyUserRewardsDocument = lazyDocument<LoyaltyUserRewardsQuery, LoyaltyUserRewardsQueryVariables>("query LoyaltyUserRewards($loyaltyId:LoyaltyID!$where:LoyaltyRewardsInput)@gateway{loyaltyUserV2(loyaltyId:$loyaltyId){id rewards(where:$where){...RewardFragment}}}fragment RewardFragment on LoyaltyReward{id rewardBenefitId name pointCost sanityId locked redemptionPercentage limitPerOrder remainingPointsNeededForRedemption type}");
export const LoyaltyUserOffersDocument = lazyDocument<LoyaltyUserOffersQuery, LoyaltyUserOffersQueryVariables>("query LoyaltyUserOffers($loyaltyId:LoyaltyID!$where:LoyaltyOffersInput)@gateway{loyaltyUserV2(loyaltyId:$loyaltyId){id offers(where:$where){...OffersFragment}}}fragment OffersFragment on LoyaltyOffer{benefits{type ...on LoyaltyBenefitReference{reference:value}...on LoyaltyBenefitSwap{value{...on LoyaltySwap{type from to}}}}configId errors{code currentValue message ruleId targetValue}id isStackable metadata{key value}loyaltyId redemptionType sanityId serviceModes templateId type}");
/**
 * `$loyaltyId` has no `!`, in step with the optional variable in its type; the two have to change
 * together.
 */
export const GetLoyaltyOffersDocument = lazyDocument<GetLoyaltyOffersQuery, GetLoyaltyOffersQueryVariables>("query GetLoyaltyOffers($loyaltyId:LoyaltyID$where:LoyaltyOffersInput)@gateway{loyaltyOffersV2(loyaltyId:$loyaltyId where:$where){...OffersFragment}}fragment OffersFragment on LoyaltyOffer{benefits{type ...on LoyaltyBenefitReference{reference:value}...on LoyaltyBenefitSwap{value{...on LoyaltySwap{type from to}}}}configId errors{code currentValue message ruleId targetValue}id isStackable metadata{key value}loyaltyId redemptionType sanityId serviceModes templateId type}");
export const LoyaltyOffersDocument = lazyDocument<LoyaltyOffersQuery, LoyaltyOffersQueryVariables>("query LoyaltyOffers($where:LoyaltyOffersInput)@gateway{loyaltyOffersV2(where:$where){...OffersFragment}}fragment OffersFragment on LoyaltyOffer{benefits{type ...on LoyaltyBenefitReference{reference:value}...on LoyaltyBenefitSwap{value{...on LoyaltySwap{type from to}}}}configId errors{code currentValue message ruleId targetValue}id isStackable metadata{key value}loyaltyId redemptionType sanityId serviceModes templateId type}");
export const LoyaltyEngineRewardsDocument = lazyDocument<LoyaltyEngineRewardsQuery, LoyaltyEngineRewardsQueryVariables>("query LoyaltyEngineRewards($loyaltyId:LoyaltyID!)@gateway{loyaltyRewardsV2(loyaltyId:$loyaltyId){...RewardFragment}}fragment RewardFragment on LoyaltyReward{id rewardBenefitId name pointCost sanityId locked redemptionPercentage limitPerOrder remainingPointsNeededForRedemption type}");
/**
 * Selects ids alone and spreads no fragment. `promotions` takes no filter, so neither input
 * affects it.
 */
export const LoyaltyNotificationsRedeemableDocument = lazyDocument<LoyaltyNotificationsRedeemableQuery, LoyaltyNotificationsRedeemableQueryVariables>("query LoyaltyNotificationsRedeemable($loyaltyId:LoyaltyID!$rewardsInput:LoyaltyRewardsInput$offersInput:LoyaltyOffersInput)@gateway{loyaltyUserV2(loyaltyId:$loyaltyId){id rewards(where:$rewardsInput){id}promotions{id}offers(where:$offersInput){id}}}");
export const GetLoyaltyQuestsDocument = lazyDocument<GetLoyaltyQuestsQuery, GetLoyaltyQuestsQueryVariables>("query GetLoyaltyQuests($loyaltyId:LoyaltyID!)@gateway{loyaltyUserV2(loyaltyId:$loyaltyId){id quests{...QuestFragment}}}fragment QuestFragment on LoyaltyQuest{id bonusPoints startDate endDate sanityId lastCompletion{benefitId completedAt redeemed}incentiveType status steps{id status cartRequirements{id quantity}}}");
/**
 * Returns the same fragment as `GetLoyaltyQuestsDocument`, so the answer carries the activated
 * quest's new status and steps in the form the list already uses.
 */
export const ActivateQuestDocument = lazyDocument<ActivateQuestMutation, ActivateQuestMutationVariables>("mutation ActivateQuest($questId:LoyaltyID!$loyaltyId:LoyaltyID!)@gateway{loyaltyActivateQuest(questId:$questId loyaltyId:$loyaltyId){...QuestFragment}}fragment QuestFragment on LoyaltyQuest{id bonusPoints startDate endDate sanityId lastCompletion{benefitId completedAt redeemed}incentiveType status steps{id status cartRequirements{id quantity}}}");
