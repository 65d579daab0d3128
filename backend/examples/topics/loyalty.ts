import type { Examples, Values } from '../town.ts';

export const examples: Examples = {
  api: {
    async orderSelectionByType(town) {
      const answer = await town.ask('gateway', 'CreateOrderSelectionByType');
      return answer.loyaltyCreateOrderSelectionByType as Values;
    },
  },
  unwritten: ['allClaimPointsUis', 'allLinkPhysicalCardUis', 'allLoyaltyUis', 'allRewardLists'],
};
