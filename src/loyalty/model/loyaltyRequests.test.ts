/*
 * Checks how the loyalty requests read their answers, without a network, and how a reward's id
 * travels in paths and queries. Each row of the table pairs a request with an answer that holds
 * the expected value, one that must fail, and the error class to expect.
 */
import type { PlainRequest } from '@/api/network/networkContext';
import { getRewardIdFromSearch, makeLoyaltyRewardDetailsPath } from './incentivePaths';
import { LiftTheLidError, LoyaltyError } from './loyaltyErrors';
import {
  getLiftTheLidContent,
  getLoyalty2_0Category,
  getLoyalty2_0OnboardingQuickSelectTier,
  getLoyalty2_0Tier,
  getLoyaltyCardGooglePayPass,
} from './loyaltyRequests';

/**
 * Each field holds a different word, so a request that reads its neighbour's field fails its row.
 */
const found = {
  allLoyaltyConfigurations: [
    { categories: 'kinds', bankMyRewardTier: 'bank', onboardingQuickSelectTiers: 'quick' },
  ],
};
const none = { allLoyaltyConfigurations: [] };

test.each<[string, PlainRequest<never, unknown>, object, object, new (message: string) => Error]>([
  ['kinds', getLoyalty2_0Category(), found, none, LoyaltyError],
  ['bank', getLoyalty2_0Tier(), found, { ...found, errors: [] }, LoyaltyError],
  ['quick', getLoyalty2_0OnboardingQuickSelectTier(), found, {}, LoyaltyError],
  [
    'pass',
    getLoyaltyCardGooglePayPass('card'),
    { getLoyaltyCardGooglePass: { jwt: 'pass' } },
    {},
    LoyaltyError,
  ],
  ['lid', getLiftTheLidContent(), { allLiftTheLids: ['lid'] }, {}, LiftTheLidError],
] as never)(
  'reads "%s" from a good answer, and fails on a bad one',
  async (value, request, good, bad, Failure) => {
    // `catch` comes after `read`, so that it also receives what `read` throws. It must throw in
    // turn for a bad answer to reject.
    const ask = (answer: object) =>
      Promise.resolve(answer as never)
        .then(request.read)
        .catch(request.catch);
    expect(await ask(good)).toBe(value);
    await expect(ask(bad)).rejects.toThrow(Failure);
  },
);

// Unescaped, the slash in `tea/2` would split the id into two path segments.
test('a reward’s id is made safe for a path, and read from a query as a text', () => {
  expect(makeLoyaltyRewardDetailsPath({ rewardId: 'tea/2', search: '?a=1' })).toMatch(/\/tea%2F2\?a=1$/);
  expect(['?rewardId=12', '?other=1'].map(getRewardIdFromSearch)).toEqual(['12', undefined]);
});
