/*
 * Gives the variables for offers, rewards, quests and the loyalty content. Many operations need
 * the same ones, so `each` spreads one example function over a list of names. The functions run
 * only when a test calls them and so read the world as it is then. `unwritten` names the one root
 * field here that may come back empty.
 */
import type { Examples, Town, Values } from '../town.ts';

const robin = ({ world }: Town) => ({ loyaltyId: world.guests[0]?.id });
/**
 * Carries the offer in several forms at once, since the caller keeps only the variables that an
 * operation declares. The time comes from the world's clock, which can be moved apart from the
 * real one.
 */
const evaluation = ({ world }: Town) => ({
  redeemedOn: world.clock.now().toISOString(),
  couponId: 'offer-latte',
  couponIds: ['offer-latte'],
  tokenId: `offer-latte.${world.guests[0]?.id}`,
});
/**
 * Turns 'A B' into `{ A: example, B: example }`. Names must be parted by exactly one space, as a
 * second one would add an entry named ''.
 */
const each = <Example>(operations: string, example: Example) =>
  Object.fromEntries(operations.split(' ').map((name) => [name, example]));

export const examples: Examples = {
  api: {
    async orderSelectionByType(town) {
      // The gateway's answer to the create operation is passed on whole as the variables; those
      // that this query doesn't declare fall away.
      const answer = await town.ask('gateway', 'CreateOrderSelectionByType');
      return answer.loyaltyCreateOrderSelectionByType as Values;
    },
    ...each('EvaluateAllUserOffers EvaluateUserOffers GetUserOffers isOfferRedeemable', evaluation),
    ...each('activateLoyaltyOffer ActivateLoyaltyOffer redeemOffer', evaluation),
    ...each('LoyaltyUser LoyaltyUserOffers LoyaltyUserRewards LoyaltyUserTransactions', robin),
    ...each('GetLoyaltyOffers GetLoyaltyQuests LoyaltyEngineRewards LoyaltyNotificationsRedeemable', robin),
    // Adds the quest to the guest's `loyaltyId`.
    ActivateQuest: (town) => ({ ...robin(town), questId: 'engine-challenge-tour' }),
  },
  content: {
    ...each(
      'featureLoyaltyUI featureLoyaltyBackground FeatureLoyaltyUiNoReward FeatureLoyaltySurpriseModal',
      () => ({
        featureLoyaltyUIId: 'loyalty-ui',
      }),
    ),
    ...each('FeatureLoyaltyShortCodeConfirmationModal featureLoyaltyOverrideShortCodeModalContent', () => ({
      featureLoyaltyUIId: 'loyalty-ui',
    })),
    ...each('featureLoyaltyRewardListCategories featureLoyaltyRewardListCategoriesOnly', () => ({
      featureLoyaltyRewardListCategoriesId: 'reward-list',
    })),
    ...each('getLoyaltyQuestUICard getLoyaltyQuestUIDetail', () => ({
      featureLoyaltyQuestsUIId: 'loyalty-quests-ui',
    })),
    ...each('loyaltyOffersUILoggedIn loyaltyOffersUILoggedOut', () => ({ id: 'loyalty-offers-ui' })),
    CmsConfigRewards: () => ({ ids: ['reward-birthday-treat'] }),
    featureEarningCalculation: () => ({ id: 'earning-calculation' }),
    FeatureLoyaltyClaimPointsContent: () => ({ featureClaimPointsUIId: 'claim-points-ui' }),
    getCmsQuestsCardByIds: () => ({ ids: ['quest-challenge-tour'] }),
    GetFeatureScanAndPay: () => ({ featureScanAndPayId: 'feature-scan-and-pay' }),
    kelmsRewardsPointsSection: () => ({ kelmsRewardsPointsSectionId: 'points-section' }),
    LoyaltyOfferConfigs: () => ({ ids: ['engine-your-usual'] }),
    LoyaltyOfferTemplates: () => ({ ids: ['engine-template-usual'] }),
    RewardsSection: () => ({ rewardsSectionId: 'rewards-section' }),
    systemwidePromotionMessage: () => ({ id: 'promotion-points' }),
  },
  unwritten: ['allLinkPhysicalCardUis'],
};
