/*
 * Checks which offer the quick actions show and in what order marketing cards stand. Offers are
 * reduced to the few fields that the rules read.
 */
import type { OfferModuleEntry } from '@/loyalty/offers-module/offerModuleEntry';
import { chooseOfferGroup, getRandomOffer, HOUR_IN_MS, sortActionsByRank } from './quickActions';

/**
 * The fixed moment from which each offer's remaining hours are counted.
 */
const time = new Date(2026, 0, 5, 14, 5);

describe('the offer card', () => {
  const offer = (id: string, hoursLeft: number, isActivated = false) =>
    ({
      data: {
        sanityId: id,
        tokenId: id,
        isActivated,
        expiresOn: new Date(time.getTime() + hoursLeft * HOUR_IN_MS),
      },
    }) as OfferModuleEntry;
  // Listed from the least to the most urgent group, so that a shorter slice lets the next group
  // win.
  const all = [
    offer('active', 90, true),
    offer('new', 72),
    offer('ending', 48, true),
    offer('birthday', 200),
  ];

  it.each([
    [4, 'quickActionBirthday', 'birthday'],
    [3, 'quickActionExpiring', 'ending'],
    [2, 'quickActionUnactivated', 'new'],
    [1, 'quickActionActivated', 'active'],
  ])('of %i offers shows %s', (count, type, id) => {
    // Each group here holds one offer, so the result is the group's type followed by one id.
    const group = chooseOfferGroup(all.slice(0, count), 'birthday', time);
    expect([group.type, ...group.offers.map(({ data }) => data.tokenId)]).toEqual([type, id]);
  });

  it('changes its pick where it can, and has none without offers', () => {
    const previous = { offer: all[0], type: 'quickActionActivated' } as const;
    // The counts 2, 1 and 0 cover another pick, a forced repeat and no pick, without depending on
    // chance.
    const picks = [2, 1, 0].map(
      (count) => getRandomOffer(all.slice(0, count), previous.type, previous)?.offer,
    );
    expect(picks).toEqual([all[1], all[0], undefined]);
  });
});

it('puts ranked cards first and keeps the order of the others', () => {
  // The unranked 'a' and 'c' keep their places relative to each other, which relies on a stable
  // sort.
  const cards = [{ id: 'a' }, { id: 'b', rank: 2 }, { id: 'c' }, { id: 'd', rank: 0 }];
  expect(cards.sort(sortActionsByRank).map(({ id }) => id)).toEqual(['d', 'b', 'a', 'c']);
});
