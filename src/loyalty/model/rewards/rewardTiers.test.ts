/*
 * Checks how a guest's chosen tier is found and priced, and how the engine's rewards are matched
 * with their content documents.
 */
import type { EngineReward } from '../engineRecords';
import { indexEngineRewards, joinRewards } from './rewardsList';
import { resolveRewardTier, summarizePoints } from './rewardTiers';

const categories = [
  {
    _id: 'drinks',
    options: [
      { _id: 'coffee', points: 400 },
      { _id: 'twice', points: 500 },
    ],
  },
  { _id: 'food', options: [{ _id: 'twice', points: 600 }] },
];
const tiers = { categories, bankTier: { _id: 'bank' }, bankTierName: 'Bank my rewards' };

it('resolves the bank tier, an option that stands twice, and an unknown tier', () => {
  // The option's points come from its last copy, 600, but the category from its first, drinks.
  // toEqual ignores undefined members, so the bank tier's missing category and the unknown tier's
  // result match.
  expect(['bank', 'twice', 'gone'].map((id) => resolveRewardTier(id, tiers))).toEqual([
    { selectedRewardTier: { _id: 'bank', name: { locale: 'Bank my rewards' } } },
    { selectedRewardTier: { _id: 'twice', points: 600 }, selectedRewardCategoryId: 'drinks' },
    {},
  ]);
});

it('measures banked points against the cheapest tier', () => {
  // Here the first copy counts, with 500 points.
  expect(summarizePoints(90, 'twice', categories)).toMatchObject({
    currentTierPointsCost: 500,
    isBankingPoints: false,
  });
  // The bank tier isn't among the options, so the lowest of 400, 500 and 600 is the cost.
  expect(summarizePoints(90, 'bank', categories)).toMatchObject({
    currentTierPointsCost: 400,
    isBankingPoints: true,
  });
  // Without any options the default cost applies.
  expect(summarizePoints(90, null, []).currentTierPointsCost).toBe(51);
});

describe('the rewards list', () => {
  const usual = { id: 'e-coffee' } as EngineReward;
  const personal = { id: 'e-treat', sanityId: 'treat', type: 'PERSONALIZED' } as EngineReward;
  const treat = { _id: 'treat' };

  it('holds the documents of the guest’s own rewards', () => {
    const coffee = { _id: 'coffee', loyaltyEngineId: 'e-coffee' };
    const all = [{ _id: 'other', loyaltyEngineId: 'e-other' }, coffee];
    // The reward that the guest doesn't hold is left out. The personalised one can be looked up by
    // its document's id and by its engine id.
    expect(joinRewards(indexEngineRewards([usual, personal]), all, [treat])).toEqual({
      rewards: [coffee, treat],
      sanityRewardsMap: { coffee, treat, 'e-treat': treat },
    });
  });

  it('is there when all of them are personalised', () => {
    // The general documents may be undefined, and the personalised ones are still listed.
    expect(joinRewards(indexEngineRewards([personal]), undefined, [treat]).rewards).toEqual([treat]);
  });
});
