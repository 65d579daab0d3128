/*
 * Checks both card providers against small fake services: which cards they keep, how they read the
 * texts that come with them, and what is left when the service fails.
 */
import type { DecisionService } from '@/platform/services/decisionService';
import type { MarketingService } from '@/platform/services/marketingService';
import { BrazeMarketingContentsProvider, MarketingContentsProvider } from './marketingProviders';

it('takes the classic content cards of the language', async () => {
  // The first card names no language and so suits every guest. The last two should drop out, one
  // for its language and one for its type.
  const cards = [
    { id: 'any', type: 'Classic', extras: { rank: '2', priority: 'HIGH' } },
    { id: 'en', type: 'Classic', extras: { language: 'en', rank: 'x' } },
    { id: 'fr', type: 'Classic', extras: { language: 'fr' } },
    { id: 'banner', type: 'Banner' },
  ];
  const provider = new BrazeMarketingContentsProvider({
    getContentCards: async () => cards,
  } as MarketingService);
  // The text '2' becomes the number 2, while 'x' is not a number and leaves the rank undefined. A
  // missing priority counts as normal.
  expect(await provider.getForYouActions('en')).toMatchObject([
    { id: 'any', rank: 2, priority: 'high' },
    { id: 'en', rank: undefined, priority: 'normal' },
  ]);
});

it('takes the decisions’ items that have words in the language', async () => {
  // For French the keys start with 'fr_', so the first item ends up with neither title nor body
  // and is dropped.
  const items = [
    { id: 'en', characteristics: { description: 'Cold foam' } },
    { id: 'fr', characteristics: { fr_title: 'Mousse froide' } },
  ];
  const getPropositions: DecisionService['getPropositions'] = async () => [
    { id: 'decision', scope: '', items },
  ];
  const provider = new MarketingContentsProvider({ getPropositions } as DecisionService);
  expect(await provider.getForYouActions('fr')).toMatchObject([
    { id: 'fr', title: 'Mousse froide', body: '' },
  ]);
});

it('has no cards when a service fails, and survives a failed refresh', async () => {
  // One mock stands in for three methods, so its calls can be counted together.
  const offline = jest.fn().mockRejectedValue(new Error('offline'));
  const service = {
    getContentCards: offline,
    getPropositions: offline,
    updatePropositions: offline,
  } as never;

  for (const provider of [
    new MarketingContentsProvider(service),
    new BrazeMarketingContentsProvider(service),
  ]) {
    provider.fetchForYouActions();
    expect(await provider.getForYouActions('en')).toEqual([]);
  }
  // Two calls per provider: updatePropositions and getPropositions for the first, getContentCards
  // twice for the second.
  expect(offline).toHaveBeenCalledTimes(4);
});

it('asks for the content cards anew if there are any, since they may have ended', async () => {
  const getContentCards = jest
    .fn()
    .mockResolvedValueOnce([])
    .mockResolvedValue([{ id: 'ended' }]);
  const requestContentCardsRefresh = jest.fn().mockRejectedValue(new Error('offline'));
  const service = { getContentCards, requestContentCardsRefresh };
  const provider = new BrazeMarketingContentsProvider(service as never);
  // The first round finds no cards and requests nothing. The second finds one and makes the first
  // request, whose rejection must not fail the test.
  for (const requests of [0, 1]) {
    provider.fetchForYouActions();
    // The refresh returns no promise, so this lets its pending steps finish before the count is
    // checked.
    await new Promise(setImmediate);
    expect(requestContentCardsRefresh).toHaveBeenCalledTimes(requests);
  }
});
